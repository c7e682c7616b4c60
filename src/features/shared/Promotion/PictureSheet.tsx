/*
 * Lays out a bottom sheet whose picture and children scroll together, while the close button stays
 * in place above them. The sheet is only as tall as its content until it reaches a cap taken from
 * the window height; from there on the content scrolls. Visibility belongs to the caller: the
 * component keeps no state of its own and only reports presses.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { Sheet } from '@/ui/sheets/Sheet/Sheet';
import { useWords } from '@/ui/text/words';

type Props = {
  isVisible: boolean;
  /** The sheet's accessibility label. */
  label?: string;
  picture: PictureProps['source'];
  pictureHeight: number;
  /**
   * Separate from `onPressBackdrop`, so a caller can tell the close button from a tap outside the
   * sheet.
   */
  onPressClose: () => void;
  onPressBackdrop: () => void;
  /** Handles the hardware back button; defaults to the backdrop's handler. */
  onBack?: () => void;
  children: ReactNode;
};

/** A sheet with a full-width image at the top. */
export function PictureSheet({ isVisible, label, picture, pictureHeight, onPressClose, children, ...ways }: Props) {
  const { close } = useWords();
  // Stands in when `label` is missing or empty. In that case it names both the sheet and the
  // picture; otherwise the picture gets no label of its own.
  const pictureLabel = useOwnTexts({ en: 'Promotion', bd: 'প্রচারণা' });
  const { bottom } = useInsets();
  // Read through the hook so that the cap follows rotation. A window 800 high limits the sheet to
  // 745.
  const { height } = useWindowDimensions();
  return (
    <Sheet
      {...ways}
      isVisible={isVisible}
      label={label || pictureLabel}
      backdropTestID="customModal-backdrop-btn"
      style={[styles.sheet, { maxHeight: height - 55 }]}
    >
      <ScrollView bounces={false} style={styles.fitted}>
        <Picture
          source={picture}
          label={label ? undefined : pictureLabel}
          contentFit="cover"
          style={{ height: pictureHeight }}
        />
        <View style={[styles.body, { paddingBottom: bottom + 24 }]}>{children}</View>
      </ScrollView>
      <Pressable role="button" aria-label={close} onPress={onPressClose} style={styles.close}>
        <View style={styles.cross}>
          <X size={20} color={COLORS.white} />
        </View>
      </Pressable>
    </Sheet>
  );
}

/**
 * `overflow` clips the picture to the rounded top corners. In `fitted`, no growth keeps a short
 * sheet short, and shrinking lets the scroll view give way at the cap.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden', backgroundColor: COLORS.white },
  fitted: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 16, paddingTop: 20, gap: 12 },
  close: { position: 'absolute', top: 8, right: 8, padding: 6 },
  // The dark background keeps the icon visible on any image.
  cross: { padding: 6, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
