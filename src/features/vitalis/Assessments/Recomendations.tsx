import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  icon?: ReactNode;
  heading?: string;
  data?: (string | { Dos?: string })[];
};

const textOf = (item: string | { Dos?: string }) => (typeof item === 'string' ? item : item.Dos);

/** A heading with a bullet list. */
export const Recomendations = ({ icon, heading = '', data = [] }: Props) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      {icon}
      <FontedText role="heading" text={heading} style={fontStyles.h4} />
    </View>
    {data.map((item) => (
      <View key={textOf(item)} style={styles.point}>
        <FontedText text="⬤ " style={styles.bullet} />
        <FontedText text={textOf(item)?.trim()} style={styles.text} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  point: { flexDirection: 'row', gap: 8, paddingLeft: 8 },
  bullet: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 6, lineHeight: 23 },
  text: { ...fontStyles.body, flex: 1, lineHeight: 23 },
});
