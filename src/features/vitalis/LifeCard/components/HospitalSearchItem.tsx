/*
 * Draws one hospital as two lines of text, name and address, with the parts that match the search
 * text emphasised. It keeps no state and handles no taps; the list that renders it wraps it in a
 * Pressable.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes, fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { HighlightText } from '@/ui/text/HighlightText';
import type { HospitalRow } from '../hospitals';

/**
 * Despite its name, isSearching is the search text and not a flag. An empty string means that no
 * search is running, which also hides the country heading. Every hospital field may be absent, and
 * a missing name is drawn as an empty text.
 */
type Props = { hospital?: Partial<HospitalRow>; isSearching?: string };

/** A search result; during a search, the first hospital of each country has a country heading. */
export const HospitalSearchItem = ({ hospital = {}, isSearching = '' }: Props) => (
  <>
    {!!hospital.heading && !!isSearching && (
      <FontedText role="heading" text={hospital.heading} style={[styles.ruled, styles.heading]} />
    )}
    <View style={styles.ruled}>
      <HighlightText
        text={hospital.hospitalName ?? ''}
        searching={isSearching}
        style={styles.name}
        foundStyle={styles.found}
      />
      <HighlightText text={hospital.address} searching={isSearching} style={styles.address} foundStyle={styles.found} />
    </View>
  </>
);

const styles = StyleSheet.create({
  ruled: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  heading: fontStyles.h4,
  name: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 22 },
  address: {
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: fontSizes.labels,
    lineHeight: 18,
    color: COLORS.darkgray2,
  },
  found: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.darkestgray },
});
