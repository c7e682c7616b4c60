/*
 * Presents the card in one of two forms: lying, with buttons to enlarge and download it, or
 * upright and scaled to the window. Both forms draw the same OutpatientDiscountCard from the same
 * values, so their contents cannot drift apart. The upright form first lays the card out
 * invisibly, measures it, and then rotates and scales it.
 */
import type { LucideIcon } from 'lucide-react-native';
import Download from 'lucide-react-native/icons/download';
import ZoomIn from 'lucide-react-native/icons/zoom-in';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useCardDownload } from '../useCardDownload';
import { OutpatientDiscountCard } from './OutpatientDiscountCard';

const words = {
  en: { enlarge: 'Enlarge the card', download: 'Download the card' },
  bd: { enlarge: 'কার্ডটি বড় করুন', download: 'কার্ডটি ডাউনলোড করুন' },
};

export type LifeCardViewProps = {
  owner: string;
  policyNo: string;
  validTill?: string | null;
  /** Rotated to fill a portrait screen, without buttons. */
  isVerticalView?: boolean;
  /** Only used by the horizontal card. */
  onPress?: () => void;
};

/** The card as the cashier sees it. */
export function LifeCardView({ owner, policyNo, validTill, isVerticalView = false, onPress }: LifeCardViewProps) {
  const spoken = useOwnTexts(words);
  // Called before the early return below, although the upright card has no download button,
  // because hooks must run in the same order on every render.
  const download = useCardDownload();
  // A missing or null date becomes an empty string, since the card takes only strings.
  const print = { ownerName: owner, policyNo, validTill: validTill ?? '' };
  if (isVerticalView) return <Upright {...print} />;
  return (
    // For screen readers, the button represents the whole card.
    <Pressable accessible={false} focusable={false} onPress={onPress} style={styles.lying}>
      <OutpatientDiscountCard {...print}>
        <CardButton icon={ZoomIn} label={spoken.enlarge} onPress={onPress} />
        <CardButton icon={Download} label={spoken.download} onPress={() => void download()} />
      </OutpatientDiscountCard>
    </Pressable>
  );
}

/**
 * The hit slop widens the 28 wide button to 44. The margin of 8 plus the row gap of 8 on the card
 * keeps the touch areas of neighbouring buttons from overlapping.
 */
const CardButton = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress?: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && { opacity: 0.5 }]}
  >
    <Icon size={16} color={COLORS.white} />
  </Pressable>
);

/** The card rotated clockwise. Its size depends on its texts, so it is measured before it is scaled up. */
function Upright(print: { ownerName: string; policyNo: string; validTill: string }) {
  const window = useWindowDimensions();
  // A width of 0 means not measured yet. The card stays transparent until onLayout reports its
  // size, which transforms do not affect, so scaling it does not trigger another measurement.
  const [card, setCard] = useState({ width: 0, height: 0 });
  // Width and height are swapped because the card is turned by 90 degrees. For a 360 by 640 window
  // and a card of 306 by 220, the limits are 336 / 220 = 1.53 and 480 / 306 = 1.57, so the scale
  // is 1.53. Before the measurement the divisions by 0 give Infinity, and the result is not used.
  const scale = Math.min(1.65, (window.width - 24) / card.height, (window.height - 160) / card.width);
  // A transform does not change the space a view takes, so the outer view is given the rotated
  // size itself: about 336 by 467 in the example above. Without it, neighbours would be laid out
  // around the unrotated card.
  return (
    <View style={[styles.upright, card.width > 0 && { width: card.height * scale, height: card.width * scale }]}>
      <View
        onLayout={({ nativeEvent: { layout } }) => setCard({ width: layout.width, height: layout.height })}
        style={card.width > 0 ? { transform: [{ rotate: '90deg' }, { scale }] } : { opacity: 0 }}
      >
        <OutpatientDiscountCard {...print} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lying: {
    alignSelf: 'center',
    borderRadius: 10,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
    transform: [{ scale: 0.92 }],
  },
  button: {
    width: 28,
    height: 28,
    marginRight: 8,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  upright: { alignItems: 'center', justifyContent: 'center' },
});
