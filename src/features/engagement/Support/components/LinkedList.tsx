import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { openByName } from '@/state/navigation';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { PAY_ONLINE, type SupportFaq } from '../supportfaqs';

type Props = {
  data: SupportFaq[];
  listTitle?: string;
  /** Shows the first three questions. */
  truncate?: boolean;
};

/** Questions, each with a page of its own. */
export function LinkedList({ data, listTitle, truncate = false }: Props) {
  const [isPaying, setIsPaying] = useState(false);
  const stopPaying = () => setIsPaying(false);
  return (
    <View style={styles.list}>
      {!!listTitle && <FontedText role="heading" text={listTitle} style={[fontStyles.h3, styles.title]} />}
      {(truncate ? data.slice(0, 3) : data).map((question) => (
        <Pressable
          key={question.faqTitle}
          role="button"
          onPress={() =>
            question.titleId === PAY_ONLINE ? setIsPaying(true) : openByName('FAQPage', { data: question })
          }
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <FontedText text={question.faqTitle} style={styles.text} />
          <ChevronRight size={20} color={COLORS.blue2} />
        </Pressable>
      ))}
      <ModalWithWebview
        isVisible={isPaying}
        hyperlink={config.SECOND_MARKET.PAYMENT_PAGE}
        onPressClose={stopPaying}
        onPressBackdrop={stopPaying}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16 },
  title: { paddingVertical: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  pressed: { backgroundColor: COLORS.selected },
  text: { flex: 1, ...textStyles.large },
});
