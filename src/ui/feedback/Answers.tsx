import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { ListState } from './ListState/ListState';
import { Skeleton } from './Skeleton';

/** What `useAnswer` gives; null when the service has nothing to tell. */
type Answer<Data> = { data?: Data | null; hasFailed: boolean; reload: () => Promise<void> };

/** Grey lines in the place of rows that are on their way. */
export const RowsPlaceholder = () => (
  <View aria-busy style={styles.lines}>
    {[45, 70, 55, 60].map((width) => (
      <Skeleton key={width} style={{ height: 16, width: `${width}%` }} />
    ))}
  </View>
);

/** The same for a page of cards. */
export const PagePlaceholder = () => (
  <View style={styles.page}>
    <RowsPlaceholder />
    <RowsPlaceholder />
    <RowsPlaceholder />
  </View>
);

type SectionProps<Data> = { title: string; answer: Answer<Data>; children: (data: Data) => ReactNode };

/** A part of a page with a source of its own. It keeps its place while that loads, and is left out without data. */
export function AnswerSection<Data>({ title, answer: { data, hasFailed }, children }: SectionProps<Data>) {
  if (data === null || (data === undefined && hasFailed)) return null;
  return (
    <View>
      <FontedText role="heading" text={title} style={styles.title} />
      {data === undefined ? <RowsPlaceholder /> : children(data)}
    </View>
  );
}

type BlockProps = { answers: Answer<unknown>[]; placeholder?: ReactNode; children: ReactNode };

/** A part that several sources tell together: it waits for all of them, and is left out when one has failed. */
export function AnswerBlock({ answers, placeholder, children }: BlockProps) {
  const missing = answers.filter(({ data }) => data === undefined);
  if (missing.some(({ hasFailed }) => hasFailed)) return null;
  return missing.length ? (placeholder ?? <RowsPlaceholder />) : children;
}

/** Ends a page of such parts: offers to load again what has failed, and says when there is nothing at all. */
export function AnswersState({ answers }: { answers: Answer<unknown>[] }) {
  const failed = answers.filter(({ data, hasFailed }) => hasFailed && data === undefined);
  if (failed.length) return <ListState hasFailed onRetry={() => failed.forEach(({ reload }) => void reload())} />;
  return answers.every(({ data }) => data === null) ? <ListState /> : null;
}

const styles = StyleSheet.create({
  title: { ...fontStyles.h3, marginBottom: 4 },
  page: { paddingHorizontal: 16 },
  lines: { gap: 20, paddingVertical: 16 },
});
