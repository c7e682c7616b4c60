/*
 * Collects a message with optional documents and sends it to support. The form library holds the
 * typed fields and checks them against the schema, while the documents live in separate state with
 * their own limits. The rule that a message needs a comment or a document spans both, so it is
 * checked by hand, once to show the warning and once to stop the sending. A successful send opens
 * the success screen, and a failed one leaves the form as it is and offers a retry.
 */
import { standardSchemaResolver } from '@hookform/resolvers/standard-schema';
import Upload from 'lucide-react-native/icons/upload';
import { type ReactElement, useState } from 'react';
import { Controller, type RefCallBack, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { TermsAndCondition } from '@/features/engagement/Legal/TermsAndCondition';
import { promptCall } from '@/platform/callHotline';
import { type PickedDocument, pickDocuments } from '@/platform/documentPicker';
import { writeToSupport } from '@/services/requests/support';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { goBack, openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { InputDropdownModal } from '@/ui/choices/InputDropdownModal/InputDropdownModal';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { Input } from '@/ui/fields/Input/Input';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { DialogBox } from '@/ui/sheets/DialogBox';
import { Modal } from '@/ui/sheets/Modal';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { FontedText } from '@/ui/text/FontedText';
import { fits, type Message, MOST_DOCUMENTS, messageSchema } from './messageRules';
import { UploadedFile } from './UploadedFile';

/**
 * The value is what gets sent as the category, so rewording a reason also changes the data sent.
 */
const reasons = ['Feedback', 'Query', 'Complaint'].map((reason) => ({ label: reason, value: reason }));
const TYPES = ['image/png', 'image/jpeg', 'application/pdf'];

/** The older login's user record has more fields than the e-mail address. */
type Sender = { name?: string; mobileNumber?: string; email?: string | null };

/**
 * What a drawing function gets for its field. `Name` ties the value and its setter to the field's
 * own type, so the consent is a boolean and the comment a string.
 */
type Entry<Name extends keyof Message> = {
  /** Lets the form focus the first invalid field. */
  ref: RefCallBack;
  value: Message[Name];
  onChange: (value: Message[Name]) => void;
  isError: boolean;
  errorMessage?: string;
};

/** A message to the support of the second market. */
export default function WriteToUs(): React.JSX.Element {
  // The cast isn't checked at run time. Every field is therefore optional and falls back to an
  // empty string below.
  const sender = (useAuth().profile ?? {}) as Sender;
  // The defaults are taken on the first render, so a profile that changes later doesn't overwrite
  // what the user has typed.
  const { control, getValues, handleSubmit } = useForm<Message>({
    resolver: standardSchemaResolver(messageSchema),
    defaultValues: {
      name: sender.name ?? '',
      mobileNumber: sender.mobileNumber ?? '',
      emailId: sender.email ?? '',
      categoryType: '',
      comments: '',
      agreeTnc: false,
    },
  });
  const run = useOneAtATime();
  const tellNotSaved = useNotSaved();
  // The schema doesn't see these, so their number and total size are checked when they are picked.
  const [documents, setDocuments] = useState<PickedDocument[]>([]);
  const [isEmpty, setIsEmpty] = useState(false);
  // One value for both dialogs, so they can't be open together.
  const [problem, setProblem] = useState<'files' | 'server'>();
  const hide = () => setProblem(undefined);

  async function pick() {
    // A failed pick is treated like a cancelled one: nothing changes and no message appears.
    const picked = await pickDocuments(TYPES).catch(() => []);
    if (!picked.length) return;
    // The limits apply to held and new documents together. With one held and two picked the total
    // is three, so both new ones are refused and the held one stays.
    const all = [...documents, ...picked];
    if (!fits(all)) return setProblem('files');
    setDocuments(all);
    setIsEmpty(false);
  }

  // The callback runs only after the schema has accepted the fields. With no comment and no
  // documents the condition is 0, so nothing is sent, and the warning comes from `submit`.
  const send = handleSubmit(
    (message) =>
      (message.comments || documents.length) &&
      run(async (isStillOpen) => {
        try {
          await writeToSupport(message, documents);
          // The user may have left while the request was running, and a late success must not pull
          // them away from another screen.
          if (isStillOpen()) openByName('WriteToUsSuccess');
        } catch (failure) {
          // The dialog belongs to this screen, so once that is gone the failure is reported
          // through `tellNotSaved` instead.
          if (isStillOpen()) setProblem('server');
          else tellNotSaved(failure);
        }
      }),
  );
  // Serves both the Send button and the retry in the server dialog, so it first closes whatever
  // dialog is open.
  function submit() {
    hide();
    // Set here and not in the callback of `send`, which doesn't run while a field is invalid. The
    // user thus sees this warning along with the field errors.
    setIsEmpty(!documents.length && !getValues('comments'));
    void send();
  }

  // Connects one form field to the component that draws it. The callers take out `onChange` or
  // `value` where the component wants another prop name or form, and spread the rest, which
  // carries the ref and the error state.
  const field = <Name extends keyof Message>(name: Name, draw: (entry: Entry<Name>) => ReactElement) => (
    <Controller
      control={control}
      name={name}
      render={({ field: { ref, value, onChange }, fieldState: { invalid, error } }) =>
        draw({ ref, value, onChange, isError: invalid, errorMessage: error?.message })
      }
    />
  );
  // The dropdown works with whole options, so the stored string is looked up in `reasons`, and an
  // empty one finds none. The upload button is disabled once the maximum is held, though a pick of
  // several can still exceed it, which `pick` handles. Removing a document goes by its uri and
  // doesn't bring up the warning, which waits for the next send.
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderInnerPage title="Write To Us" showCloseButton={false} onPressBack={goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.section}>
          <FontedText role="heading" text="Your Contact Details" style={fontStyles.h3} />
          {field('name', ({ onChange, ...rest }) => (
            <Input {...rest} label="Full Name" onChangeText={onChange} />
          ))}
          {field('mobileNumber', ({ onChange, ...rest }) => (
            <Input {...rest} label="Contact No." keyboardType="phone-pad" maxLength={10} onChangeText={onChange} />
          ))}
          {field('emailId', ({ onChange, ...rest }) => (
            <Input
              {...rest}
              label="Contact Email"
              keyboardType="email-address"
              autoCapitalize="none"
              onChangeText={onChange}
            />
          ))}
        </View>
        <View style={styles.section}>
          <FontedText role="heading" text="How May We Help You?" style={fontStyles.h3} />
          <FontedText
            text="Select your reason of contacting us and tell us more about your message."
            style={styles.text}
          />
          {field('categoryType', ({ value, ...rest }) => (
            <InputDropdownModal
              {...rest}
              label="Select an item"
              data={reasons}
              value={reasons.find((reason) => reason.value === value)}
            />
          ))}
          {field('comments', ({ value, onChange }) => (
            <DialogBox
              label="Write a comment or question (optional)"
              maxLength={100}
              value={value}
              isError={isEmpty}
              onChangeText={(text) => {
                onChange(text);
                // Typing clears the warning at once, as a successful upload does, without waiting
                // for the next send.
                setIsEmpty(false);
              }}
            />
          ))}
          <OrvantaButton
            size="medium"
            text="Upload Document"
            icon={Upload}
            isDisabled={documents.length >= MOST_DOCUMENTS}
            onPress={() => void pick()}
          />
          <FontedText text="Accepted File Format: PNG, JPEG, PDF" color={COLORS.darkgray2} style={styles.text} />
          {documents.length > 0 && (
            <View>
              <FontedText role="heading" text="Uploaded Documents" style={styles.documents} />
              {documents.map(({ uri, name, size }) => (
                <UploadedFile
                  key={uri}
                  image={uri}
                  filename={name}
                  size={size}
                  onDelete={() => setDocuments(documents.filter((document) => document.uri !== uri))}
                />
              ))}
            </View>
          )}
          {isEmpty && (
            <FontedText
              role="alert"
              text="Please fill the Comment/feedback/query or upload document."
              color={COLORS.red}
              style={styles.text}
            />
          )}
          {field('agreeTnc', ({ value, onChange, ...rest }) => (
            <TermsAndCondition {...rest} isChecked={value} onCheck={onChange} />
          ))}
          <OrvantaButton text="Send" isFullWidth onPress={submit} />
        </View>
        <BottomInset />
      </ScrollView>
      <Modal isVisible={problem === 'files'} title="File Upload Error" onPressClose={hide} onPressBackdrop={hide}>
        <View style={styles.notice}>
          <FontedText
            text="You can only upload up to 2 documents and the total file size should not exceed 5MB"
            style={styles.text}
          />
          <OrvantaButton text="Continue" isFullWidth onPress={hide} />
        </View>
      </Modal>
      <ServerErrorModal
        isVisible={problem === 'server'}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={() => promptCall(config.SECOND_MARKET.CALL_CENTER)}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  form: { padding: 16, paddingBottom: 40, gap: 40 },
  section: { gap: 16 },
  text: textStyles.regular,
  documents: textStyles.bold,
  notice: { padding: 16, gap: 20 },
});
