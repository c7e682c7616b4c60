/*
 * Shows one support question, which the caller passes whole in the route parameters. Its title
 * stands above a list of accordions, one for each entry of its content, and each accordion holds a
 * description and contacts. A card at the end leads to the message form for users who are still
 * without an answer.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { goBack, openByName } from '@/state/navigation';
import { Accordian } from '@/ui/cards/Accordian';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { FontedText } from '@/ui/text/FontedText';
import { needHelp } from './cards';
import { AccordianContent } from './components/AccordianContent';
import type { SupportFaq } from './supportfaqs';

/**
 * Both the parameters and `data` may be absent, so the page has to render without a question.
 */
type Props = StaticScreenProps<{ data?: SupportFaq } | undefined>;

/** The answer to one question. */
export default function FAQPage({ route }: Props): React.JSX.Element {
  const question = route.params?.data;
  // Without a question the header and the help card remain. The titles are the keys of the
  // accordions, so two entries of one question must not share a title.
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Frequently Asked Questions" showCloseButton={false} onPressBack={goBack} />
      <ScrollView>
        {question && (
          <View style={styles.question}>
            <FontedText role="heading" text={question.faqTitle} style={fontStyles.h2} />
          </View>
        )}
        {question?.content.map(({ title, description, contacts }) => (
          <Accordian key={title} title={title}>
            <AccordianContent description={description} contacts={contacts} />
          </Accordian>
        ))}
        <EntryCard
          cardTitle={needHelp.title}
          description={needHelp.description}
          footerText={needHelp.footer}
          icon={needHelp.icon}
          onCustomEntryCardPress={() => openByName('WriteToUs')}
          customContainerStyle={styles.card}
        />
        <BottomInset />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  question: { padding: 16, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  card: { marginVertical: 15, marginHorizontal: 16 },
});
