import { type RefObject, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { Accordian } from '@/ui/cards/Accordian';
import type { PortalListRow } from '../rowTables';
import { AddEftBtn } from './AddEftBtn';
import { CustomEftList } from './CustomEftList';

type Props = {
  /** Holds the page, whose last section this is. */
  scrollRef: RefObject<ScrollView | null>;
  data?: PortalListRow[];
};

/** The automatic debit. What the user opens comes into view as a whole; the page itself begins at its top. */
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
