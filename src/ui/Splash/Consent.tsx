import { useLocalization } from '../../state/LocalizationProvider';
import { PopupTandC } from '../PopupTandC/PopupTandC';
import type { DisclaimerItem } from '../PopupTandC/TandC';

export type ConsentProps = {
  disclaimerContentFirst?: string;
  disclaimerContentSecond?: string;
  disclaimerContentThird?: string;
  disclaimerModalTitle?: string;
  disclaimerModalContent?: DisclaimerItem[];
  disclaimerModalButtonText?: string;
};

/** The consent line of the first-visit pages, by default with the health services' paragraphs. */
export function Consent({
  disclaimerContentFirst,
  disclaimerContentSecond,
  disclaimerContentThird,
  disclaimerModalTitle = 'Disclaimer',
  disclaimerModalContent,
  disclaimerModalButtonText,
}: ConsentProps) {
  const { translate } = useLocalization();
  const usual = () =>
    ([1, 2, 3, 4, 5] as const).map((number) => ({
      content: translate('dailyhealthassessment', `dailyhealthassessment_disclaimer_content_${number}`),
    }));
  return (
    <PopupTandC
      contentFirst={disclaimerContentFirst}
      contentSecond={disclaimerContentSecond}
      contentThird={disclaimerContentThird}
      modalTitle={disclaimerModalTitle}
      modalButtonText={disclaimerModalButtonText}
      disclaimerModalContent={disclaimerModalContent ?? usual()}
    />
  );
}
