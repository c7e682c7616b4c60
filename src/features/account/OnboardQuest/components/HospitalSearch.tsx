import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { SearchListCard } from '@/ui/cards/SearchListCard';
import { BottomInset } from '@/ui/pages/BottomInset';
import { internationalList, type TreatmentTab } from '../internationalList';
import type { OnNext } from '../questionnaireFrontEnd';
import { useHospitals } from '../useHospitals';
import { SearchInput } from './SearchInput';

const tabs = { Zerodavoze: 'treatment_tab_bd', International: 'treatment_tab_international' } as const;

type Props = { option?: TreatmentTab; onNext: OnNext };

/** A hospital at home, or a country abroad. */
export function HospitalSearch({ option = 'Zerodavoze', onNext }: Props) {
  const { translate } = useLocalization();
  const [tab, setTab] = useState(option);
  const [search, setSearch] = useState('');
  const hospitals = useHospitals(search);
  const answer = ({ name }: { name: string }) => onNext([{ answer: name }]);

  return (
    <>
      <View style={styles.tabs}>
        {(Object.keys(tabs) as TreatmentTab[]).map((name) => (
          <OutlineButton
            key={name}
            title={translate('onboardingquestionnaire', tabs[name])}
            isSelected={tab === name}
            onPress={() => setTab(name)}
            customStyle={styles.tab}
          />
        ))}
      </View>
      {tab === 'Zerodavoze' ? (
        <SearchInput
          {...hospitals}
          value={search}
          setValue={setSearch}
          onSelectOption={answer}
          label={translate('onboardingquestionnaire', 'treatment_field')}
          noDataTitle={translate('onboardingquestionnaire', 'no_data_title')}
          noDataSubtitle={translate('onboardingquestionnaire', 'no_data_subtitle')}
        />
      ) : (
        <ScrollView>
          {internationalList(translate).map((country) => (
            <SearchListCard key={country.id} title={country.label} onPress={() => answer(country)} />
          ))}
          <BottomInset />
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingTop: 16, paddingHorizontal: 16 },
  tab: { minWidth: 115 },
});
