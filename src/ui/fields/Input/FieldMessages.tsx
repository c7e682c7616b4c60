/*
 * Stacks an error above a helper text. `FieldShell` passes the error only while the field is
 * invalid, and the id lets the input refer to both texts as its description.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';

type Props = { id?: string; errorMessage?: string; errorTestID?: string; description?: string };

/** The error message and the helper text under a field. */
export function FieldMessages({ id, errorMessage, errorTestID, description }: Props) {
  // An empty view would still add its top padding under the field.
  if (!errorMessage && !description) return null;
  return (
    <View id={id} style={styles.messages}>
      {errorMessage ? (
        <FontedText role="alert" testID={errorTestID} text={errorMessage} color={COLORS.red} style={styles.text} />
      ) : null}
      {description ? <FontedText text={description} color={COLORS.darkgray} style={styles.text} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  messages: { paddingTop: 4, gap: 2 },
  text: textStyles.caption,
});
