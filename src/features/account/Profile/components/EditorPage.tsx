/*
 * Gives the profile editors their common frame: a header, the scrolling fields and a save button.
 * The button stands outside the scroll view, so it does not scroll away with the fields. Checking
 * the input is up to onSave, which runs on each press, also with wrong input.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CustomHeader } from '@/ui/headers/CustomHeader';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { PageFoot } from '@/ui/pages/PageFoot';

/**
 * The header's close button calls showMainPage directly, so what was typed is dropped without a
 * question.
 */
type Props = { title: string; showMainPage: () => void; onSave: () => void; children: ReactNode };

/** One thing to enter, and the button that saves it. */
export function EditorPage({ title, showMainPage, onSave, children }: Props) {
  const { translate } = useLocalization();
  return (
    <KeyboardRoom style={styles.page}>
      <CustomHeader
        subTitle={title}
        headerType="large"
        isProgressBar={false}
        showCloseBtn
        closeHandler={showMainPage}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {children}
      </ScrollView>
      <PageFoot above={8}>
        <OrvantaButton isFullWidth text={translate('profile', 'label_save')} onPress={onSave} />
      </PageFoot>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  fields: { paddingHorizontal: 16, paddingVertical: 24, gap: 16 },
});
