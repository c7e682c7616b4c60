import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { config } from '@/config';
import { useModal } from '@/state/hooks/useModal';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { type AboutArticle, getArticleUrl } from './articles';
import { ContactDetails } from './ContactDetails';

type Props = StaticScreenProps<{ data?: AboutArticle; params?: { region?: string } } | undefined>;

const { CALL_CENTER, EMAIL, TOLL_FREE } = config.SECOND_MARKET;

/** One article. Without an article parameter, the screen shows only the back button. */
export default function AboutOrvantaDetails({ route }: Props) {
  const localization = useLocalization();
  const { width, height } = useWindowDimensions();
  const { bottom } = useInsets();
  const { isShowing, toggle } = useModal();
  const [page, setPage] = useState('');
  const { data: article, params } = route.params ?? {};
  const { language, translate } = localization;

  function show(url: string) {
    setPage(url);
    toggle();
  }

  return (
    <View style={styles.page}>
      <HeaderInnerPageGradient
        title={translate('aboutorvanta', 'aboutUS_title')}
        onPressBack={goBack}
        showCloseButton={false}
      />
      {article && (
        <ScrollView contentContainerStyle={[styles.article, { paddingBottom: 16 + bottom }]}>
          <View>
            <Picture source={article.image} contentFit="cover" style={{ width, height: (width * 350) / 375 }} />
            <View style={styles.texts}>
              <FontedText
                role="heading"
                text={article.title}
                style={[styles.title, { lineHeight: language === 'bd' ? 34 : 28 }]}
              />
              <Paragraph>
                <FontedText text={article.description} style={styles.text} />
                {article.title === 'Orvanta Global' && (
                  <FontedText
                    text={new URL(config.GROUP_URL).host}
                    onTextPress={() => show(config.GROUP_URL)}
                    style={[styles.text, styles.link]}
                  />
                )}
              </Paragraph>
              {params?.region === 'np' && article.title === 'Orvanta Nepal' && (
                <View style={styles.contacts}>
                  <FontedText role="heading" text="Contact Us" style={styles.contactTitle} />
                  <ContactDetails title="Phone No." tel={CALL_CENTER} />
                  <ContactDetails title="Toll Free No." tel={TOLL_FREE} />
                  <ContactDetails title="Email" email={EMAIL} />
                </View>
              )}
            </View>
          </View>
          {params?.region === 'bd' && (
            <View style={styles.foot}>
              <OrvantaButton
                isFullWidth
                variant="secondary"
                text={translate('aboutorvanta', 'showfullarticle_text')}
                onPress={() => show(getArticleUrl(config.INSURER_URL, article.title, localization))}
              />
            </View>
          )}
        </ScrollView>
      )}
      <ModalWithWebview
        isVisible={isShowing}
        hyperlink={page}
        onPressClose={toggle}
        onPressBackdrop={toggle}
        containerStyle={{ maxHeight: height * 0.96 }}
      />
    </View>
  );
}

const { NotoSans, OrvantaCircular } = fontFamily;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  article: { flexGrow: 1, justifyContent: 'space-between' },
  texts: { padding: 16 },
  title: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h2, marginBottom: 10 },
  text: textStyles.large,
  link: { fontFamily: NotoSans.Bold, color: COLORS.blue2 },
  contacts: { marginTop: 16, paddingTop: 16, borderTopWidth: 1, borderColor: COLORS.gray },
  contactTitle: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h3, lineHeight: 24 },
  foot: { paddingHorizontal: 16 },
});
