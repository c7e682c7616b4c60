/*
 * Lists a user's past consultations and opens the prescription of one on demand. `useLoad` fetches
 * the list for the current `uuid` and supplies the data, the failure flag and the retry. A
 * prescription is not fetched with the list: pressing a row's link hands `useDocument` a function
 * that requests it and reshapes the answer.
 */
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { useDocument } from '@/features/shared/Documents/useDocument';
import {
  getPrescriptionHistoryById,
  getPrescriptionList,
  type PrescriptionHistoryEntry,
} from '@/services/requests/doctorConsultation';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { goBack } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';
import { Avatar } from '@/ui/photos/Avatar/Avatar';
import { FontedText } from '@/ui/text/FontedText';

type Id = string | number;

/**
 * An answer without a body is thrown as an error, so the screen can show the failed state with a
 * retry and not claim that there are no consultations.
 */
async function consultationsOf(uuid: string) {
  const { data } = await getPrescriptionList(uuid);
  if (data === undefined) throw new Error('no answer');
  return data.data;
}

/** Adapts the response for `useDocument`. If there is no prescription, `data` holds the reason instead. */
async function prescriptionOf(id: Id) {
  // The `data` field of the response has two meanings, and `success` tells them apart. For
  // example, `{ success: false, data: 'Not ready' }` becomes `{ data: { status: false, message:
  // 'Not ready' } }`, so the reason is not taken for a document.
  const { success, data } = (await getPrescriptionHistoryById(id)).data;
  return { data: success ? { status: true, data } : { status: false, message: data } };
}

/** Past consultations, and their prescriptions as documents. */
export default function PrescriptionHistory() {
  const uuid = useAuth().profile?.uuid;
  const { bottom } = useInsets();
  // The id becomes part of the document's name: appointment 42 gives `Doctor_Prescription-42`.
  const openDocument = useDocument();
  // The cast is only valid as long as `useLoad` does not run the loader while its key, `uuid`, is
  // undefined. Keep that in mind when changing either argument.
  const { data, hasFailed, reload } = useLoad(uuid, () => consultationsOf(uuid as string));
  // The empty state is null until there is data or a failure. Without that check, "No Data Found"
  // would appear while the first request is still running.
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Prescription History" onPressBack={goBack} showCloseButton={false} />
      <FlatList
        {...longList}
        data={data}
        keyExtractor={({ appointmentId }, index) => listKey(appointmentId, index)}
        renderItem={({ item }) => (
          <Consultation
            consultation={item}
            onView={(id) => openDocument(() => prescriptionOf(id), `Doctor_Prescription-${id}`, { isNumbered: false })}
          />
        )}
        ListEmptyComponent={
          data || hasFailed ? <ListState hasFailed={hasFailed} onRetry={reload} title="No Data Found" /> : null
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
      />
      <ToastPopup />
    </View>
  );
}

type RowProps = { consultation: PrescriptionHistoryEntry; onView: (id: Id) => void };

/**
 * The link needs both a prescription and an id. The id is compared with undefined and not tested
 * for truth, so an id of 0 still gets a link, and `onView` never receives undefined.
 */
const Consultation = ({ consultation, onView }: RowProps) => {
  const { appointmentId, doctorName, doctorImageUrl, createdDateTime, isPrescriptionAvailable } = consultation;
  return (
    <View style={styles.row}>
      <Avatar imageURL={doctorImageUrl} icon={Stethoscope} size={48} />
      <View style={styles.texts}>
        <FontedText text={doctorName} style={styles.name} />
        <FontedText text={createdDateTime} color={COLORS.darkgray2} style={styles.time} />
      </View>
      {isPrescriptionAvailable && appointmentId !== undefined && (
        <Pressable
          role="link"
          aria-label={`View: ${doctorName}, ${createdDateTime}`}
          onPress={() => onView(appointmentId)}
          style={styles.link}
        >
          <FontedText text="View" color={COLORS.blue2} style={styles.name} />
        </Pressable>
      )}
    </View>
  );
};

/**
 * `flexGrow` lets the content fill the screen when the list is short or empty. The link's minimum
 * of 44 by 44 keeps the touch area large enough although the text in it is small.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { flexGrow: 1, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: COLORS.gray,
  },
  texts: { flex: 1, gap: 2 },
  name: textStyles.largeBold,
  time: textStyles.regular,
  link: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
