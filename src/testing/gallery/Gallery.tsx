import type { StaticScreenProps } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { lazy } from '@/base/lazy';
import { COLORS } from '@/base/theme/palette';
import { openByName } from '@/state/navigation';
import { BottomInset } from '@/ui/pages/BottomInset';
import { FontedText } from '@/ui/text/FontedText';

/** One page for each family of widgets, in every state. */
const pages: Record<string, ComponentType> = {
  cards: lazy(() => import('./cards')),
  carousels: lazy(() => import('./carousels')),
  photos: lazy(() => import('./photos')),
  legal: lazy(() => import('./legal')),
  loaders: lazy(() => import('./loaders')),
  fields: lazy(() => import('./fields')),
  codes: lazy(() => import('./codes')),
  choices: lazy(() => import('./choices')),
  lists: lazy(() => import('./lists')),
  dates: lazy(() => import('./dates')),
  words: lazy(() => import('./words')),
  buttons: lazy(() => import('./buttons')),
  sheets: lazy(() => import('./sheets')),
  notices: lazy(() => import('./notices')),
  webPages: lazy(() => import('./webPages')),
  tabs: lazy(() => import('./tabs')),
  headers: lazy(() => import('./headers')),
  results: lazy(() => import('./results')),
  emptyStates: lazy(() => import('./emptyStates')),
  recovery: lazy(() => import('./recovery')),
  secondMarket: lazy(() => import('./secondMarket')),
  surveys: lazy(() => import('./surveys')),
  splashes: lazy(() => import('./splashes')),
  collapsing: lazy(() => import('./collapsing')),
  memberships: lazy(() => import('./memberships')),
};

type Props = StaticScreenProps<{ page?: string } | undefined>;

/** The UI kit and the second edition, in builds with `DEVELOPER_PAGES`: `phone.open('Gallery', { page: 'loaders' })` */
export default function Gallery({ route }: Props) {
  const Page = pages[route.params?.page ?? ''];
  if (Page) return <Page />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <StatusBar barStyle="dark-content" />
      {Object.keys(pages).map((page) => (
        <FontedText key={page} text={page} color={COLORS.blue2} onTextPress={() => openByName('Gallery', { page })} />
      ))}
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: 24, gap: 16 } });
