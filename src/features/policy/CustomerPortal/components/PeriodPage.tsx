/*
 * Lays out a header with a radio list of periods, any extra content, and a bottom bar with the
 * download button. The page keeps no state: the caller owns the chosen position, is told of a new
 * choice through `onSelect`, and has to pass it back as `selected`. The toast is rendered last,
 * beside the header and the bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { BottomBar } from '@/ui/pages/BottomBar';
import { SaveTree } from './SaveTree';

type Props = {
  /**
   * Also the accessible name of the radio group.
   */
  title: string;
  onPressBack: () => void;
  /**
   * An empty list leaves out the whole group, so that `children` can take its place. Equal texts
   * are allowed, because the keys and values use the position.
   */
  periods: string[];
  /** The position of the chosen period. */
  selected?: number;
  /**
   * Receives the position in `periods`, not the text, so reordering the list changes what
   * `selected` points to.
   */
  onSelect?: (index: number) => void;
  downloadText: string;
  /**
   * Gets no argument; the caller works out the document from its own selected position.
   */
  onPressDownload: () => void;
  /** There is nothing to download. */
  isDisabled?: boolean;
  /** Shows the banner about saving paper. */
  savesPaper?: boolean;
  /** Rendered below the periods, or instead of them. */
  children?: ReactNode;
};

/** Periods to choose from, and the download of a document for the chosen one. */
export const PeriodPage = ({
  title,
  onPressBack,
  periods,
  selected = 0,
  onSelect,
  downloadText,
  onPressDownload,
  isDisabled,
  savesPaper = false,
  children,
}: Props) => (
  <View style={styles.page}>
    <HeaderAnimatedTolV2
      title={title}
      headerType="no-stepper"
      showBackBtn
      onPressBack={onPressBack}
      childrenContainerStyles={styles.ground}
    >
      {periods.length > 0 && (
        <RadioGroup direction="column" aria-label={title} value={selected} onValueChange={onSelect}>
          {periods.map((period, index) => (
            <Radio key={`${period} ${index}`} value={index} label={period} customContainerStyle={styles.period} />
          ))}
        </RadioGroup>
      )}
      {children}
    </HeaderAnimatedTolV2>
    <BottomBar text={downloadText} onPress={onPressDownload} isDisabled={isDisabled}>
      {savesPaper && <SaveTree />}
    </BottomBar>
    <ToastPopup />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { backgroundColor: COLORS.whitegray },
  period: { padding: 16, borderBottomWidth: 1, borderBottomColor: COLORS.gray, backgroundColor: COLORS.white },
});
