import { type StaticScreenProps, useIsFocused, useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { ramadanCreateDzikr } from '@/services/requests/ramadan';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { NoData } from '@/ui/feedback/NoData/NoData';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';
import { BottomSheetAlertWithInputField } from './components/BottomSheetAlertWithInputField';
import { Card } from './components/Card';
import { reloadDzikrCards, useDzikrCards } from './dzikrCards';
import { useSaving } from './useSaving';

/** `isRemoved` announces that a counter was just removed. */
type Props = StaticScreenProps<{ isRemoved?: boolean } | undefined>;

function formatDateTime(time?: string | number) {
  const date = dayjs(time || null);
  return date.isValid() ? date.format('DD MMM YYYY, h:mmA') : '';
}

/** The user's dzikr counters. */
export default function TasbihCounterListView({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  const { bottom } = useInsets();
  const { data: cards, isPending, isFetching, isError, refetch } = useDzikrCards(useIsFocused());
  const [isAdding, setIsAdding] = useState(false);
  const save = useSaving();
  useRemovalNotice(route.params?.isRemoved === true);

  const add = (dzikrName: string) =>
    save(
      () => ramadanCreateDzikr(uuid, { dzikrName }),
      () => {
        setIsAdding(false);
        OrvantaToast.show({ type: 'success', text1: translate('ramadan', 'dzikr_toast_content') });
        void reloadDzikrCards(uuid);
      },
    );
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('ramadan', 'tasbih_counter')}
        showBackButton={false}
        onPressClose={() => returnTo('dashboard')}
      />
      {cards?.length ? (
        <FlatList
          {...longList}
          data={cards}
          keyExtractor={({ id }) => `${id}`}
          renderItem={({ item }) => (
            <Card
              title={item.dzikrName}
              description={formatDateTime(item.updatedDateTime)}
              count={item.dzikrCount}
              onPress={() => open('TasbihCounterMain', { item })}
            />
          )}
          ListFooterComponent={
            <Card flag title={translate('ramadan', 'add_new_dzikr')} onPress={() => setIsAdding(true)} />
          }
          contentContainerStyle={[styles.cards, { paddingBottom: bottom + 16 }]}
        />
      ) : cards ? (
        <NoData
          title={translate('ramadan', 'tasbih_no_data_title')}
          subTitle={translate('ramadan', 'tasbih_no_data_content')}
        >
          <OrvantaButton
            text={translate('ramadan', 'add_dzikir_button')}
            onPress={() => setIsAdding(true)}
            style={styles.add}
          />
        </NoData>
      ) : (
        <ListState isLoading={isPending || isFetching} hasFailed={isError} onRetry={() => void refetch()} />
      )}
      <BottomSheetAlertWithInputField
        isVisible={isAdding}
        mainTitle={translate('ramadan', 'add_dzikir')}
        titleText={translate('ramadan', 'dzikr_name')}
        alphabetOnly
        showSecondaryBtn={false}
        primaryButtonText={translate('ramadan', 'save_button')}
        onSave={(name) => void add(name)}
        onPressClose={() => setIsAdding(false)}
        onPressBackdrop={() => setIsAdding(false)}
      />
      <ToastPopup />
    </View>
  );
}

function useRemovalNotice(isRemoved: boolean) {
  const navigation = useNavigation();
  const { translate } = useLocalization();
  const tell = useEffectEvent(() => {
    OrvantaToast.show({ type: 'success', text1: translate('ramadan', 'remove_dzikr_toast_content') });
    navigation.setParams({ isRemoved: false });
  });
  useEffect(() => {
    if (isRemoved) tell();
  }, [isRemoved]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  cards: { gap: 16, padding: 16 },
  add: { alignSelf: 'center', marginTop: 24 },
});
