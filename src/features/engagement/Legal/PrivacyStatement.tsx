import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { config } from '@/config';
import { openAddress } from '@/platform/app';
import { Accordian } from '@/ui/cards/Accordian';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { LegalPage } from './LegalPage';
import { Privacypolicy } from './Privacypolicy';
import { accessRights, secondMarketPrivacy } from './secondMarketPrivacy';
import { UnorderedList } from './UnorderedList';

/** The privacy statement of a market. */
export const PrivacyStatement = ({ region = 'np' }: { region?: string }) => (
  <LegalPage hasBack={region === 'bd'}>
    {region === 'bd' && <Privacypolicy />}
    {region === 'np' && <SecondMarketStatement />}
  </LegalPage>
);

const SecondMarketStatement = () => (
  <>
    {secondMarketPrivacy.map(({ heading, body }) => (
      <Accordian key={heading} title={heading}>
        <View style={styles.section}>
          {body.map((block) =>
            typeof block === 'string' ? (
              <FontedText key={block} text={block} style={styles.text} />
            ) : (
              <UnorderedList key={block[0]} texts={block} />
            ),
          )}
        </View>
      </Accordian>
    ))}
    <Accordian title={accessRights.heading}>
      <View style={styles.section}>
        <FontedText text={accessRights.request} style={styles.text} />
        <FontedText text={accessRights.addressee} style={styles.text} />
        <FontedText text={accessRights.address} style={styles.text} />
        <Contacts />
        {accessRights.notes.map((note) => (
          <FontedText key={note} text={note} style={styles.text} />
        ))}
      </View>
    </Accordian>
  </>
);

const { CALL_CENTER, EMAIL, FAX, PHONE, TOLL_FREE } = config.SECOND_MARKET;

const Contacts = () => (
  <>
    <Paragraph>
      <FontedText text="Toll Free: " style={styles.text} />
      <Contact text={`${TOLL_FREE} (${accessRights.carrier})`} address={`tel:${TOLL_FREE}`} />
      <FontedText text=", Fax: " style={styles.text} />
      <Contact text={FAX} address={`tel:${FAX}`} />
    </Paragraph>
    <Paragraph>
      <Contact text={PHONE} address={`tel:${PHONE}`} />
      <FontedText text=", Call Center No: " style={styles.text} />
      <Contact text={CALL_CENTER} address={`tel:${CALL_CENTER}`} />
    </Paragraph>
    <Paragraph>
      <Contact text={EMAIL} address={`mailto:${EMAIL}`} />
    </Paragraph>
  </>
);

/** Keeps a phone number on one line. */
const Contact = ({ text, address }: { text: string; address: string }) => (
  <FontedText
    text={text.replaceAll(' ', '\u00a0')}
    style={[styles.text, styles.link]}
    onTextPress={() => void openAddress(address.replaceAll(' ', '')).catch(() => {})}
  />
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  section: { padding: 16, gap: 12 },
  text: textStyles.large,
  link: { fontFamily: NotoSans.Bold, color: COLORS.blue2 },
});
