import { StyleSheet } from 'react-native';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { NoData } from '@/ui/feedback/NoData/NoData';

/** Always empty: no medicine is stored yet. */
export const MedicineListing = ({ onAdd }: { onAdd: () => void }) => (
  <NoData
    title="No medicine has been added"
    subTitle="Add your medicines to get reminder time to time"
    picture={require('../pictures/NoMedicineIcon.svg')}
  >
    <OrvantaButton text="Add Medicine" onPress={onAdd} style={styles.add} />
  </NoData>
);

const styles = StyleSheet.create({ add: { alignSelf: 'center', marginTop: 24 } });
