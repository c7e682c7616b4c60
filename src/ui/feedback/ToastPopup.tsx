/*
 * Draws the current toast in one place, although several mounted pages and sheets may each hold a
 * `ToastPopup`. Each popup registers itself as a host under its own id, and the toast store's host
 * list decides which one is topmost. Only that popup selects the toast; it keeps a copy, so that
 * the strip still has its content while it leaves.
 */
import { NavigationContext } from '@react-navigation/native';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import { useContext, useEffect, useId, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textDarkColor, toastErrorColor, toastInfoColor, toastSuccessColor } from '@/base/theme/theme';
import { device } from '@/platform/device';
import { Appear } from '@/ui/pages/Appear/Appear';
import { usePresence } from '@/ui/pages/Appear/usePresence';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { addToastHost, OrvantaToast, type ToastMessage, topToastHost, useToasts } from './OrvantaToast/OrvantaToast';

const looks = {
  error: { icon: CircleAlert, ink: COLORS.red, fill: toastErrorColor },
  info: { icon: Info, ink: COLORS.blue2, fill: toastInfoColor },
  success: { icon: CircleCheck, ink: COLORS.teal1, fill: toastSuccessColor },
};

/** A page's host is active only while the page is focused: a covered page may render later than the top one. */
function useHost(id: string, isInSheet: boolean) {
  const page = useContext(NavigationContext);
  // `addToastHost` returns the function that removes the host, which serves as the cleanup here.
  useEffect(() => {
    const add = () => addToastHost({ id, isInSheet });
    // A sheet, or a popup outside any navigator, has no page focus to follow and stays a host
    // until it unmounts.
    if (isInSheet || !page) return add();
    // The page may already have the focus when the effect runs, so waiting for the event alone
    // could miss it.
    let remove = page.isFocused() ? add() : undefined;
    const stops = [
      page.addListener('focus', () => {
        // `??=` prevents a second registration when the page was already added above.
        remove ??= add();
      }),
      page.addListener('blur', () => {
        remove?.();
        // Clearing it lets the next focus register the host again.
        remove = undefined;
      }),
    ];
    return () => {
      for (const stop of stops) stop();
      remove?.();
    };
  }, [id, isInSheet, page]);
}

/** A screen places one as its last child. Toasts show in the topmost open sheet, else on the page in front. */
export function ToastPopup({ isInSheet = false }: { isInSheet?: boolean }) {
  const id = useId();
  useHost(id, isInSheet);
  // Other hosts select undefined, so the same toast is not drawn twice.
  const toast = useToasts(({ toast: current, hosts }) => (topToastHost(hosts) === id ? current : undefined));
  const [drawn, setDrawn] = useState(toast);
  // Setting state during rendering makes React render again at once with the new toast. An
  // undefined toast is skipped, which leaves the last one in `drawn`.
  if (toast && toast !== drawn) setDrawn(toast);
  const isPresent = usePresence(!!toast);
  const { top } = useInsets();
  // `drawn` is not reset after a toast, so `isPresent` is what ends the drawing.
  if (!drawn || !isPresent) return null;

  return (
    <View pointerEvents="box-none" style={[styles.host, { top }]}>
      <Appear isVisible={!!toast} by="drop" pointerEvents={toast ? 'auto' : 'none'}>
        <Strip {...drawn} />
      </Appear>
    </View>
  );
}

function Strip({ text1, type = 'success' }: ToastMessage) {
  const { width } = useWindowDimensions();
  const words = useWords();
  const { icon: Icon, ink, fill } = looks[type];
  const iconSize = width * 0.06;

  // Only a plain string can be announced; other content of `text1` is just displayed.
  useEffect(() => {
    // Android and browsers read out a live region by themselves.
    if (device.os === 'ios' && typeof text1 === 'string') AccessibilityInfo.announceForAccessibility(text1);
  }, [text1]);

  const strip = {
    marginTop: width * 0.04,
    marginHorizontal: width * 0.05,
    padding: width * 0.04,
    gap: width * 0.02,
    borderRadius: width * 0.02,
    backgroundColor: fill,
  };
  return (
    <View role="alert" aria-live="polite" style={[styles.strip, strip]}>
      <Icon size={iconSize} color={ink} />
      {typeof text1 === 'string' ? (
        <FontedText text={text1} numberOfLines={3} style={styles.text} />
      ) : (
        <Text numberOfLines={3} style={styles.text}>
          {text1}
        </Text>
      )}
      <Pressable role="button" aria-label={words.close} onPress={OrvantaToast.onPress} style={styles.close}>
        <X size={iconSize} color={textDarkColor} />
      </Pressable>
    </View>
  );
}

/**
 * The negative margin of `close` cancels its padding, so the larger target takes no extra room in
 * the strip.
 */
const styles = StyleSheet.create({
  // Android stacks views by elevation, whatever their order.
  host: { position: 'absolute', left: 0, right: 0, zIndex: 1000, elevation: 100 },
  strip: { flexDirection: 'row', alignItems: 'center', boxShadow: '0 2px 10px rgba(0, 0, 0, 0.15)' },
  text: { flex: 1, fontFamily: 'NotoSans-Regular', fontSize: 15, lineHeight: 19, color: textDarkColor },
  // The touch target is wider than the icon.
  close: { padding: 11, margin: -11 },
});
