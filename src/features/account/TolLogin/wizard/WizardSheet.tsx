import { createContext, type ReactElement, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { IN_MS } from '@/ui/pages/Appear/appearTypes';
import { InSheet } from '@/ui/pages/StepPage';
import { Modal, type ModalProps } from '@/ui/sheets/Modal';

const InView = createContext(true);

/** Whether the page is the one that the wizard shows. */
export const useIsInView = () => useContext(InView);

/** Runs the callback each time the wizard shows this page. */
export function useArrival(tell: () => void) {
  const isInView = useIsInView();
  const arrive = useEffectEvent(tell);
  useEffect(() => {
    if (isInView) arrive();
  }, [isInView]);
}

/** The current page's index; it resets each time the sheet opens. */
export function useWizardPage(isVisible: boolean) {
  const [page, setPage] = useState(0);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setPage(0);
  }
  return [page, setPage] as const;
}

type Props = Pick<ModalProps, 'isVisible' | 'title' | 'onPressClose' | 'onPressBackdrop' | 'onPressBack'> & {
  page: number;
  /** The pages, each with a key. They stay mounted and keep their input. */
  children: ReactElement[];
};

/** A full-height sheet of pages that the user cannot swipe. Without `onPressBack` there is no way back. */
export const WizardSheet = ({ page, children, ...sheet }: Props) => (
  <Modal {...sheet} height="100%" showBackButton={!!sheet.onPressBack}>
    <InSheet value>
      <Strip page={page}>{children}</Strip>
    </InSheet>
  </Modal>
);

function Strip({ page, children }: Pick<Props, 'page' | 'children'>) {
  const { width } = useWindowDimensions();
  const [position] = useState(() => new Animated.Value(page));
  const [arrived, setArrived] = useState(page);
  const isMoving = page !== arrived;

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: page,
      duration: IN_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    slide.start(({ finished }) => finished && setArrived(page));
    return () => slide.stop();
  }, [page, position]);

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: Animated.multiply(position, -width) }] }]}>
        {children.map((child, index) => (
          <View
            key={child.key}
            // A double tap must not reach the next page.
            pointerEvents={isMoving ? 'none' : 'auto'}
            style={[styles.page, { left: index * width, width }, index !== page && index !== arrived && styles.away]}
          >
            <InView value={index === page && !isMoving}>{child}</InView>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  strip: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0 },
  away: { display: 'none' },
});
