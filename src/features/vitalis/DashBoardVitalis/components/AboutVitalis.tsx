/*
 * Renders the heading, the summary and a list of pathway links, passing each text to twin together
 * with its InBd counterpart. Pressing a link only reports a page number; moving there is left to
 * the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useTwin } from '@/features/vitalis/MembershipPlans/planContent';
import type { CarePathways } from '@/services/requests/carePathways';
import { FontedText } from '@/ui/text/FontedText';

type Props = { pathwayInfo: CarePathways['about']; onClickLink: (page: number) => void };

/** Introduces the programme and links to its pathways. */
export function AboutVitalis({ pathwayInfo, onClickLink }: Props) {
  const twin = useTwin();
  // The pathways are mapped without a check, so null has to be replaced by a list before it gets
  // here.
  const { title, titleInBd, summary, summaryInBd, pathways } = pathwayInfo;
  // Page 0 is this introduction, so the link at index 0 reports page 1. An entry without a name is
  // left out but keeps its index: if the second of three is unnamed, the third still opens page 3.
  return (
    <View>
      <FontedText role="heading" text={twin(title, titleInBd)} style={fontStyles.h3} />
      <FontedText text={twin(summary, summaryInBd)} style={styles.text} />
      {pathways.map(
        ({ name, nameInBd }, index) =>
          !!name && (
            <Pressable
              key={`${index}`}
              role="link"
              testID={`AllVitalis_${index}`}
              onPress={() => onClickLink(index + 1)}
              style={({ pressed }) => [styles.link, pressed && { opacity: 0.5 }]}
            >
              <View style={styles.dot} />
              <FontedText text={twin(name, nameInBd)} color={COLORS.blue2} style={styles.name} />
            </Pressable>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 8, marginBottom: 8, ...textStyles.large },
  link: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: COLORS.blue2 },
  name: { flex: 1, ...textStyles.largeBold },
});
