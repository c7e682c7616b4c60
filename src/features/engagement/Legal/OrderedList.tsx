import { toBanglaNumber } from '@/base/digits';
import { MarkedList } from './MarkedList';

type Props = { texts: string[]; useBanglaNumbers?: boolean };

export const OrderedList = ({ texts, useBanglaNumbers = false }: Props) => (
  <MarkedList
    texts={texts}
    markerOf={(index) => (useBanglaNumbers ? `${toBanglaNumber(index + 1)}।` : `${index + 1}.`)}
    gap={4}
  />
);
