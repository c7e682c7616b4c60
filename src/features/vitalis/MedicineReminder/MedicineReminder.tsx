import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { open, returnTo } from '../../../state/navigation';
import { useBackKey } from '../../../state/useBackKey';
import { HeaderInnerPage } from '../../../ui/HeaderInnerPage/HeaderInnerPage';
import { NoData } from '../../../ui/NoData/NoData';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';

const leave = () => returnTo('dashboard');

/** The list of medicines, which nothing fills yet. */
export default function MedicineReminder() {
  useBackKey(leave);
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Medicine Reminder" showCloseButton={false} onPressBack={leave} />
      <NoData
        title="No medicine has been added"
        subTitle="Add your medicines to get reminder time to time"
        picture={require('./pictures/NoMedicineIcon.svg')}
      >
        <OrvantaButton text="Add Medicine" onPress={() => open('addMedicineReminder')} style={styles.add} />
      </NoData>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  add: { alignSelf: 'center', marginTop: 24 },
});
