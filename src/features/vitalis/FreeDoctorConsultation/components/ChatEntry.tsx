/*
 * Turns one chat message into a row. The sender decides the side: the patient's entries stand on
 * the right, those of the doctor and the bot on the left. Sender and type together decide the
 * look: an info card, a file name, a prescription with a download button, or a plain bubble for
 * the rest. Nothing is stored here; a press on download hands the message back through onDownload.
 */
import dayjs from 'dayjs';
import ClipboardPlus from 'lucide-react-native/icons/clipboard-plus';
import Download from 'lucide-react-native/icons/download';
import FileText from 'lucide-react-native/icons/file-text';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, toastSuccessColor } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Avatar } from '@/ui/photos/Avatar/Avatar';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { type ChatMessage, isAttachment, isPatient } from '../chat';

type Message = { message: ChatMessage };
type Props = Message & {
  /** The previous message; consecutive messages from one sender show the name only once. */
  older?: ChatMessage;
  /**
   * Printed on the prescription as the patient's name.
   */
  patient: string;
  /**
   * Called only for files from the doctor, whose text is the URL to load.
   */
  onDownload: (message: ChatMessage) => void;
};

const photo = { en: 'Photo', bd: 'ছবি' };

/**
 * The type is tested before the sender, because only files look different on the two sides. The
 * patient's own file gets no download button: its text is a file name, not a URL.
 */
export function ChatEntry({ message, older, patient, onDownload }: Props) {
  const isMine = isPatient(message);
  // After "Bot", "Bot" and a doctor's message, the name stands above the first and the third. The
  // patient's messages have an empty name or none, so a doctor who writes after the patient is
  // named again.
  const { name } = message.user;
  return (
    <View style={[styles.entry, isMine && styles.mine]}>
      {!isMine && name !== older?.user.name && (
        <FontedText text={name} color={COLORS.darkgray2} style={styles.sender} />
      )}
      {message.type === 'DOCTOR_INFO' ? (
        <DoctorCard message={message} />
      ) : !isAttachment(message) ? (
        <Bubble message={message} />
      ) : isMine ? (
        <View style={[styles.bubble, styles.patient, styles.row]}>
          <FileText size={32} color={COLORS.blue2} />
          <FontedText text={message.text} style={[styles.text, styles.shrinking]} />
        </View>
      ) : (
        <Prescription message={message} patient={patient} onDownload={() => onDownload(message)} />
      )}
    </View>
  );
}

function Bubble({ message }: Message) {
  const photoLabel = useOwnTexts(photo);
  const { text, image } = message;
  // The double negation keeps a bare empty string from becoming a child of the View, since React
  // Native allows strings only inside Text. A received photo has no text and so shows the picture
  // alone.
  return (
    <View style={[styles.bubble, isPatient(message) ? styles.patient : styles.doctor]}>
      {!!image && <Picture source={image} contentFit="cover" label={photoLabel} style={styles.photo} />}
      {!!text && <FontedText text={text} style={styles.text} />}
    </View>
  );
}

/**
 * Shows the details that were copied from the booking into the message. The number's line is
 * dropped when there is none. Label and number are joined without a separator, so a space between
 * them has to come from the translation.
 */
function DoctorCard({ message: { doctorName, doctorImageUrl, doctorBmdcNo } }: Message) {
  const { translate } = useLocalization();
  return (
    <View style={styles.card}>
      <View style={styles.face}>
        <Avatar imageURL={doctorImageUrl} icon={Stethoscope} size={80} />
        <View style={styles.online} />
      </View>
      <FontedText text={doctorName} style={styles.name} />
      {!!doctorBmdcNo && (
        <FontedText
          text={`${translate('freedoctorconsultation', 'doctor_info_1')}${doctorBmdcNo}`}
          style={styles.text}
        />
      )}
      <FontedText
        text={translate('freedoctorconsultation', 'doctor_info_2')}
        color={COLORS.darkgray2}
        style={styles.text}
      />
    </View>
  );
}

/**
 * Stands for each attachment from the doctor's side, whatever its file type; the URL in text is
 * not displayed.
 */
function Prescription({ message, patient, onDownload }: Message & { patient: string; onDownload: () => void }) {
  const { translate } = useLocalization();
  // The format gives dates such as 05 March 2024. dayjs reads undefined as the current time, so a
  // message without createdAt would show today's date; receive() in the chat sets a time on the
  // attachments it adds. The label is also the React key of its line.
  const lines = [
    ['Patient: ', patient],
    ['Date: ', dayjs(message.createdAt).format('DD MMMM YYYY')],
  ];
  return (
    <View style={styles.prescription}>
      <View style={[styles.row, styles.head]}>
        <ClipboardPlus size={24} color={COLORS.blue2} />
        <FontedText text="Prescription" style={styles.name} />
      </View>
      <View style={styles.body}>
        {lines.map(([label, value]) => (
          <Paragraph key={label}>
            <FontedText text={label} style={styles.text} />
            <FontedText text={value} style={[styles.text, styles.bold]} />
          </Paragraph>
        ))}
        <OrvantaButton
          variant="secondary"
          size="medium"
          isFullWidth
          icon={Download}
          text={translate('freedoctorconsultation', 'download_button')}
          onPress={onDownload}
          style={styles.download}
        />
      </View>
    </View>
  );
}

/**
 * bubble holds the shared shape, while doctor and patient follow it in the style array and reduce
 * one corner from 16 to 4: top left for the doctor, bottom right for the patient. The card centres
 * its children, so face shrinks to the avatar's size and the online dot, placed 4 from its edges,
 * sits on the photo. overflow: 'hidden' clips the grey head of the prescription to the rounded
 * border.
 */
const styles = StyleSheet.create({
  entry: { alignItems: 'flex-start', paddingVertical: 5 },
  mine: { alignItems: 'flex-end' },
  sender: { marginBottom: 4, fontFamily: fontFamily.NotoSans.SemiBold, fontSize: 13, lineHeight: 18 },
  bubble: { maxWidth: '85%', paddingVertical: 10, paddingHorizontal: 14, borderRadius: 16 },
  doctor: { borderWidth: 1, borderColor: COLORS.gray, borderTopLeftRadius: 4, backgroundColor: COLORS.white },
  patient: { borderBottomRightRadius: 4, backgroundColor: toastSuccessColor },
  text: textStyles.large,
  shrinking: { flexShrink: 1 },
  bold: { fontFamily: fontFamily.NotoSans.Bold },
  photo: { width: 190, height: 187, marginVertical: 2, borderRadius: 10 },
  card: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: 12 },
  face: { marginBottom: 8 },
  online: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: COLORS.white,
    backgroundColor: COLORS.green2,
  },
  name: textStyles.largeBold,
  prescription: {
    width: '85%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.gray,
    backgroundColor: COLORS.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  head: { padding: 14, backgroundColor: COLORS.lightgray },
  body: { padding: 14 },
  download: { marginTop: 12 },
});
