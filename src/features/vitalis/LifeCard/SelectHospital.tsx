/*
 * Lets the member find and select a hospital, then records the visit and opens the card. Three
 * pieces of state are kept apart: the place set in the filter, the place the list was asked for,
 * and the selected hospital. A complete place flows through narrow and load into useHospitals,
 * whose result fills the list. A search hit replaces that list and is selected at once. The step's
 * button runs the function from useVisit with the current selection.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { type Hospital, savePastVisitedHospital } from '@/services/requests/lifeCard';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { TagBox } from '@/ui/text/TagBox';
import { HospitalList } from './components/HospitalList';
import { InputSearchFilter } from './components/InputSearchFilter';
import { LifeCardPreview } from './components/LifeCardPreview';
import { LifeCardStep } from './components/LifeCardStep';
import { LocationFilter } from './components/LocationFilter';
import { SearchHospitalModal } from './components/SearchHospitalModal';
import { ALL, countryNames, everywhere, type Place, useRegionLabel } from './hospitals';
import { patientOf } from './patient';
import { useHospitals } from './useHospitals';

/**
 * The starting value of both the filter and the list.
 */
const atHome: Place = { country: 'Zerodavoze', region: ALL };

/**
 * A hospital arrives when one is selected on its details screen. The union has no tag, so
 * useChosen tells the cases apart by the id.
 */
type Params = Hospital | { prevRoute?: string } | undefined;

/** The hospital picker: the first of four steps to a discount. */
export default function SelectHospital({ route }: StaticScreenProps<Params>): React.JSX.Element {
  const { translate } = useLocalization();
  const regionLabel = useRegionLabel();
  const { profile } = useAuth();
  const setLoading = useSetLoading();
  const [chosen, choose] = useChosen(route.params);
  const goOn = useVisit(chosen);
  const [filter, setFilter] = useState(atHome);
  // Separate from the filter, which may be half set: with a country but no region yet, the list
  // keeps showing the place asked for last.
  const [asked, setAsked] = useState(atHome);
  const { data: hospitals, hasFailed, reload } = useHospitals(asked, setLoading);
  // A hospital from the search sheet. While it is set, it is the only one listed.
  const [found, setFound] = useState<Hospital>();
  // A failed load does not matter while a search hit is on display.
  const isMissing = hasFailed && !found;
  const [sheet, setSheet] = useState<'filter' | 'search'>();
  const closeSheet = () => setSheet(undefined);

  function load(place: Place) {
    // React ignores a state update with the identical object. The copy makes a repeated request
    // for the same place, such as the shared everywhere, a new value.
    setAsked({ ...place });
    // Without this the old search hit would keep hiding the newly loaded list.
    setFound(undefined);
  }
  function openFilter() {
    // After the tag has been cleared the country is empty. The sheet then starts from the home
    // country, with the region still to be picked.
    if (!filter.country) setFilter({ country: atHome.country, region: '' });
    setSheet('filter');
  }
  function narrow(place: Place) {
    setFilter(place);
    // Picking a country alone updates just the filter. The sheet stays open, and the selection and
    // list change once a region is there too.
    if (!place.region) return;
    // The selected hospital may not be in the new place, so it must not stay selected unseen.
    choose(undefined);
    closeSheet();
    load(place);
  }

  const { patientName, policyNo } = patientOf(profile);
  // Undefined for a cleared or unlisted country, which also hides the tag below.
  const country = countryNames.find(({ title }) => title === filter.country);
  // Stays undefined until there is data, which is different from an empty list: the text about
  // missing results must not appear while loading.
  const shown = found ? [found] : hospitals;
  const texts = {
    fieldTitle: translate('lifecarddiscount', 'search_field'),
    noDataTitle: translate('lifecarddiscount', 'no_result_found_title'),
    noDataSubTitle: translate('lifecarddiscount', 'no_result_found_subtitle'),
  };
  const card = (
    <LifeCardPreview
      owner={patientName}
      policyNo={policyNo}
      validTill={profile?.elevatedMembership?.elevatedMembershipExpiryDate}
    />
  );
  const search = (
    <View style={styles.search}>
      <InputSearchFilter
        value={chosen?.hospitalName ?? ''}
        fieldTitle={texts.fieldTitle}
        onSearch={() => setSheet('search')}
        onFilter={openFilter}
      />
      {country && !!filter.region && (
        <TagBox
          text={`${translate('lifecarddiscount', country.label)} - ${regionLabel(filter.region)}`}
          onPress={() => {
            // Clears the filter and loads all places, but keeps the selection, unlike narrow.
            setFilter({ country: '', region: '' });
            load(everywhere);
          }}
        />
      )}
    </View>
  );
  // A failed load offers a retry, a loaded but empty list says that nothing was found, and in
  // other cases, loading included, there is no message.
  const emptyState =
    isMissing || shown?.length === 0 ? (
      <ListState
        hasFailed={isMissing}
        onRetry={() => void reload()}
        title={texts.noDataTitle}
        subTitle={texts.noDataSubTitle}
      />
    ) : undefined;
  return (
    <>
      <LifeCardStep
        step={1}
        title={translate('lifecarddiscount', 'select_hospital_title')}
        buttonText={translate('lifecarddiscount', 'next_button')}
        onNext={goOn}
        onQuit={goBack}
        renderList={(scrolling) => (
          <HospitalList
            scrolling={scrolling}
            card={card}
            search={search}
            hospitals={(!isMissing && shown) || []}
            emptyState={emptyState}
            chosen={chosen}
            onChoose={choose}
          />
        )}
      />
      <LocationFilter isVisible={sheet === 'filter'} place={filter} onChange={narrow} onClose={closeSheet} />
      <SearchHospitalModal
        {...texts}
        modalVisibility={sheet === 'search'}
        onCloseModal={closeSheet}
        onClickCard={(hospital) => {
          // The same object is listed and selected, so its row shows up as chosen right away.
          setFound(hospital);
          choose(hospital);
          closeSheet();
        }}
      />
    </>
  );
}

/** The selected hospital. A new one in the route parameters overrides the local selection. */
function useChosen(params: Params) {
  const [chosen, setChosen] = useState<Hospital>();
  const [known, setKnown] = useState<Params>();
  // State is set during rendering, so React renders again at once and the old selection does not
  // appear first. Remembering the parameters ends this after one extra pass. The comparison is by
  // identity, so equal content in a new object counts as a new selection, while parameters without
  // an id leave the selection alone.
  if (params !== known) {
    setKnown(params);
    if (params && 'id' in params) setChosen(params);
  }
  return [chosen, setChosen] as const;
}

/** Opens the card, after recording the first visit to a hospital. */
function useVisit(hospital: Hospital | undefined) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { linkClick } = useAnalytics();
  const oneAtATime = useOneAtATime();
  const tellNotSaved = useNotSaved();

  // Both callers below have already made sure that there is a hospital.
  function goOn() {
    OrvantaToast.onPress(); // dismisses an earlier error toast
    void linkClick('Next');
    open('ShowLifeCard', { patientData: patientOf(profile), hospitalData: hospital });
  }
  return () => {
    // Without a selection an error toast appears. A hospital visited before opens the card
    // directly; another one is recorded first, and the card waits for the answer.
    if (!hospital) showErrorToast(translate('lifecarddiscount', 'toast_error'));
    else if (hospital.isPastVisited) goOn();
    else
      void oneAtATime(async (isStillOpen) => {
        const { data } = await savePastVisitedHospital({ hospitalId: hospital.id, userId: profile?.uuid });
        // An empty answer is treated as a failure, so the card does not open on an unrecorded
        // visit.
        if (!isFilled(data)) throw new Error('not recorded');
        if (isStillOpen()) goOn();
      }).catch(tellNotSaved);
  };
}

/**
 * False for null, undefined, 0, {} and []; true for 'ok', 7 or { id: 1 }.
 */
const isFilled = (body: unknown) => !!body && (typeof body !== 'object' || Object.keys(body).length > 0);

/**
 * The search row sticks while the list scrolls, so it needs an opaque background to hide the rows
 * passing beneath it.
 */
const styles = StyleSheet.create({
  search: { gap: 8, paddingHorizontal: 16, paddingBottom: 8, backgroundColor: COLORS.white },
});
