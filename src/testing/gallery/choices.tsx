import { useState } from 'react';
import { ScrollView } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { ActionButtonComponent } from '@/ui/buttons/ActionButtonComponent';
import { CheckBox } from '@/ui/choices/CheckBox/CheckBox';
import { Checkbox } from '@/ui/choices/Checkbox';
import { CustomRadioButton } from '@/ui/choices/CustomRadioButton';
import { Radio } from '@/ui/choices/Radio';
import { RadioBorder } from '@/ui/choices/RadioBorder';
import { RadioCard } from '@/ui/choices/RadioCard';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { ToggleSwitch } from '@/ui/choices/ToggleSwitch';
import { FontedText } from '@/ui/text/FontedText';

export default function Choices() {
  const { translate } = useLocalization();
  const [isChecked, setIsChecked] = useState(true);
  const [choice, setChoice] = useState('one');
  const short = translate('login', 'remember_me');
  const long = translate('login', 'customer_support_text_1');
  const group = { value: choice, onValueChange: setChoice };
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 8 }}>
      <Checkbox isChecked={isChecked} onCheck={setIsChecked}>
        {short}
      </Checkbox>
      <Checkbox isChecked={isChecked} onCheck={setIsChecked} isError errorMessage="This field is required">
        {long}
      </Checkbox>
      <Checkbox isChecked isDisabled>
        {short}
      </Checkbox>
      <CheckBox checked={isChecked} onClick={() => setIsChecked(!isChecked)} text={short} required />
      <CheckBox checked={isChecked} onClick={() => setIsChecked(!isChecked)} embedStyle={{ alignItems: 'flex-start' }}>
        <FontedText text={long} />
      </CheckBox>
      <CheckBox checked disabled text={short} />
      <RadioGroup {...group}>
        <Radio value="one" label="Personal Account" />
        <Radio value="two" label="Business Account" />
        <Radio value="three" label={short} />
      </RadioGroup>
      <RadioGroup {...group} isError errorMessage="This field is required" direction="column">
        <Radio value="one" label={long} />
        <Radio value="two" label={short} />
      </RadioGroup>
      <RadioGroup {...group} direction="column">
        <RadioBorder value="one" label={short} />
        <RadioBorder value="two" label={long} />
      </RadioGroup>
      <RadioGroup {...group} direction="column" style={{ gap: 12 }}>
        <RadioCard value="one">
          <FontedText text={long} />
        </RadioCard>
        <RadioCard value="two" showRadioCircle={false}>
          <FontedText text={short} />
        </RadioCard>
      </RadioGroup>
      <ActionButtonComponent title={short} divider onPress={() => {}} />
      <ActionButtonComponent
        title={long}
        textStyle={fontStyles.body}
        rightComponent={<ToggleSwitch aria-label={short} isOn={isChecked} onToggle={() => setIsChecked(!isChecked)} />}
      />
      <ToggleSwitch
        label={long}
        isOn={!isChecked}
        onToggle={() => setIsChecked(!isChecked)}
        CustomContainerStyle={{ gap: 12 }}
      />
      <CustomRadioButton title="Gender" RadioInfo={['male', 'female']} />
    </ScrollView>
  );
}
