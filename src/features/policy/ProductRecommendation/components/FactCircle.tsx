/*
 * Draws a fact inside a coloured circle: the avatar for the profile fact, otherwise a label above
 * a value. The fact's key is also the key of the fading wrapper, so a new fact remounts it and the
 * fade plays again. A missing label or value is left out.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Appear } from '@/ui/pages/Appear/Appear';
import { FontedText } from '@/ui/text/FontedText';
import type { LoaderFact } from '../loaderFacts';
import { AILoaderProfile } from './AILoaderProfile';

/**
 * Also passed to the avatar, so that it fills the circle exactly.
 */
const SIZE = 120;

/** Shows one fact about the user at a time. */
export const FactCircle = ({ fact: { key, label, value, color } }: { fact: LoaderFact }) => (
  <View style={[styles.circle, { backgroundColor: color ?? COLORS.white }]}>
    <Appear key={key} isVisible by="fade" style={styles.fact}>
      {key === 'profile' ? (
        <AILoaderProfile size={SIZE} />
      ) : (
        [label, value].map(
          (text) => !!text && <FontedText key={text} text={text} color={COLORS.black} style={styles.text} />,
        )
      )}
    </Appear>
  </View>
);

/**
 * Half of the size as radius gives a circle, and the hidden overflow cuts text at its edge.
 */
const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)' },
  fact: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2, overflow: 'hidden' },
  text: { fontFamily: fontFamily.NotoSans.SemiBold, fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
