import Camera from 'lucide-react-native/icons/camera';
import UserRound from 'lucide-react-native/icons/user-round';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { fontStyles } from '../../../../base/theme';
import { useAuth } from '../../../../state/AuthProvider';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { useGivenName } from '../../../../state/useGivenName';
import { Avatar } from '../../../../ui/Avatar/Avatar';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { ConfirmationModalProfilePhotoUpload } from '../../../../ui/ImageCropper/ConfirmationModalProfilePhotoUpload';
import { type ProfileFieldValues, shownName } from '../profileFields';
import { EditButton } from './RowComponent';

type Props = {
  values: ProfileFieldValues;
  /** Chooses a photo. */
  onProfilePhotoPress: () => void;
  onRemovePhoto: () => void;
  onEditName: () => void;
};

export function PhotoAndName({ values, onProfilePhotoPress, onRemovePhoto, onEditName }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const givenName = useGivenName();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const { firstName, lastName, profileImagePath } = values;
  return (
    <View style={styles.head}>
      <Pressable
        role="button"
        aria-label={translate('profile', 'profile photo')}
        onPress={profileImagePath ? () => setIsAsking(true) : onProfilePhotoPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Avatar
          size={88}
          icon={UserRound}
          imageURL={profileImagePath}
          fname={firstName || givenName}
          lname={lastName}
        />
        <View style={styles.camera}>
          <Camera size={16} color={COLORS.white} />
        </View>
      </Pressable>
      <View style={styles.nameLine}>
        <FontedText
          role="heading"
          text={shownName(values, givenName, profile?.policyHolderFlag === 'NON_POLICY')}
          numberOfLines={2}
          style={[styles.name, !givenName && styles.besidePencil]}
        />
        {!givenName && <EditButton title={translate('profile', 'name')} onPress={onEditName} />}
      </View>
      <ConfirmationModalProfilePhotoUpload
        isVisible={isAsking}
        onPressClose={close}
        onPressBackdrop={close}
        onPressRemove={() => {
          close();
          onRemovePhoto();
        }}
        onPressChange={() => {
          close();
          onProfilePhotoPress();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingTop: 24, paddingBottom: 8, paddingHorizontal: 16 },
  pressed: { opacity: 0.7 },
  camera: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLORS.white,
    borderRadius: 16,
    backgroundColor: COLORS.blue2,
  },
  nameLine: { minHeight: 44, marginTop: 8, flexDirection: 'row', alignItems: 'center' },
  name: { ...fontStyles.h3, flexShrink: 1, textAlign: 'center' },
  // Keeps the name in the middle.
  besidePencil: { marginLeft: 44 },
});
