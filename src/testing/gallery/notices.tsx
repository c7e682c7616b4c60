/*
 * Opens the app's notice sheets by name, one button for each, below the disclaimer components. A
 * single state string holds the name of the open sheet. The table of sheets drives both the
 * buttons and the sheets, so a new entry gets its button without further changes. Every way out of
 * a sheet here leads to the same hide function.
 */
import { Fragment, type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SuggestionModal } from '@/features/home/DashBoard/SuggestionModal';
import { QuitModal } from '@/features/vitalis/HealthMart/QuitModal';
import { translateComputed, useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { BiometricsResetModal } from '@/ui/sheets/BiometricsResetModal';
import { CustomModal } from '@/ui/sheets/CustomModal';
import { LifeLineDownModal } from '@/ui/sheets/LifeLineDownModal';
import { PopupTandC } from '@/ui/sheets/PopupTandC/PopupTandC';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { Disclaimer } from '@/ui/text/Disclaimer';
import { FontedText } from '@/ui/text/FontedText';

export default function Notices() {
  const { translate } = useLocalization();
  // Holds one name, so at most one sheet is visible at a time. The empty string matches no entry
  // and means that all are closed.
  const [open, setOpen] = useState('');
  const hide = () => setOpen('');
  // The close props that several sheets share. CustomModal is not given them, as it takes a single
  // clickHandler instead.
  const ways = { onPressClose: hide, onPressBackdrop: hide };
  // Builds the full key from its ending, so text('content_1') reads
  // dailyhealthassessment_disclaimer_content_1. The key is put together at run time, which is why
  // it goes through translateComputed and not through translate directly.
  const text = (key: string) =>
    translateComputed(translate, 'dailyhealthassessment', `dailyhealthassessment_disclaimer_${key}`);
  // Plain functions from visibility to element. They are rebuilt on each render, so they are
  // called directly; used as component types they would be remounted every time.
  const sheets: Record<string, (isVisible: boolean) => ReactElement> = {
    Document: (on) => (
      <CustomModal showModal={on} clickHandler={hide} modalTitle="Terms and Conditions" showBackArrow>
        <FontedText text={text('content_1')} style={{ padding: 16 }} />
      </CustomModal>
    ),
    Locked: (on) => (
      <CustomModal showModal={on} clickHandler={hide} type="otpLock">
        <FontedText text={text('content_1')} style={{ padding: 16 }} />
      </CustomModal>
    ),
    Biometrics: (on) => <BiometricsResetModal isVisible={on} {...ways} onPressCancel={hide} onPressContinue={hide} />,
    Maintenance: (on) => <LifeLineDownModal isVisible={on} {...ways} onPressCancel={hide} />,
    'Server error': (on) => <ServerErrorModal isVisible={on} {...ways} />,
    Suggestion: (on) => <SuggestionModal isVisible={on} {...ways} onExploreMore={hide} />,
    Quit: (on) => <QuitModal isVisible={on} {...ways} onPressContinue={hide} />,
  };
  // All sheets are rendered all the time and only their visibility flag changes. With open equal
  // to 'Quit', the Quit entry gets true and the others false.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Disclaimer />
      <PopupTandC
        contentFirst={text('text_1')}
        contentSecond={text('text_2')}
        contentThird={text('text_3')}
        modalTitle={translate('bmicalculator', 'label_disclaimer')}
        modalButtonText={translate('bmicalculator', 'label_close')}
        disclaimerModalContent={['1', '2', '3', '4', '5'].map((key) => ({ content: text(`content_${key}`) }))}
      />
      {Object.keys(sheets).map((name) => (
        <OrvantaButton key={name} text={name} variant="secondary" isFullWidth onPress={() => setOpen(name)} />
      ))}
      {Object.entries(sheets).map(([name, sheet]) => (
        <Fragment key={name}>{sheet(open === name)}</Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
