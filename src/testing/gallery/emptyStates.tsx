/*
 * Shows tags, accordions and the placeholders for lists without content on one scrolling page. The
 * texts are real translations, reused so that a short and a long one go through the same
 * components, and the page holds no state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { Accordian } from '@/ui/cards/Accordian';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { NoData } from '@/ui/feedback/NoData/NoData';
import { FontedText } from '@/ui/text/FontedText';
import { TagBox } from '@/ui/text/TagBox';

export default function EmptyStates() {
  const { translate } = useLocalization();
  // The accordions repeat this title twice in one string, which tests a long heading both with
  // show set to true and with it set to false.
  const title = translate('dailyhealthassessment', 'dailyhealthassessment_page_title');
  const text = translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_content_2');
  return (
    <ScrollView>
      <View style={styles.tags}>
        <TagBox text={title} />
        <TagBox text={text} />
      </View>
      {[true, false].map((show) => (
        <Accordian key={`${show}`} title={`${title} ${title}`} show={show} style={{ padding: 16 }}>
          <FontedText text={text} />
        </Accordian>
      ))}
      <NoData />
      <ListState isLoading />
      <ListState hasFailed onRetry={() => {}} />
      <ListState />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ tags: { gap: 8, padding: 16, paddingTop: 48 } });
