import { StyleSheet } from 'react-native';
import { fontStyles } from '../../../../base/theme';
import { Link } from '../../../../ui/Link/Link';

/** A way aside from the step. */
export const TextLink = (link: { text: string; onPress: () => void }) => (
  <Link {...link} type="LINK" containerStyle={styles.link} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  text: { ...fontStyles.link, lineHeight: 23 },
});
