/*
 * Lists the support questions under a header that stays in place while they scroll. The questions
 * are imported with the app, so there is no loading or failure state. The support tab gives the
 * same list `truncate`, which is left out here.
 */
import { ScrollView, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { goBack } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { LinkedList } from './components/LinkedList';
import { supportfaqs } from './supportfaqs';

/** All questions of the second market's customers. */
export default function SupportFAQ(): React.JSX.Element {
  return (
    <View style={{ flex: 1, backgroundColor: COLORS.white }}>
      <HeaderInnerPage title="Frequently Asked Questions" showCloseButton={false} onPressBack={goBack} />
      <ScrollView>
        <LinkedList data={supportfaqs} />
        <BottomInset />
      </ScrollView>
    </View>
  );
}
