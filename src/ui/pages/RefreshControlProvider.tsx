import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { useInsets } from './useInsets';

const Context = createContext({ refreshing: false, setRefreshing: (_on: boolean) => {}, onRefresh: () => {} });

/** Whether the user has just pulled to refresh. The page reloads its data itself. */
export const useRefresh = () => useContext(Context);

/** A scroll view with pull-to-refresh; the spinner hides after two seconds. */
export function RefreshControlProvider({ children }: { children: ReactNode }) {
  const [refreshing, setRefreshing] = useState(false);
  const { top, bottom } = useInsets();
  const onRefresh = () => setRefreshing(true);

  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => setRefreshing(false), 2000);
    return () => clearTimeout(timer);
  }, [refreshing]);

  return (
    <Context value={{ refreshing, setRefreshing, onRefresh }}>
      <ScrollView
        contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        scrollEventThrottle={30}
        onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y <= 0 && !refreshing && onRefresh()}
      >
        {children}
      </ScrollView>
    </Context>
  );
}
