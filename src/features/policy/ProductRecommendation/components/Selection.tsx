import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { fontStyles } from '../../../../base/theme';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Checkbox } from '../../../../ui/KestrelCheckbox/Checkbox';
import { OrvantaToast } from '../../../../ui/OrvantaToast/OrvantaToast';
import { Radio } from '../../../../ui/Radio/Radio';
import { RadioGroup } from '../../../../ui/RadioGroup/RadioGroup';
import { BottomBar } from '../../CustomerPortal/components/BottomBar';
import { CustomPill } from '../../ProductRepository/components/CustomPill';
import type { RecommendationStep, StepAnswers } from '../getProductRecommendationsData';

type Ids = StepAnswers['needs'];

type Props = Pick<RecommendationStep, 'look' | 'least' | 'tooFew' | 'button'> & {
  options: { id: Ids[number]; text: string }[];
  /** Stands in the place of options that are not there. */
  state?: ReactElement;
  onNext: (ids: Ids) => void;
};

/** One page of the questionnaire: what there is to choose, and the way on. */
export function Selection({ look, least, tooFew, button, options, state, onNext }: Props) {
  const [chosen, setChosen] = useState<Ids>([]);
  const toggle = (id: Ids[number]) =>
    setChosen(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  const proceed = () => (chosen.length < least ? OrvantaToast.show({ type: 'error', text1: tooFew }) : onNext(chosen));

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {state}
        {!state && look === 'radio' && (
          <RadioGroup value={chosen[0]} onValueChange={(id: Ids[number]) => setChosen([id])} direction="column">
            {options.map(({ id, text }) => (
              <View key={id} style={styles.row}>
                <Radio value={id} label={text} />
              </View>
            ))}
          </RadioGroup>
        )}
        {!state &&
          look === 'checkbox' &&
          options.map(({ id, text }) => (
            <View key={id} style={styles.row}>
              <Checkbox isChecked={chosen.includes(id)} onCheck={() => toggle(id)}>
                {text}
              </Checkbox>
            </View>
          ))}
        {!state && look === 'chip' && (
          <>
            <FontedText
              text="I looked up keywords for your precious health. Please choose at least three that interest you."
              style={fontStyles.body}
            />
            <View style={styles.chips}>
              {options.map(({ id, text }) => (
                <CustomPill
                  key={id}
                  role="checkbox"
                  text={text}
                  isActive={chosen.includes(id)}
                  onPress={() => toggle(id)}
                />
              ))}
            </View>
          </>
        )}
      </ScrollView>
      <BottomBar text={button} onPress={proceed} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 16 },
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: 20 },
});
