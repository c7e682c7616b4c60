import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { CustomHeader } from '../../../../ui/CustomHeader/CustomHeader';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { useInsets } from '../../../../ui/useInsets';

type Props = { title: string; showMainPage: () => void; onSave: () => void; children: ReactNode };

/** One thing to enter, and the button that saves it. */
export function EditorPage({ title, showMainPage, onSave, children }: Props) {
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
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
      <OrvantaButton
        isFullWidth
        text={translate('profile', 'label_save')}
        onPress={onSave}
        style={{ width: 'auto', alignSelf: 'stretch', margin: 16, marginBottom: bottom + 16 }}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  fields: { paddingHorizontal: 16, paddingVertical: 24, gap: 16 },
});
