import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { useInsets } from './useInsets';

const Context = createContext({ refreshing: false, setRefreshing: (_on: boolean) => {}, onRefresh: () => {} });

/** Whether the page has just been pulled down. What it shows is reloaded by the page itself. */
export const useRefresh = () => useContext(Context);

/** A scrolling page that can be pulled down; the sign of it goes away after two seconds. */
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
