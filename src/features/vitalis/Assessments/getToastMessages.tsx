import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import type { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import { getPersonPronoun } from './getPersonPronoun';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** A toast message that says what was saved and, in bold, where. */
export type SavedToProfileMessage = {
  msg: string;
  title: string;
  msgInBd: { string1: string; boldText: string; string2: string };
};

/** The toast messages for an answer that was saved to the user's or a family member's profile. */
export function getToastMessages(isMyself: boolean) {
  const { possessive } = getPersonPronoun(isMyself);
  const whose = possessive[0]?.toUpperCase() + possessive.slice(1);
  const message = (what: string, whatInBd: string): SavedToProfileMessage => ({
    msg: `${whose} ${what} been saved to `,
    title: 'Profile & Settings.',
    msgInBd: {
      string1: `${isMyself ? 'আপনার' : 'তাদের'} ${whatInBd} `,
      boldText: 'প্রোফাইল এবং সেটিংসে',
      string2: ' সংরক্ষিত হয়েছে।',
    },
  });
  return {
    HW_TOAST_MESSAGE: message('height and weight have', 'উচ্চতা এবং ওজন'),
    DOB_TOAST_MESSAGE: message('date of birth has', 'জন্ম তারিখ'),
    GENDER_TOAST_MESSAGE: message('gender has', 'লিঙ্গ'),
  };
}

/** The toast message for a new family member; the Bangla fields use the current language. */
export const memberSavedMessage = (translate: Translate): SavedToProfileMessage => ({
  msg: 'Your Family Member has been saved to',
  title: ' Profile & Settings.',
  msgInBd: {
    string1: translate('bmicalculator', 'add_family_toast_line1'),
    boldText: translate('bmicalculator', 'add_family_toast_line2'),
    string2: translate('bmicalculator', 'add_family_toast_line3'),
  },
});

export function useShowSavedToProfile() {
  const textOf = useOwnTexts({
    en: ({ msg, title }: SavedToProfileMessage) => `${msg}**${title}**`,
    bd: ({ msgInBd: { string1, boldText, string2 } }) => `${string1}**${boldText}**${string2}`,
  });
  return (message: SavedToProfileMessage) =>
    OrvantaToast.show({ type: 'success', text1: <MarkedParagraph text={textOf(message)} /> });
}
