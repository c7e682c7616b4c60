import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { ListState } from './ListState/ListState';
import { Skeleton } from './Skeleton';

/** The result of `useQuietLoad`; null when the service has no data. */
type Loaded<Data> = { data?: Data | null; hasFailed: boolean; reload: () => Promise<void> };

/** Skeleton lines shown while rows load. */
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

type SectionProps<Data> = { title: string; request: Loaded<Data>; children: (data: Data) => ReactNode };

/** A page section with its own request. It shows a placeholder while loading, and nothing without data. */
export function RequestSection<Data>({ title, request: { data, hasFailed }, children }: SectionProps<Data>) {
  if (data === null || (data === undefined && hasFailed)) return null;
  return (
    <View>
      <FontedText role="heading" text={title} style={styles.title} />
      {data === undefined ? <RowsPlaceholder /> : children(data)}
    </View>
  );
}

type BlockProps = { requests: Loaded<unknown>[]; placeholder?: ReactNode; children: ReactNode };

/** A section that needs several requests: it waits for all of them, and is hidden if one fails. */
export function RequestBlock({ requests, placeholder, children }: BlockProps) {
  const missing = requests.filter(({ data }) => data === undefined);
  if (missing.some(({ hasFailed }) => hasFailed)) return null;
  return missing.length ? (placeholder ?? <RowsPlaceholder />) : children;
}

/** The footer of a page of such sections: a retry for failed requests, or an empty state. */
export function RequestsState({ requests }: { requests: Loaded<unknown>[] }) {
  const failed = requests.filter(({ data, hasFailed }) => hasFailed && data === undefined);
  if (failed.length) return <ListState hasFailed onRetry={() => failed.forEach(({ reload }) => void reload())} />;
  return requests.every(({ data }) => data === null) ? <ListState /> : null;
}

const styles = StyleSheet.create({
  title: { ...fontStyles.h3, marginBottom: 4 },
  page: { paddingHorizontal: 16 },
  lines: { gap: 20, paddingVertical: 16 },
});
