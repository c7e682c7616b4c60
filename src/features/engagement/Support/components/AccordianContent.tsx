import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { ContactDetails } from '@/features/engagement/AboutOrvanta/ContactDetails';
import { FontedText } from '@/ui/text/FontedText';
import type { SupportContact } from '../supportfaqs';

type Props = { description: string; contacts: SupportContact[] };

/** The contacts for one support topic. */
export const AccordianContent = ({ description, contacts }: Props) => (
  <View style={styles.content}>
    <FontedText text={description} style={styles.text} />
    {contacts.map(({ person, phone, ext, email }) => (
      <View key={person}>
        <FontedText text={person} style={[styles.text, styles.person]} />
        <ContactDetails title="Contact No" tel={phone} />
        <ContactDetails title="Ext" text={ext} />
        <ContactDetails title="Email" email={email} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  text: textStyles.large,
  person: { fontFamily: fontFamily.NotoSans.Bold },
});
