import { StyleSheet } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { Link } from './Link';

/** A text link for a step's secondary action. */
export const TextLink = ({ isCentred, ...link }: { text: string; onPress: () => void; isCentred?: boolean }) => (
  <Link {...link} type="LINK" containerStyle={[styles.link, isCentred && styles.centred]} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  centred: { alignSelf: 'center' },
  text: { ...fontStyles.link, lineHeight: 23 },
});
