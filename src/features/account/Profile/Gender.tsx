import { useLocalization } from '@/state/LocalizationProvider';
import { ChoiceSheet } from './components/ChoiceSheet';

type Props = {
  visible: boolean;
  toggleModal: () => void;
  /** As the list shows it. */
  value: string;
  onGenderChange: (gender: 'Male' | 'Female') => void;
};

export function Gender({ visible, toggleModal, value, onGenderChange }: Props) {
  const { translate } = useLocalization();
  const choices = [
    { value: 'Male', label: translate('profile', 'label_male') },
    { value: 'Female', label: translate('profile', 'label_female') },
  ] as const;
  return (
    <ChoiceSheet
      isVisible={visible}
      title={translate('profile', 'label_gender')}
      choices={[...choices]}
      current={choices.find(({ label }) => label === value)?.value}
      onChoose={onGenderChange}
      onClose={toggleModal}
    />
  );
}
