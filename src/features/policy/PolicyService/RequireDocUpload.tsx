import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import type { PickedImage } from '@/platform/formFileTypes';
import { goBack, open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { PageFoot } from '@/ui/pages/PageFoot';
import { FontedText } from '@/ui/text/FontedText';
import { UploadField } from './components/UploadField';
import { UploadTitle } from './components/UploadTitle';
import { HeaderInnerPageV2 } from './HeaderInnerPageV2';
import type { LoanRequestRow } from './sampleRequests';

const slots = {
  front: '1. National ID Front',
  back: '2. National ID Back',
  nameMismatch: '3. Name Mismatch Application',
};
type Slot = keyof typeof slots;
const names = Object.keys(slots) as Slot[];

type Props = StaticScreenProps<{ data?: Partial<LoanRequestRow> } | undefined>;

/** The documents that a pending loan request waits for. */
export default function RequireDocUpload(_props: Props): React.JSX.Element {
  const [files, setFiles] = useState<Record<Slot, PickedImage[]>>({ front: [], back: [], nameMismatch: [] });
  const [isChecked, setIsChecked] = useState(false);

  function next() {
    setIsChecked(true);
    if (names.every((name) => files[name].length)) open('PolicyDocument');
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Identity Document" showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <UploadTitle
          title="Upload the requested documents to complete your submission."
          kind="pictures"
          sample={{ text: ' See sample ', picture: require('./pictures/sampleCard.svg') }}
        />
        {names.map((name) => (
          <View key={name} style={styles.slot}>
            <FontedText text={slots[name]} style={styles.label} />
            <UploadField
              label={slots[name]}
              kind="pictures"
              files={files[name]}
              onChange={(next) => setFiles((known) => ({ ...known, [name]: next }))}
              errorMessage={isChecked && !files[name].length ? 'This field is required' : undefined}
            />
          </View>
        ))}
      </ScrollView>
      <PageFoot above={16}>
        <OrvantaButton isFullWidth text="Next" onPress={next} />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { padding: 16, gap: 20 },
  slot: { gap: 8 },
  label: textStyles.bold,
});
