import { config } from '@/config';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { PictureProps } from '@/ui/photos/Picture';
import { supportIcons } from './supportIcons';

type Translate = ReturnType<typeof useLocalization>['translate'];
export type SupportCard = {
  id?: string;
  title: string;
  description: string;
  /** The label of the card's action. */
  footer: string;
  icon: PictureProps['source'];
  /** A web page. */
  link?: string;
  navigateTo?: string;
};

export const HOTLINE_CARD = 'orvanta-hotline';

export const needHelp: SupportCard = {
  title: 'Need help?',
  description: 'Send us a message if you have any queries, feedback or complaints.',
  footer: 'Write to us',
  icon: supportIcons.faq,
  navigateTo: 'WriteToUs',
};

/** By market. */
export const cards = (translate: Translate): Record<string, SupportCard[]> => ({
  bd: [
    {
      title: translate('support', 'title_FAQ_Card'),
      description: translate('support', 'description_FAQ_Card'),
      footer: translate('support', 'footer_FAQ_Card'),
      icon: supportIcons.Help,
      link: config.FAQ_PAGE,
    },
    {
      title: translate('support', 'contactUs_title'),
      description: translate('support', 'contactUs_description'),
      footer: translate('support', 'contactUs_link'),
      icon: supportIcons.faq,
      link: config.CONTACT_PAGE,
    },
    {
      id: HOTLINE_CARD,
      title: translate('support', 'label_orvanta_hotline'),
      description: translate('support', 'orvanta_hotline_description'),
      footer: translate('support', 'orvanta_hotline_link'),
      icon: supportIcons.hotline,
    },
    {
      title: translate('support', 'orvantatouchpoint_title'),
      description: '',
      footer: translate('support', 'select_location_label'),
      icon: supportIcons.office,
      link: config.BRANCHES_PAGE,
    },
  ],
  np: [
    needHelp,
    {
      title: 'Find Us',
      description: 'Visit our nearest Orvanta branch.',
      footer: 'View our Orvanta branches and contact details',
      icon: supportIcons.findus,
      navigateTo: 'OfficeAddress',
    },
  ],
});
