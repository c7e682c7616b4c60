import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title: string;
  /** Shown in brackets after the title. */
  count?: number;
  /** Opens the whole list. Without it there is no link. */
  onPressNext?: () => void;
  /** The link is an arrow, or the words "View All". */
  link?: 'arrow' | 'words';
  /** Other words for the link. */
  linkText?: string;
};

/** The heading of a section of cards. */
export function SectionHeader({ title, count, onPressNext, linkText, link = linkText ? 'words' : 'arrow' }: Props) {
  const { translate } = useLocalization();
  const words = linkText ?? translate('dashboard', 'dashboard_view_all');
  return (
    <View style={styles.row}>
      <FontedText role="heading" text={count === undefined ? title : `${title} (${count})`} style={styles.title} />
      {onPressNext && (
        <Pressable
          role="button"
          aria-label={linkText ?? `${words}: ${title}`}
          onPress={onPressNext}
          style={({ pressed }) => [styles.link, pressed && { opacity: 0.5 }]}
        >
          {link === 'arrow' ? (
            <ChevronRight size={24} color={COLORS.blue2} style={styles.arrow} />
          ) : (
            <FontedText text={words} color={COLORS.darkblue} style={styles.words} />
          )}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginHorizontal: 16 },
  title: { ...fontStyles.h3, flex: 1 },
  link: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  arrow: { marginRight: -8 }, // aligns the tip with the margin
  words: textStyles.bold,
});
