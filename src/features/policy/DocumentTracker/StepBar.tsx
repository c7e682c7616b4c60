/*
 * Draws the steps side by side, each with an icon, a marker on a shared line and a label. The line
 * is coloured up to the index that currentStep returns, while a step's own status decides its
 * mark. A skipped step therefore stays an empty grey ring even though the coloured line runs past
 * it. Colour and shape carry the state on screen, so each step also gets a spoken label with its
 * status in words.
 */
import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { FontedText } from '@/ui/text/FontedText';
import { currentStep, type TrackerStep } from './progress';

/** Screen readers announce these after a step's name. */
const words = {
  en: { completed: 'done', pending: 'not yet done', declined: 'declined' },
  bd: { completed: 'সম্পন্ন', pending: 'এখনও হয়নি', declined: 'প্রত্যাখ্যাত' },
};

type Props = {
  /**
   * Titles are the React keys and the lookup keys for labels, so they must differ from each other.
   */
  steps: TrackerStep[];
  /** One for each step. */
  icons: LucideIcon[];
  /** Labels that replace a step's title. */
  labels?: Record<string, string>;
  /** The colour of completed steps. */
  color: string;
  /** Greys out the icons of incomplete steps. */
  hasGreyIcons?: boolean;
};

/** A progress bar with an icon and a marker for each step. */
export function StepBar({ steps, icons, labels = {}, color, hasGreyIcons = false }: Props) {
  // Looked up by status below, so a status added to TrackerStep needs a word in both languages.
  const told = useOwnTexts(words);
  // The last step that is not pending, or 0 when all are pending, so the first marker has the
  // colour from the start.
  const current = currentStep(steps);
  /** The piece of the line that leads to a step. */
  const lineTo = (index: number) => ({ backgroundColor: index <= current ? color : COLORS.mediumgray });
  // Each step draws two halves of the line: the left one belongs to the piece that leads here, the
  // right one to the piece that leads to the next step. The outer halves at both ends stay
  // uncoloured but must remain, or the other half would stretch over the whole step.
  return (
    <View role="list" style={styles.bar}>
      {steps.map(({ title, status }, index) => {
        // Icons match steps by position; where one is missing, the circle stays empty.
        const Icon = icons[index];
        // A pending step gets Check here too, but the marker leaves it out and shows only the
        // ring.
        const Mark = status === 'declined' ? X : Check;
        const label = labels[title] ?? title;
        // A declined step counts as incomplete and is greyed as well.
        const isGrey = hasGreyIcons && status !== 'completed';
        // With completed, pending, completed, pending, current is 2: markers 0 and 2 take the
        // colour, 1 and 3 stay grey.
        const reached = index === current || status === 'completed' ? color : COLORS.mediumgray;
        // Red wins over the colour of the current step, which a declined step often is.
        const ink = status === 'declined' ? COLORS.red : reached;
        return (
          <View key={title} accessible role="listitem" aria-label={`${label}, ${told[status]}`} style={styles.step}>
            <View style={[styles.picture, isGrey && styles.grey]}>
              {Icon && <Icon size={24} color={isGrey ? COLORS.darkgray : COLORS.darkblue} />}
            </View>
            <View style={styles.track}>
              <View style={[styles.line, index > 0 && lineTo(index)]} />
              <View style={[styles.line, index < steps.length - 1 && lineTo(index + 1)]} />
              <View style={[styles.mark, { borderColor: ink }, status !== 'pending' && { backgroundColor: ink }]}>
                {status !== 'pending' && <Mark size={16} strokeWidth={3} color={COLORS.white} />}
              </View>
            </View>
            <FontedText text={label} maxFontSizeMultiplier={1.15} style={styles.label} />
          </View>
        );
      })}
    </View>
  );
}

/**
 * The marker is absolute, so it takes no width from the two halves of the line; the track centres
 * it where they meet.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 8 },
  picture: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.hover,
  },
  grey: { backgroundColor: COLORS.gray },
  track: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', height: 28 },
  line: { flex: 1, height: 6 },
  mark: {
    position: 'absolute',
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
  label: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 10, lineHeight: 14, textAlign: 'center' },
});
