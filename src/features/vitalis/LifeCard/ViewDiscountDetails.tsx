/*
 * Presents one hospital from the route parameters and lets the user contact or select it. The
 * offer and the contacts are rendered just when the hospital has them. Contacts turns each detail
 * into an address that follow opens, with a confirmation sheet in between for calls on some
 * devices. Selecting passes the hospital to SelectHospital, which takes it as its new selection.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { openAddress } from '@/platform/app';
import { device } from '@/platform/device';
import type { Hospital } from '@/services/requests/lifeCard';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { PageFoot } from '@/ui/pages/PageFoot';
import { CallConfirmation } from '@/ui/sheets/CallConfirmation';
import { FontedText } from '@/ui/text/FontedText';
import { ContactRow } from './components/ContactRow';
import { PhoneWithIcon } from './components/PhoneWithIcon';
import { QuitLifeCard } from './components/QuitLifeCard';
import { SectionHeading } from './components/SectionHeading';

/** Does nothing on a phone without a dialler or mail app. */
const follow = (address: string) => void openAddress(address).catch(() => {});

/** A hospital, its discount and how to reach it. */
export default function ViewDiscountDetails({ route }: StaticScreenProps<Hospital | undefined>): React.JSX.Element {
  const { translate } = useLocalization();
  // The close control only asks: QuitLifeCard then either returns to the dashboard or resets this
  // flag. The header's back control leaves without a question.
  const [isLeaving, setIsLeaving] = useState(false);
  // May be undefined, in which case the optional chaining below leaves the texts blank and both
  // optional sections out.
  const hospital = route.params;
  // The double negations below matter: a bare 0 or empty string in front of && would be rendered
  // itself, and React Native does not accept text outside a text component.
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('lifecarddiscount', 'discount_title')}
        onPressBack={goBack}
        onPressClose={() => setIsLeaving(true)}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <FontedText role="heading" text={hospital?.hospitalName} style={fontStyles.h2} />
        <FontedText text={hospital?.address} style={styles.text} />
        {!!hospital?.offer && (
          <>
            <SectionHeading text={translate('lifecarddiscount', 'discount_title')} />
            <FontedText text={hospital.offer} style={styles.text} />
          </>
        )}
        {!!hospital?.contactNumbers?.length && <Contacts {...hospital} />}
      </ScrollView>
      <PageFoot edge="line">
        <OrvantaButton
          isFullWidth
          text={translate('lifecarddiscount', 'select_button')}
          // Pass a copy: the previous screen detects a new selection by object identity.
          onPress={() => open('SelectHospital', hospital && { ...hospital })}
        />
      </PageFoot>
      <QuitLifeCard isVisible={isLeaving} onQuit={() => returnTo('dashboard')} onStay={() => setIsLeaving(false)} />
    </View>
  );
}

/**
 * Mounted only for a hospital with a filled contactNumbers array, so the list can be filtered here
 * without a null check.
 */
function Contacts({ contactNumbers, whatsapp, email }: Hospital) {
  const { translate } = useLocalization();
  // Kept apart from the sheet's visibility, so the number does not vanish from the sheet when it
  // is being closed.
  const [number, setNumber] = useState('');
  const [isCalling, setIsCalling] = useState(false);
  // Drops empty entries and duplicates but keeps the order: ['111', '', '222', '111'] becomes
  // ['111', '222']. The numbers serve as React keys below and so have to be unique.
  const numbers = [...new Set(contactNumbers.filter(Boolean))];

  function call(phone: string) {
    if (device.os === 'ios') return follow(`tel:${phone}`); // the system shows its own confirmation
    // Both updates land in one render, so the sheet does not open with the number of an earlier
    // call.
    setNumber(phone);
    setIsCalling(true);
  }
  // The WhatsApp number is encoded because a plus sign in a query may be read as a space: '+12' is
  // sent as '%2B12'.
  return (
    <>
      <SectionHeading text={translate('lifecarddiscount', 'contact_details')} />
      <View>
        {numbers.map((phone, index) => (
          <PhoneWithIcon
            key={phone}
            phone={phone}
            index={index}
            phoneNumbersLength={numbers.length}
            onPress={() => call(phone)}
          />
        ))}
        {!!whatsapp && (
          <ContactRow
            icon={MessageCircle}
            label={translate('lifecarddiscount', 'whatsapp')}
            text={whatsapp}
            onPress={() => follow(`${config.WHATSAPP_PAGE}?phone=${encodeURIComponent(whatsapp)}`)}
          />
        )}
        {!!email && (
          <ContactRow
            icon={Mail}
            label={translate('lifecarddiscount', 'email')}
            text={email}
            onPress={() => follow(`mailto:${email}`)}
          />
        )}
      </View>
      <CallConfirmation phoneNumber={number} isModalVisible={isCalling} onCloseModal={() => setIsCalling(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { gap: 12, padding: 16, paddingTop: 24 },
  text: { ...fontStyles.body, lineHeight: 24 },
});
