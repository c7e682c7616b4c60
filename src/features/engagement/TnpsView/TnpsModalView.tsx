import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { DialogBox } from '@/ui/sheets/DialogBox';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { ConfirmationModal } from './ConfirmationModal';
import { Stars } from './Stars';
import { useRating } from './useRating';

const en = {
  question: 'How do you like this feature?',
  required: 'The field is required',
  comment: 'Any thoughts to share? (optional)',
  tooLong: 'Character limit exceeded!',
  submit: 'Submit',
};
const bd: typeof en = {
  question: 'এই ফিচারটি আপনার কেমন লেগেছে?',
  required: 'ঘরটি আবশ্যক',
  comment: 'শেয়ার করার মত কোন ভাবনা? (ঐচ্ছিক)',
  tooLong: 'অক্ষর সীমা অতিক্রম করেছে৷',
  submit: 'জমা দিন',
};

/** Asks for a rating when one is due. Every screen that can prompt for one renders it. */
export function TnpsModalView() {
  const { isVisible, question, entry, band, thanks, close, rate, submit, choose, write } = useRating();
  const isBangla = useLocalization().language === 'bd';
  const texts = useOwnTexts({ en, bd });
  const title = (isBangla ? question?.primaryQuestionBn : question?.primaryQuestion) || texts.question;
  const followUp = (isBangla && band.questionBn) || band.question;
  return (
    <>
      <Modal isVisible={isVisible} divider={false} onPressClose={close} onPressBackdrop={close}>
        <View style={styles.content}>
          <FontedText role="heading" text={title} style={[fontStyles.h3, styles.centred]} />
          <Stars label={title} rating={entry.rating} isMissing={entry.isMissing} onRate={rate} />
          {entry.isMissing && (
            <FontedText role="alert" text={texts.required} color={COLORS.red} style={[styles.text, styles.centred]} />
          )}
          {!!followUp && <FontedText text={followUp} style={[styles.text, styles.centred]} />}
          {entry.rating > 0 && (
            <>
              <View role="radiogroup" aria-label={followUp} style={styles.chips}>
                {band.feedbackPile?.map(({ id, pileName, pileNameBn }) => {
                  const isChosen = id === entry.pileId;
                  return (
                    <Pressable
                      key={id}
                      role="radio"
                      aria-checked={isChosen}
                      onPress={() => choose(id)}
                      style={[styles.chip, isChosen && styles.chosen]}
                    >
                      <FontedText
                        text={(isBangla && pileNameBn) || pileName}
                        color={isChosen ? COLORS.white : COLORS.blue2}
                        style={styles.text}
                      />
                    </Pressable>
                  );
                })}
              </View>
              <DialogBox
                label={texts.comment}
                value={entry.comment}
                onChangeText={write}
                height={100}
                maxLength={500}
                overflowMessage={texts.tooLong}
                bottomTextType="countup"
              />
            </>
          )}
          <OrvantaButton text={texts.submit} isFullWidth onPress={submit} />
        </View>
      </Modal>
      <ConfirmationModal isVisible={!!thanks} message={thanks} onClose={close} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  centred: { textAlign: 'center' },
  text: textStyles.regular,
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: COLORS.blue2,
  },
  chosen: { backgroundColor: COLORS.blue2 },
});
