/*
 * Opens the general sheets and dialogs by name and raises toasts of each type. One string in state
 * names the open sheet, and each sheet compares it with its own name to decide whether it is
 * visible. The toast buttons appear on the page and again inside the first modal, so that a toast
 * can be raised with and without a sheet open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { EmptyModal } from '@/ui/sheets/EmptyModal/EmptyModal';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { ExitModal } from '@/ui/sheets/ExitModal';
import { Modal } from '@/ui/sheets/Modal';
import { ValidationModal } from '@/ui/sheets/ValidationModal';
import { FontedText } from '@/ui/text/FontedText';

export default function Sheets() {
  // The names in the button list must match the strings compared in the isVisible and showModal
  // props. A name without a counterpart would change the state but open nothing.
  const [open, setOpen] = useState('');
  const { translate } = useLocalization();
  // Used for every button and close action, so confirming and cancelling have the same effect
  // here: the name is cleared and no sheet matches.
  const hide = () => setOpen('');
  // Returns a button and not a toast; the toast is raised only on press, by a call to
  // OrvantaToast.show that needs no state in this component.
  const toast = (type: 'success' | 'error' | 'info') => (
    <OrvantaButton
      size="medium"
      text={type}
      onPress={() => OrvantaToast.show({ type, text1: translate('login', 'invalid_error_modal_subtitle') })}
    />
  );
  // One element placed in two spots. React mounts it separately in each, so the copy in the modal
  // works independently of the copy on the page.
  const toasts = (
    <View style={styles.row}>
      {toast('success')}
      {toast('error')}
      {toast('info')}
    </View>
  );
  // The sheets and ToastPopup are siblings of the scroll view and not part of its content, so they
  // do not take up space in the list or scroll with it. 'Tall' fills its sheet with rows "1" to
  // "40" to test content higher than the screen. 'One button' is ValidationModal once more,
  // without description and second button.
  return (
    <View style={{ flex: 1 }}>
      <ScrollView contentContainerStyle={styles.page}>
        {toasts}
        {['Modal', 'Tall', 'EmptyModal', 'ValidationModal', 'One button', 'ExitAlert', 'ExitModal'].map((name) => (
          <OrvantaButton key={name} text={name} variant="secondary" isFullWidth onPress={() => setOpen(name)} />
        ))}
      </ScrollView>
      <Modal
        isVisible={open === 'Modal'}
        title={translate('login', 'login_title')}
        showBackButton
        onPressBack={hide}
        onPressClose={hide}
        onPressBackdrop={hide}
      >
        <View style={styles.page}>{toasts}</View>
      </Modal>
      <Modal isVisible={open === 'Tall'} title="Tall" onPressClose={hide}>
        {Array.from({ length: 40 }, (_, row) => `${row + 1}`).map((row) => (
          <FontedText key={row} text={row} style={{ padding: 8 }} />
        ))}
      </Modal>
      <EmptyModal isVisible={open === 'EmptyModal'} onPressBackdrop={hide} testID="empty">
        <View style={styles.card} />
      </EmptyModal>
      <ValidationModal
        showModal={open === 'ValidationModal'}
        title="Are you sure you want to exit?"
        description="You will lose the data that you have entered."
        primaryButtonText="Continue"
        secondaryButtonText="Exit"
        onPrimaryButtonPress={hide}
        onSecondaryButtonPress={hide}
        clickHandler={hide}
      />
      <ValidationModal
        showModal={open === 'One button'}
        title="No internet connection."
        primaryButtonText="Retry"
        onPrimaryButtonPress={hide}
        clickHandler={hide}
      />
      <ExitAlert
        isVisible={open === 'ExitAlert'}
        onPressPrimaryButton={hide}
        onPressSecondaryButton={hide}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
      <ExitModal
        isVisible={open === 'ExitModal'}
        onPressPrimaryButton={hide}
        onPressSecondaryButton={hide}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
      <ToastPopup />
    </View>
  );
}

/**
 * The page style pads both the scrolled list and the toast row in the first modal. The card gives
 * EmptyModal something visible, since its View has no content of its own.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: { height: 300, margin: 40, borderRadius: 20, backgroundColor: COLORS.teal },
});
