import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import {
  type DzikrCard,
  ramadanDeleteDzikr,
  ramadanUpdateDzikrCount,
  ramadanUpdateDzikrName,
} from '@/services/requests/ramadan';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotRemoved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { FontedText } from '@/ui/text/FontedText';
import { BottomSheetAlertWithInputField } from './components/BottomSheetAlertWithInputField';
import { BottomSheetAlertWithListView } from './components/BottomSheetAlertWithListView';
import { CountingArea } from './components/CountingArea';
import { removeDzikrCard, updateDzikrCard } from './dzikrCards';
import { useSaving } from './useSaving';

type Props = StaticScreenProps<{ item?: DzikrCard } | undefined>;

const within = (count: number) => Math.min(99_999, Math.max(0, count));
const leave = () => returnTo('dashboard');

/** Counts one dzikr. An unsaved count is lost when the screen closes. */
export default function TasbihCounterMain({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const item = route.params?.item;
  if (item) return <Counter key={item.id} card={item} />;
  return (
    <HeaderAnimatedTolV2
      headerType="small"
      title={translate('ramadan', 'tasbih_counter')}
      showCloseBtn
      onPressClose={leave}
    >
      <ListState />
    </HeaderAnimatedTolV2>
  );
}

type SheetName = 'menu' | 'reset' | 'name' | 'count' | 'remove' | 'quit';

function Counter({ card }: { card: DzikrCard }) {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  const [count, setCount] = useState(within(Math.trunc(card.dzikrCount ?? 0)));
  const [name, setName] = useState(card.dzikrName);
  const [sheet, setSheet] = useState<SheetName>();
  const save = useSaving();
  const tellNotRemoved = useNotRemoved();
  const hide = () => setSheet(undefined);
  const backToMenu = () => setSheet('menu');
  const tell = (text1: string) => OrvantaToast.show({ type: 'success', text1 });

  /** Typed digits go to the server as they are. */
  function saveCount(dzikrCount: number | string) {
    const sent = Number(dzikrCount);
    return save(
      () => ramadanUpdateDzikrCount(uuid, { id: card.id, dzikrCount }),
      () => {
        setCount(sent);
        updateDzikrCard(uuid, card.id, { dzikrCount: sent });
        hide();
        tell(translate('ramadan', 'dzkir_count_saved_toast_message'));
      },
    );
  }
  const saveName = (dzikrName: string) =>
    save(
      () => ramadanUpdateDzikrName(uuid, { id: card.id, dzikrName }),
      () => {
        setName(dzikrName);
        updateDzikrCard(uuid, card.id, { dzikrName });
        hide();
        tell(translate('ramadan', 'update_dzkir_toast_content'));
      },
    );
  const remove = () =>
    save(
      () => ramadanDeleteDzikr(uuid, card.id),
      (isStillOpen) => {
        removeDzikrCard(uuid, card.id);
        hide();
        if (isStillOpen) open('TasbihCounterListView', { isRemoved: true });
      },
      tellNotRemoved,
    );
  function reset() {
    setCount(0);
    hide();
    tell(translate('ramadan', 'dzkir_count_reset_toast_message'));
  }

  const entry = { showSecondaryBtn: false, primaryButtonText: translate('ramadan', 'save_button') };
  return (
    <>
      <HeaderAnimatedTolV2
        headerType="small"
        title={translate('ramadan', 'tasbih_counter')}
        showCloseBtn
        onPressClose={() => setSheet('quit')}
      >
        <View style={styles.name}>
          <FontedText text={translate('ramadan', 'dzikr_name')} color={COLORS.darkgray2} style={styles.label} />
          <FontedText role="heading" text={name} numberOfLines={2} style={styles.title} />
        </View>
        <CountingArea
          count={count}
          onStep={(step) => setCount((before) => within(before + step))}
          onType={() => setSheet('count')}
          onSave={() => void saveCount(count)}
          onMenu={backToMenu}
        />
      </HeaderAnimatedTolV2>

      <BottomSheetAlertWithListView
        isVisible={sheet === 'menu'}
        onPressClose={hide}
        onResetClicked={() => setSheet('reset')}
        onEditDzNameClicked={() => setSheet('name')}
        onRemoveClicked={() => setSheet('remove')}
      />
      <Question
        isVisible={sheet === 'reset'}
        about="reset_dzikr_quit_modal"
        button="proceed_button"
        onYes={reset}
        onNo={backToMenu}
      />
      <Question
        isVisible={sheet === 'remove'}
        about="remove_dzikr_quit_modal"
        button="remove_button"
        onYes={() => void remove()}
        onNo={backToMenu}
      />
      <Question
        isVisible={sheet === 'quit'}
        about="tasbih_quit_modal"
        button="proceed_button"
        onYes={leave}
        onNo={hide}
      />
      <BottomSheetAlertWithInputField
        {...entry}
        isVisible={sheet === 'name'}
        mainTitle={translate('ramadan', 'edit_dzikr_name')}
        titleText={translate('ramadan', 'dzikr_name')}
        defaultValue={name}
        alphabetOnly
        onSave={(text) => void saveName(text)}
        onPressClose={backToMenu}
        onPressBackdrop={backToMenu}
      />
      <BottomSheetAlertWithInputField
        {...entry}
        isVisible={sheet === 'count'}
        mainTitle={translate('ramadan', 'edit_dzikr_count')}
        titleText={translate('ramadan', 'dzikr_count')}
        defaultValue={count}
        integerOnly
        keyboardType="number-pad"
        onSave={(text) => void saveCount(text)}
        onPressClose={backToMenu}
        onPressBackdrop={backToMenu}
      />
      <ToastPopup />
    </>
  );
}

type QuestionProps = {
  isVisible: boolean;
  about: 'reset_dzikr_quit_modal' | 'remove_dzikr_quit_modal' | 'tasbih_quit_modal';
  button: 'proceed_button' | 'remove_button';
  onYes: () => void;
  onNo: () => void;
};

function Question({ isVisible, about, button, onYes, onNo }: QuestionProps) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={translate('ramadan', `${about}_title`)}
      descriptionText={translate('ramadan', `${about}_content`)}
      showSecondaryBtn={false}
      primaryButtonText={translate('ramadan', button)}
      onPressPrimaryButton={onYes}
      onPressClose={onNo}
      onPressBackdrop={onNo}
    />
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  name: { alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  label: textStyles.caption,
  title: { fontFamily: NotoSans.Bold, fontSize: 19, lineHeight: 26, textAlign: 'center' },
});
