import type { useLocalization } from '@/state/LocalizationProvider';
import type { PictureProps } from '@/ui/photos/Picture';

type Localization = ReturnType<typeof useLocalization>;

export type AboutArticle = {
  title: string;
  /** Paragraphs are separated by an empty line. */
  description: string;
  image: PictureProps['source'];
  cardImg: PictureProps['source'];
};

const withPicture = (title: string, description: string, picture: PictureProps['source']): AboutArticle => ({
  title,
  description,
  image: picture,
  cardImg: picture,
});

/** The articles by market. Those of the second market are in English only. */
export const data = (translate: Localization['translate']): Record<string, AboutArticle[]> => ({
  bd: [
    withPicture(
      translate('aboutorvanta', 'title_Zerodavoze'),
      translate('aboutorvanta', 'description_Zerodavoze'),
      require('./pictures/zerodavoze.svg'),
    ),
    withPicture(
      translate('aboutorvanta', 'title_Asia'),
      translate('aboutorvanta', 'description_Asia'),
      require('./pictures/asia.svg'),
    ),
    withPicture(
      translate('aboutorvanta', 'title_WorldWide'),
      translate('aboutorvanta', 'description_WorldWide'),
      require('./pictures/worldwide.svg'),
    ),
  ],
  np: [
    withPicture(
      'Orvanta Global',
      'The Orvanta Group offers life, health and accident insurance, retirement plans and savings products in more than 30 markets.\n\nTo learn more about the group, please visit ',
      require('./pictures/global.svg'),
    ),
    withPicture(
      'Orvanta Nepal',
      'The Nepal branch of Orvanta offers life insurance to individuals, families and employers.\n\nOur agents help you to choose a plan and stay at your side when you make a claim.',
      require('./pictures/nepal.svg'),
    ),
  ],
});

/** The full article on the insurer's web site. */
export function getArticleUrl(site: string, title: string, { language, translate }: Localization) {
  const path =
    title === translate('aboutorvanta', 'title_Zerodavoze')
      ? 'orvanta-in-zerodavoze'
      : title === translate('aboutorvanta', 'title_Asia')
        ? 'about-orvanta-asia'
        : 'orvanta-worldwide';
  return `${site}${language === 'bd' ? '/bn' : ''}/about-us-updated/who-we-are/${path}/`;
}
