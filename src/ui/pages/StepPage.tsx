import { createContext, type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import { useBandHeight } from '@/ui/headers/TitleBand';
import { FontedText } from '@/ui/text/FontedText';
import { KeyboardRoom } from './KeyboardRoom';
import { useInsets } from './useInsets';

type Props = {
  /** The header shows only the icons that have a handler. */
  header?: string;
  onBack?: () => void;
  onClose?: () => void;
  /** Rendered above the texts; all of them are then centred on the page. */
  picture?: ReactNode;
  title?: string;
  subtitle?: ReactNode;
  children?: ReactNode;
  /** At the bottom of the page, above the keyboard. */
  foot?: ReactNode;
};

/** A sheet around the steps has a header and toasts of its own. */
export const InSheet = createContext(false);

/** One step of a login or a registration: its fields and the continue button. */
export function StepPage({ header, onBack, onClose, picture, title, subtitle, children, foot }: Props) {
  const bandHeight = useBandHeight();
  const { top, bottom } = useInsets();
  const isInSheet = useContext(InSheet);
  const headerHeight = isInSheet ? 0 : header || onBack || onClose ? bandHeight : top;
  return (
    <KeyboardRoom style={styles.page}>
      {!isInSheet && (
        <HeaderInnerPageGradient
          isInverted
          statusBarStyle="dark-content"
          title={header}
          showBackButton={!!onBack}
          onPressBack={onBack}
          showCloseButton={!!onClose}
          onPressClose={onClose}
        />
      )}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.content,
          { paddingTop: headerHeight + 16, paddingBottom: (isInSheet ? 0 : bottom) + 24 },
        ]}
      >
        <View style={picture ? styles.middle : undefined}>
          {picture}
          {title && <FontedText role="heading" text={title} style={[styles.title, !!picture && styles.belowPicture]} />}
          {typeof subtitle === 'string' ? <FontedText text={subtitle} style={stepText} /> : subtitle}
        </View>
        {children && <View style={[styles.form, !!picture && styles.belowTitle]}>{children}</View>}
        {foot}
      </ScrollView>
      {!isInSheet && <ToastPopup />}
    </KeyboardRoom>
  );
}

/** Below the title; also for subtitles of several pieces. */
export const stepText = {
  ...textStyles.large,
  textAlign: 'center',
  marginTop: 12,
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  middle: { flexGrow: 1, justifyContent: 'center', paddingBottom: 28 },
  title: { ...fontStyles.h2, textAlign: 'center' },
  belowPicture: { marginTop: 32 },
  form: { flexGrow: 1, paddingVertical: 28 },
  belowTitle: { paddingTop: 0 },
});
