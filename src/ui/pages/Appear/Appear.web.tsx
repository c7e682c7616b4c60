/*
 * Moves a view in or out with CSS keyframes. `isVisible` picks the direction and `by` the
 * movement, while the shared styles add the duration and the easing.
 */
import { StyleSheet, View } from 'react-native';
import { type AppearProps, IN_MS, OUT_MS } from './appearTypes';

/** A CSS animation stays smooth while the page is busy rendering the new content. */
export const Appear = ({ isVisible, by, style, ...rest }: AppearProps) => (
  <View {...rest} style={[style, isVisible ? styles.in : styles.out, frames[by][isVisible ? 'in' : 'out']]} />
);

/**
 * Both directions use the same two end states, so an exit retraces the entrance's path.
 */
const between = (away: object, there: object) =>
  StyleSheet.create({
    in: { animationKeyframes: { from: away, to: there } } as object,
    out: { animationKeyframes: { from: there, to: away } } as object,
  });

const frames = {
  rise: between({ transform: 'translateY(100%)' }, { transform: 'none' }),
  drop: between({ opacity: 0, transform: 'translateY(-60px)' }, { opacity: 1, transform: 'none' }),
  fade: between({ opacity: 0 }, { opacity: 1 }),
};

/**
 * `forwards` holds the exit's last frame; without it the view would jump back to its resting look
 * before it is unmounted.
 */
const styles = StyleSheet.create({
  in: { animationDuration: `${IN_MS}ms`, animationTimingFunction: 'cubic-bezier(0.215, 0.61, 0.355, 1)' } as object,
  out: {
    animationDuration: `${OUT_MS}ms`,
    animationTimingFunction: 'cubic-bezier(0.55, 0.085, 0.68, 0.53)',
    animationFillMode: 'forwards',
  } as object,
});
