import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { COLORS } from '../../../../base/palette';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { HoppingDots } from '../../../../ui/PreLoader/HoppingDots';
import { type ChatMessage, type DoctorsChat, isPatient } from '../chat';
import { ChatEntry } from './ChatEntry';

type Props = {
  chat: DoctorsChat;
  patient: string;
  onDownload: (message: ChatMessage) => void;
  /** Below a chat that is over. */
  end: ReactElement;
};

const lost: Record<string, string> = {
  en: 'The connection is lost. What you write now is sent as soon as it is back.',
  bd: 'সংযোগ বিচ্ছিন্ন হয়েছে। এখন যা লিখবেন, সংযোগ ফিরে এলেই তা পাঠানো হবে।',
};

/** All that was said, the newest at the bottom. */
export function Conversation({ chat, patient, onDownload, end }: Props) {
  const { language } = useLocalization();
  const messages = useStore(chat.store, (state) => state.messages);
  const connection = useStore(chat.store, (state) => state.connection);
  const isClosed = useStore(chat.store, (state) => state.isClosed);
  const [newest] = messages;
  const isAwaited = connection === 'none' || (newest && (isPatient(newest) || newest.type === 'DOCTOR_INFO'));
  return (
    <>
      <FlatList
        inverted
        role="log"
        aria-live="polite"
        data={messages}
        keyExtractor={({ _id }) => `${_id}`}
        renderItem={({ item, index }) => (
          <ChatEntry message={item} older={messages[index + 1]} patient={patient} onDownload={onDownload} />
        )}
        ListHeaderComponent={
          isClosed ? (
            end
          ) : isAwaited ? (
            <View aria-hidden style={styles.awaited}>
              <HoppingDots />
            </View>
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.messages}
      />
      {connection === 'lost' && !isClosed && (
        <View role="status" aria-live="polite" style={styles.notice}>
          <FontedText text={lost[language]} style={styles.noticeText} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: 'flex-end', padding: 16 },
  awaited: { paddingVertical: 14, paddingLeft: 8 },
  notice: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: COLORS.lightRed },
  noticeText: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
