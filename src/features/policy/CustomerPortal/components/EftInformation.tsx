import { type RefObject, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { Accordian } from '@/ui/cards/Accordian';
import type { PortalListRow } from '../rowTables';
import { AddEftBtn } from './AddEftBtn';
import { CustomEftList } from './CustomEftList';

type Props = {
  /** The scroll view that ends with this section. */
  scrollRef: RefObject<ScrollView | null>;
  data?: PortalListRow[];
};

/** The automatic debit section. It scrolls into view when the user expands it, but not on mount. */
export function EftInformation({ scrollRef, data = [] }: Props) {
  const { translate } = useLocalization();
  const wasPressed = useRef(false);
  const showAll = () => wasPressed.current && scrollRef.current?.scrollToEnd();
  return (
    <Accordian
      show
      title={translate('customerportal', 'overview_eft_info_title')}
      onPress={() => {
        wasPressed.current = true;
      }}
      style={{ paddingHorizontal: 16 }}
    >
      <View onLayout={showAll}>{data.length ? <CustomEftList data={data} /> : <AddEftBtn />}</View>
    </Accordian>
  );
}
