/*
 * Fetches the branch offices and lists them, each with its address and contact details. One load
 * result drives the whole list: the offices become rows, their number goes into the header, and
 * the empty state covers loading, failure and retry. The address and post box of a row come from
 * the same helper, since both are derived from the office's address lines.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { FlatList, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { ContactDetails } from '@/features/engagement/AboutOrvanta/ContactDetails';
import { getOffices, type Office } from '@/services/requests/support';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { goBack } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { longList } from '@/ui/pages/longList';
import { FontedText } from '@/ui/text/FontedText';
import { officeAddress } from './addressLines';

/** The branches of the second market. */
export default function OfficeAddress(): React.JSX.Element {
  // `offices` is undefined until a load succeeds, and that tells "not loaded yet" from "loaded,
  // but empty".
  const { data: offices, hasFailed, reload } = useQuietLoad('once', getOffices);
  // An empty array is truthy, so the header then reads "Result (0)" and the list state gets
  // neither the loading nor the failed flag. `flexGrow` lets the content fill the screen when
  // there are few rows or none.
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Find Us" showCloseButton={false} onPressBack={goBack} />
      <FlatList
        {...longList}
        data={offices}
        ListFooterComponent={BottomInset}
        renderItem={({ item }) => <Branch office={item} />}
        ListHeaderComponent={offices && <FontedText text={`Result (${offices.length})`} style={styles.count} />}
        ListEmptyComponent={
          <ListState isLoading={!offices && !hasFailed} hasFailed={hasFailed} onRetry={() => void reload()} />
        }
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

function Branch({ office }: { office: Office }) {
  // A second address line such as "PO Box: 4512" becomes the post box "4512" and is left out of
  // the address.
  const { address, postBox } = officeAddress(office);
  return (
    <View style={styles.branch}>
      <FontedText role="heading" text={office.name} style={fontStyles.h3} />
      <View style={styles.address}>
        <MapPin size={20} color={COLORS.blue2} />
        <FontedText text={address} style={styles.text} />
      </View>
      <ContactDetails title="Phone No." tel={office.contactNumber} />
      <ContactDetails title="Toll Free No." tel={office.tollFree} />
      <ContactDetails title="POB No." text={postBox} />
      <ContactDetails title="Fax No." text={office.fax} />
    </View>
  );
}

/**
 * Shared by the result count and the branches, so their dividing lines stay alike.
 */
const rule = { borderBottomWidth: 1, borderBottomColor: COLORS.gray };
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 50 },
  count: { ...rule, paddingVertical: 16, ...textStyles.bold },
  branch: { ...rule, paddingVertical: 16 },
  address: { flexDirection: 'row', gap: 8, marginVertical: 8 },
  text: { flex: 1, ...textStyles.large },
});
