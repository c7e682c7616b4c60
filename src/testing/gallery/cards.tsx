import { ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { images } from '@/features/shared/Images/images';
import { useLocalization } from '@/state/LocalizationProvider';
import { CardBG } from '@/ui/cards/CardBG';
import { CardHealthInfo } from '@/ui/cards/CardHealthInfo';
import { CardWithImage } from '@/ui/cards/CardWithImage';
import { CardWithImageBlack } from '@/ui/cards/CardWithImageBlack';
import { CardWithLogoIllustration } from '@/ui/cards/CardWithLogoIllustration';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { ImageTextIconCard } from '@/ui/cards/ImageTextIconCard';
import { PolicyInfoCard } from '@/ui/cards/PolicyInfoCard';
import { TextIconCardWithCTA } from '@/ui/cards/TextIconCardWithCTA';
import { TextIconCardWithCTABorder } from '@/ui/cards/TextIconCardWithCTABorder';
import { TextInfoCard1 } from '@/ui/cards/TextInfoCard1';
import { TextInfoCard2 } from '@/ui/cards/TextInfoCard2';
import { TextInfoCardWithCheckbox } from '@/ui/cards/TextInfoCardWithCheckbox';
import { CustomTooltip } from '@/ui/feedback/CustomTooltip';
import { FontedText } from '@/ui/text/FontedText';

const cardiac = {
  indicatorColor: COLORS.red,
  assessmentDate: 'Tue, 05 Mar',
  result: 'High',
  category: 'cardiac',
  title1: 'Blood Pressure',
  title1Value: '120',
  title1Unit: 'mmHg',
  title2: 'Cholesterol',
  title2Value: '190',
  title2Unit: 'mg/dL',
};
const policy = { policyName: 'Lifelong Protection', policyNumber: '10000001', clientName: 'Rahim Khan', date: '5 May' };

export default function Cards() {
  const { translate } = useLocalization();
  const title = translate('aboutorvanta', 'title_WorldWide');
  const description = translate('aboutorvanta', 'description_WorldWide');
  const link = translate('aboutorvanta', 'card_footer_text');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CardBG>
        <FontedText text={translate('dashboard', 'my_health')} />
        <CustomTooltip title={description} />
      </CardBG>
      <CardWithImage titleLine1={translate('dashboard', 'my_health')} description="No Data" cardImage={images.Drop} />
      <CardWithImage titleLine1={translate('dashboard', 'blood_pressure')} cardImage={images.Drop} data={cardiac} />
      <CardWithImage
        titleLine1="Blood Sugar Level Tracker"
        cardImage={images.Drop}
        data={{ indicatorColor: COLORS.teal, assessmentDate: 'Tue, 05 Mar', result: '110', resultUnit: 'mg/dL' }}
      />
      <EntryCard cardTitle={title} description={description} footerText={link} icon={images.infoIcon} />
      <EntryCard cardTitle={title} description={description} footerText={link} lock />
      <EntryCard cardTitle={title} description={description} footerText={link} showImg />
      <TextInfoCard1 title={title} description={description} cta={link} />
      <TextInfoCard1 title={title} description="" cta={link} showGradientLine={false}>
        <FontedText text={description} numberOfLines={3} />
      </TextInfoCard1>
      <TextInfoCard2 title={title} description={description} cta={link} />
      <TextInfoCardWithCheckbox title={title} description={description} cta={link} />
      <PolicyInfoCard {...policy} amount="BDT 5,000" />
      <PolicyInfoCard {...policy} pending />
      <PolicyInfoCard {...policy} pending inactive />
      <CardHealthInfo />
      <CardHealthInfo title="Blood Pressure" isBloodPressure systolic="120" diastolic="80" unit="mmHg" />
      <TextIconCardWithCTA cardTitle={title} description={description} footerText={link} icon={images.question} />
      <TextIconCardWithCTABorder cardTitle={title} description={description} footerText={link} />
      <ImageTextIconCard cardTitle={title} description={description} footerText={link} />
      <CardWithImageBlack cardImage={images.successWoman} titleLine1={title} linkText={link} />
      <CardWithLogoIllustration
        cardImage={images.successWoman2}
        titleLine1={title}
        description={description}
        linkText={link}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16, backgroundColor: COLORS.whitegray } });
