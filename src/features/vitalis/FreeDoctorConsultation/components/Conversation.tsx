import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { textStyles } from '@/base/theme/textStyles';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { HoppingDots } from '@/ui/feedback/PreLoader/HoppingDots';
import { longList } from '@/ui/pages/longList';
import { FontedText } from '@/ui/text/FontedText';
import { type ChatMessage, type DoctorsChat, isPatient } from '../chat';
import { ChatEntry } from './ChatEntry';

type Props = {
  chat: DoctorsChat;
  patient: string;
  onDownload: (message: ChatMessage) => void;
  /** Rendered below a finished chat. */
  end: ReactElement;
};

const cutOff = { en: 'The connection to the doctor has ended.', bd: 'ডাক্তারের সাথে সংযোগ বিচ্ছিন্ন হয়ে গেছে।' };

/** The message list, newest at the bottom. */
export function Conversation({ chat, patient, onDownload, end }: Props) {
  const messages = useStore(chat.store, (state) => state.messages);
  const hasConnected = useStore(chat.store, (state) => state.hasConnected);
  const isClosed = useStore(chat.store, (state) => state.isClosed);
  const isCutOff = useStore(chat.store, (state) => state.isCutOff);
  const cutOffText = useOwnTexts(cutOff);
  const [newest] = messages;
  const isAwaited = !hasConnected || (newest && (isPatient(newest) || newest.type === 'DOCTOR_INFO'));
  return (
    <FlatList
      {...longList}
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
        ) : isCutOff ? (
          <FontedText text={cutOffText} style={styles.cutOff} />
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
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: 'flex-end', padding: 16 },
  cutOff: { ...textStyles.bold, paddingVertical: 16, textAlign: 'center' },
  awaited: { paddingVertical: 14, paddingLeft: 8 },
});
