import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { COLORS } from '../../base/palette';
import FAQPage from '../../features/engagement/Support/FAQPage';
import OfficeAddress from '../../features/engagement/Support/OfficeAddress';
import Support from '../../features/engagement/Support/Support';
import SupportFAQ from '../../features/engagement/Support/SupportFAQ';
import { supportfaqs } from '../../features/engagement/Support/supportfaqs';
import WriteToUs from '../../features/engagement/Support/WriteToUs';
import WriteToUsSuccess from '../../features/engagement/Support/WriteToUsSuccess';
import { FontedText } from '../../ui/FontedText/FontedText';

const route = <Params,>(params: Params) => ({ key: '', name: '', params }) as never;

const pages: Record<string, ComponentType> = {
  Support: () => <Support route={route({ region: 'np' })} />,
  SupportFAQ,
  FAQPage: () => <FAQPage route={route({ data: supportfaqs[1] })} />,
  OfficeAddress,
  WriteToUs,
  WriteToUsSuccess,
};

/** The help pages of the second market, which no route of this app opens. */
export default function SecondMarket() {
  const [name, setName] = useState('');
  const Page = pages[name];
  if (Page) return <Page />;
  return (
    <View style={{ padding: 24, gap: 16 }}>
      {Object.keys(pages).map((page) => (
        <FontedText key={page} text={page} color={COLORS.blue2} onTextPress={() => setName(page)} />
      ))}
    </View>
  );
}
