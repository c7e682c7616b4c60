import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { data } from './articles';
import { Card } from './Card';

type Props = StaticScreenProps<{ region?: string } | undefined>;

export default function AboutOrvanta({ route }: Props) {
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  const region = route.params?.region ?? 'bd';
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('aboutorvanta', 'aboutUS_title')}
        onPressBack={goBack}
        showCloseButton={false}
      />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}>
        {data(translate)[region]?.map((article) => (
          <Card
            key={article.title}
            {...{ region, translate }}
            title={article.title}
            description={article.description}
            image={article.cardImg}
            onPress={() => open('AboutOrvantaDetails', { data: article, params: { region } })}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, list: { padding: 16, gap: 15 } });
