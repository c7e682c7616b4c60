/*
 * Shows the profile's photo and name with the ways to edit them. A press on the photo starts the
 * choice of a picture at once if there is none, and otherwise first asks whether to change or
 * remove it. The given name from useGivenName decides whether the name can be edited: only without
 * one does the pencil appear.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { useAuth } from '@/state/AuthProvider';
import { useGivenName } from '@/state/hooks/useGivenName';
import { useLocalization } from '@/state/LocalizationProvider';
import { Avatar } from '@/ui/photos/Avatar/Avatar';
import { PhotoButton } from '@/ui/photos/Avatar/PhotoButton';
import { ConfirmationModalProfilePhotoUpload } from '@/ui/photos/ImageCropper/ConfirmationModalProfilePhotoUpload';
import { FontedText } from '@/ui/text/FontedText';
import { type ProfileFieldValues, shownName } from '../profileFields';
import { EditButton } from './RowComponent';

type Props = {
  /**
   * firstName takes precedence for the avatar, with the given name in its place when it is empty;
   * shownName picks the heading's text by its own rules.
   */
  values: ProfileFieldValues;
  /** Chooses a photo. */
  onProfilePhotoPress: () => void;
  /**
   * Reached only through the confirmation sheet, which opens only when a photo exists.
   */
  onRemovePhoto: () => void;
  /**
   * Called by the pencil, so never while there is a given name.
   */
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
      <PhotoButton onPress={profileImagePath ? () => setIsAsking(true) : onProfilePhotoPress}>
        <Avatar
          size={88}
          icon={UserRound}
          imageURL={profileImagePath}
          fname={firstName || givenName}
          lname={lastName}
        />
      </PhotoButton>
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
          // Once the photo is gone there is nothing left to ask about, so the sheet must not stay
          // open.
          close();
          onRemovePhoto();
        }}
        onPressChange={() => {
          // The sheet closes before the choice of a photo starts, so that it does not remain open
          // behind it.
          close();
          onProfilePhotoPress();
        }}
      />
    </View>
  );
}

/**
 * The 44 in nameLine and besidePencil is the size of EditButton: the line is equally high without
 * the pencil, and the left margin balances the pencil's width on the right.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingTop: 24, paddingBottom: 8, paddingHorizontal: 16 },
  nameLine: { minHeight: 44, marginTop: 8, flexDirection: 'row', alignItems: 'center' },
  name: { ...fontStyles.h3, flexShrink: 1, textAlign: 'center' },
  // Keeps the name in the middle.
  besidePencil: { marginLeft: 44 },
});
