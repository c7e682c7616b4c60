/*
 * Shows a photo, a shortened name and a link button in one row. Choosing another person is left to
 * the caller through `onSwitch`.
 */
import { StyleSheet, View } from 'react-native';
import { convertBase64StringToImg } from '@/base/images';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ProfilePic } from '@/ui/photos/ProfilePic';
import { FontedText } from '@/ui/text/FontedText';
import type { TrackedPerson } from '../person';

const MOST_LETTERS = 16;

/**
 * Cuts the joined name, not its parts: 16 characters stay as they are, while 17 become the first
 * 16 plus three dots.
 */
function shownName({ firstName, lastName }: TrackedPerson) {
  // Dropping empty parts first keeps a missing first or last name from leaving a stray space.
  const name = [firstName, lastName].filter(Boolean).join(' ');
  return name.length > MOST_LETTERS ? `${name.slice(0, MOST_LETTERS)}...` : name;
}

/** The person whose readings are shown, with a button to switch. */
export function PersonRow({ person, onSwitch }: { person: TrackedPerson; onSwitch: () => void }) {
  // The picture gets the full names, not the shortened one. A missing photo is passed on as it is,
  // without conversion.
  const { profilePhoto, firstName, lastName } = person;
  return (
    <View style={styles.row}>
      <ProfilePic
        imageURL={profilePhoto && convertBase64StringToImg(profilePhoto)}
        fname={firstName}
        lname={lastName}
      />
      <FontedText role="heading" text={shownName(person)} style={styles.name} />
      <OrvantaButton
        variant="link"
        size="medium"
        text={useLocalization().translate('bloodsugarlevel', 'label_switch_profile')}
        onPress={onSwitch}
        style={styles.switch}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // With large text the button moves below the name.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  name: { ...fontStyles.h3, flexGrow: 1, flexShrink: 1, flexBasis: 110 },
  switch: { minWidth: 44, paddingHorizontal: 0, marginLeft: 'auto', alignSelf: 'center' },
});
