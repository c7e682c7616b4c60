import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UploadedFile } from '@/features/engagement/Support/UploadedFile';
import type { PickedImage } from '@/platform/formFileTypes';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FieldMessages } from '@/ui/fields/Input/FieldMessages';
import { ImageAndDocumentPicker } from '@/ui/photos/ImageAndDocumentPicker';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { documentFile, isTaken, type Kind, kinds, photoFile } from '../attachments';

type Props = {
  /** The accessibility label, instead of `text`, for screens with several upload buttons. */
  label?: string;
  text?: string;
  kind?: Kind;
  files: PickedImage[];
  onChange: (files: PickedImage[]) => void;
  errorMessage?: string;
};

/** A button to pick photos and files, with the picked ones below it. */
export function UploadField({ label, text = 'Upload', kind = 'documents', files, onChange, errorMessage }: Props) {
  const { translate } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const close = () => setIsPicking(false);

  function add(picked: PickedImage[]) {
    close();
    const taken = picked.filter((file) => isTaken(kind, file));
    setIsRefused(taken.length < picked.length);
    if (taken.length) onChange([...files, ...taken]);
  }
  const access = (key: 'camera_permission' | 'library_permission') => () => (
    <Paragraph>
      {translate('freedoctorconsultation', key)}
      {translate('freedoctorconsultation', 'permission_part_2')}
    </Paragraph>
  );
  return (
    <View>
      <OrvantaButton
        variant="secondary"
        isFullWidth
        text={text}
        aria-label={label && `${text}, ${label}`}
        icon={Upload}
        onPress={() => setIsPicking(true)}
        style={styles.button}
      />
      <FieldMessages errorMessage={isRefused ? kinds[kind].hint : errorMessage} />
      {files.map((file) => (
        <UploadedFile
          key={file.path}
          image={file.path}
          filename={file.name}
          size={file.size}
          onDelete={() => onChange(files.filter((kept) => kept !== file))}
        />
      ))}
      <ImageAndDocumentPicker
        isVisible={isPicking}
        closeModal={close}
        onImageCaptured={(photo) => add([photoFile(photo)])}
        onDocumentSelected={(documents) => add(documents.map(documentFile))}
        showCameraExitModal={false}
        cameraPermissionText={translate('freedoctorconsultation', 'no_access_photo_camera')}
        customGalleryPickerText={translate('freedoctorconsultation', 'no_access_photo_library')}
        customGetCameraErrorAccessText={access('camera_permission')}
        customGetGalleryErrorAccessText={access('library_permission')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { borderRadius: 25 } });
