import { config } from '@/config';
import type { useLocalization } from '@/state/LocalizationProvider';
import { translateComputed } from '@/state/LocalizationProvider';

const terms = ['orvanta_group', 'personal_information', 'sensitive_information'] as const;

const plain = ['content_first'];
const withList = ['content_first', 'content_middle', 'content_last'];
const withTwoLists = [...withList, 'content_middle_2', 'content_last_2'];
const withLink = ['content_first', 'content_first_3'];
/** What each numbered section consists of. */
const sections = [withList, withList, withTwoLists, plain, plain, withLink, withLink, plain];
/** By the section's number. */
const links: Record<number, string> = { 6: config.CONTACT_PAGE, 7: config.INSURER_URL };

export type Point = ReturnType<typeof bulletData>['point'][number];

/** The dictionaries that hold the notice under the same keys. */
export type NoticeNamespace = 'appintro' | 'leadgenform';

/** The privacy notice: the terms that it defines, and its sections. */
export const bulletData = (
  translate: ReturnType<typeof useLocalization>['translate'],
  namespace: NoticeNamespace = 'appintro',
) => ({
  bulletList: terms.map((term, index) => ({
    id: index + 1,
    boldText: translate(namespace, term),
    otherContent: translate(namespace, `${term}_content`),
  })),
  point: sections.map((parts, index) => {
    const text = (part: string) => translateComputed(translate, namespace, `point_${index + 1}_${part}`);
    const given = (part: string) => (parts.includes(part) ? text(part) : undefined);
    return {
      id: index + 1,
      title: text('title'),
      contentFirst: given('content_first'),
      /** A URL inside the first paragraph. */
      contentFirst2: links[index + 1],
      contentFirst3: given('content_first_3'),
      contentMiddle: given('content_middle'),
      contentLast: given('content_last'),
      contentMiddle2: given('content_middle_2'),
      contentLast2: given('content_last_2'),
    };
  }),
});
