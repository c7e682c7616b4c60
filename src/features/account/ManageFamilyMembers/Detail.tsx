import { standardSchemaResolver } from '@hookform/resolvers/standard-schema';
import { useRef } from 'react';
import { type FieldErrors, useForm } from 'react-hook-form';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { dayFirstToMonthFirst } from '@/base/dates';
import { convertBase64StringToImg } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import type { PickedImage } from '@/platform/formFileTypes';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { COLLAPSE_DISTANCE } from '@/ui/headers/CollapsingHeader/scrollDrivenTypes';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { PageFoot } from '@/ui/pages/PageFoot';
import { PhotoButton } from '@/ui/photos/Avatar/PhotoButton';
import { ImageCropper } from '@/ui/photos/ImageCropper/ImageCropper';
import { FontedText } from '@/ui/text/FontedText';
import { AddFamilyMemberFormSchema } from './AddFamilyMemberFormSchema';
import { EditProfilePicture } from './components/EditProfilePicture';
import { BirthDateEntry, GenderEntry, HeightEntry, RelationshipEntry, TextEntry } from './components/FormFields';
import { type FamilyMemberFormValues, handedOver, type MemberDetail, startValues, typedWeight } from './formValues';

type Props = {
  /** The member to edit; for a new one undefined or only the photo. Its `profilePhoto` is displayed. */
  memberDetail?: MemberDetail;
  /** Called when validation passes. */
  onSaveFamilyMember: (values: FamilyMemberFormValues) => void;
  /** The caller opens a photo sheet. */
  onProfilePhotoPress: () => void;
  /** Called by the form's own photo picker. */
  onProfilePhotoChange: (image: PickedImage) => void;
  /** Shows the form's own photo picker. */
  visible?: boolean;
  closeModal: () => void;
  /** Called by the header's close button. */
  closeHandler: () => void;
  /** The button reads "Save", else "Save & Continue". */
  defaultButtonName?: boolean;
};

/** The form of a family member. The fields are filled once for each member; a new photo leaves them as they are. */
export const Detail = (props: Props) => <MemberForm key={props.memberDetail?.id} {...props} />;

function MemberForm({
  memberDetail: member,
  onSaveFamilyMember,
  onProfilePhotoPress,
  onProfilePhotoChange,
  visible = false,
  closeModal,
  closeHandler,
  defaultButtonName = true,
}: Props) {
  const { translate } = useLocalization();
  const { control, handleSubmit } = useForm<FamilyMemberFormValues>({
    resolver: standardSchemaResolver(AddFamilyMemberFormSchema(translate)),
    defaultValues: startValues(member),
    shouldFocusError: false,
  });
  const page = useRef<ScrollView>(null);

  /** The first fields are scrolled out of view when the user taps the button at the bottom. */
  function showFirstError({ firstName, lastName, dob }: FieldErrors<FamilyMemberFormValues>) {
    Keyboard.dismiss();
    if (firstName || lastName || dob) page.current?.scrollTo({ y: COLLAPSE_DISTANCE });
  }

  return (
    <KeyboardRoom style={styles.page}>
      <HeaderAnimatedTolV2
        title={translate('managefamilymembers', 'updatefamilydetails_Header')}
        headerType="no-stepper"
        scrollRef={page}
        showCloseBtn
        onPressClose={closeHandler}
        childrenContainerStyles={styles.fields}
      >
        <View style={styles.photo}>
          <PhotoButton onPress={onProfilePhotoPress}>
            <EditProfilePicture
              imageURL={member?.profilePhoto && convertBase64StringToImg(member.profilePhoto)}
              fname={member?.firstName}
              lname={member?.lastName}
            />
          </PhotoButton>
        </View>
        <TextEntry
          control={control}
          name="firstName"
          label={translate('managefamilymembers', 'updatefamilydetails_firstname')}
          autoCapitalize="words"
        />
        <TextEntry
          control={control}
          name="lastName"
          label={translate('managefamilymembers', 'updatefamilydetails_lastname')}
          autoCapitalize="words"
        />
        <BirthDateEntry control={control} stored={dayFirstToMonthFirst(member?.dateOfBirth)} />
        <RelationshipEntry control={control} stored={member?.describeRelationship} />
        <GenderEntry control={control} />
        <FontedText
          role="heading"
          text={translate('bmicalculator', 'height_weight_optional')}
          style={[fontStyles.h4, styles.section]}
        />
        <HeightEntry control={control} />
        <TextEntry
          control={control}
          name="weight"
          label={translate('bmicalculator', 'weight_field')}
          keyboardType="number-pad"
          maxLength={3}
          taken={typedWeight}
        />
      </HeaderAnimatedTolV2>
      <PageFoot edge="shadow" above={16}>
        <OrvantaButton
          isFullWidth
          text={translate(
            'managefamilymembers',
            defaultButtonName ? 'updatefamilydetails_save' : 'updatefamilydetails_save&continue',
          )}
          onPress={() =>
            void handleSubmit((values) => onSaveFamilyMember(handedOver(values, member)), showFirstError)()
          }
        />
      </PageFoot>
      <ImageCropper isVisible={visible} closeModal={closeModal} onImageCropped={onProfilePhotoChange} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  fields: { paddingHorizontal: 16, paddingBottom: 24, gap: 16 },
  photo: { marginTop: 24, marginBottom: 8 },
  section: { marginTop: 16 },
});
