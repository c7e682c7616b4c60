import { MarkedList } from './MarkedList';

export const UnorderedList = ({ texts }: { texts: string[] }) => (
  <MarkedList texts={texts} markerOf={() => '•'} gap={10} />
);
