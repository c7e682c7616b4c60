import { LANGUAGES, useLocalization } from '@/state/LocalizationProvider';
import { ChoiceSheet } from './components/ChoiceSheet';

type Props = { visible: boolean; toggleModal: () => void; updateLanguage: (code: string) => void };

const choices = [
  { value: LANGUAGES.EN, label: 'English' },
  { value: LANGUAGES.BD, label: 'বাংলা' },
];

export function Language({ visible, toggleModal, updateLanguage }: Props) {
  const { translate, language } = useLocalization();
  return (
    <ChoiceSheet
      isVisible={visible}
      title={translate('profile', 'label_language')}
      choices={choices}
      current={language}
      onChoose={updateLanguage}
      onClose={toggleModal}
    />
  );
}
