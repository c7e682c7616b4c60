import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { Accordian } from '@/ui/cards/Accordian';
import { FontedText } from '@/ui/text/FontedText';
import { ContentVitalisBangla } from './ContentVitalisBangla';
import { ContentVitalisEng } from './ContentVitalisEng';
import { LegalPage } from './LegalPage';
import { LegalTermsData } from './LegalTermsData';

const secondMarket = LegalTermsData.flatMap((terms) => ('np' in terms ? terms.np : []));

type Props = { region?: string; language?: string };

/** The terms of a market. Only the home market has them in two languages. */
export function TandC({ region = 'np', language = 'en' }: Props) {
  const bodies: Record<string, ReactNode> = {
    np: secondMarket.map(({ title, content }) => (
      <Accordian key={title} title={title}>
        <FontedText text={content} style={styles.section} />
      </Accordian>
    )),
    'bd en': <ContentVitalisEng />,
    'bd bd': <ContentVitalisBangla />,
  };
  return <LegalPage>{bodies[region === 'bd' ? `bd ${language}` : region]}</LegalPage>;
}

const styles = StyleSheet.create({ section: { ...fontStyles.body, lineHeight: 23, padding: 16 } });
