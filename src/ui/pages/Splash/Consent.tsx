/*
 * Hands the consent props of splash pages to the popup under the popup's own names, filling in a
 * title and paragraphs where the caller gives none.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { PopupTandC } from '@/ui/sheets/PopupTandC/PopupTandC';
import type { DisclaimerItem } from '@/ui/sheets/PopupTandC/TandC';
import { disclaimerData } from './disclaimerData';

export type ConsentProps = {
  /**
   * The parts of the line have no default here: one that is left out reaches the popup as
   * undefined.
   */
  disclaimerContentFirst?: string;
  disclaimerContentSecond?: string;
  disclaimerContentThird?: string;
  disclaimerModalTitle?: string;
  /**
   * Replaces the default paragraphs as a whole. An empty list counts as given, since `??` falls
   * back only on null or undefined.
   */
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
  return (
    <PopupTandC
      contentFirst={disclaimerContentFirst}
      contentSecond={disclaimerContentSecond}
      contentThird={disclaimerContentThird}
      modalTitle={disclaimerModalTitle}
      modalButtonText={disclaimerModalButtonText}
      disclaimerModalContent={disclaimerModalContent ?? disclaimerData(translate)}
    />
  );
}
