import Paperclip from 'lucide-react-native/icons/paperclip';
import { Pressable, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { MessageField } from '@/ui/fields/MessageField';
import { FontedText } from '@/ui/text/FontedText';
import type { DoctorsChat } from '../chat';

type Props = { chat: DoctorsChat; onAttach: () => void };

const attach = { en: 'Attach a photo or a file', bd: 'ছবি বা ফাইল যুক্ত করুন' };

/** The message input. Typing re-renders only this component. */
export function Composer({ chat, onAttach }: Props) {
  const { translate } = useLocalization();
  const attachLabel = useOwnTexts(attach);
  const draft = useStore(chat.store, (state) => state.draft);
  const send = translate('freedoctorconsultation', 'send_button');
  return (
    <View style={styles.bar}>
      <Pressable role="button" aria-label={attachLabel} onPress={onAttach} style={styles.button}>
        <Paperclip size={24} color={COLORS.blue2} />
      </Pressable>
      <View style={styles.field}>
        <MessageField
          value={draft}
          onChangeText={chat.write}
          label={translate('freedoctorconsultation', 'label_placeholder')}
        />
        <Pressable role="button" onPress={chat.send} style={styles.button}>
          <FontedText text={send} color={COLORS.blue2} style={styles.send} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingRight: 16,
    borderTopWidth: 1,
    borderColor: COLORS.gray,
    backgroundColor: COLORS.white,
  },
  button: { minWidth: 48, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 8,
    borderRadius: 14,
    backgroundColor: COLORS.lightgray,
  },
  send: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 15, lineHeight: 21 },
});
