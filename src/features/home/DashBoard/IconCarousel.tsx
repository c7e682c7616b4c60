/*
 * Turns shortcut entries into tiles and carries out their presses. The entries are filtered by
 * shownShortcuts, resolved by getRes for the current profile and laid out in pages. A press is
 * first reported as an activity and then goes one of several ways: a route that has to be looked
 * up, a web page, the consultation flow, the policy chooser or a plain screen. The sheets for
 * these ways are rendered once beside the tiles, not once per tile.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { log } from '@/base/log';
import { domains } from '@/base/partnerPages';
import { whileBusy } from '@/base/whileBusy';
import { MorePolicy } from '@/features/policy/CustomerPortal/MorePolicy';
import {
  clickOf,
  getRes,
  type PolicyAction,
  type ResolvedShortcut,
  shownShortcuts,
} from '@/features/shared/EntryRules/getRes';
import type { ShortcutIcon } from '@/features/shared/EntryRules/membershipIcons';
import type { Place } from '@/features/shared/EntryRules/places';
import { Shortcut } from '@/features/shared/Shortcuts/Shortcut';
import { ShortcutPages } from '@/features/shared/Shortcuts/ShortcutPages';
import { useKnownConsultation } from '@/features/vitalis/FreeDoctorConsultation/useKnownConsultation';
import type { PolicySummary } from '@/services/requests/policies';
import { getUserActivityClick } from '@/services/requests/userActivity';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { openByName } from '@/state/navigation';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

type Props = {
  data?: ShortcutIcon[];
  /** The number of tiles on the first page. */
  len?: number;
  /** Extra style for the first page. */
  pageWidth?: StyleProp<ViewStyle>;
  /** What the policy actions are offered for. */
  policyData?: PolicySummary[];
  /**
   * Handed to shownShortcuts, which decides on the tiles; false when left out.
   */
  hasDailyHealthAssessment?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A member's services as tiles. A press opens a screen, an in-app web page, or a prompt first. */
export function IconCarousel({
  data = [],
  len,
  pageWidth,
  policyData = [],
  hasDailyHealthAssessment = false,
  style,
}: Props) {
  const { profile } = useAuth();
  const { language } = useLocalization();
  const setLoading = useSetLoading();
  const isStillOpen = useIsStillOpen();
  const { linkClick } = useAnalytics();
  const { show: showPage, sheet } = useWebPage();
  const consultation = useKnownConsultation();
  // `isShown` is kept apart from `kind` so that a closed chooser stays mounted and still knows its
  // kind. Until the first such press there is no chooser at all.
  const [action, setAction] = useState<{ kind: PolicyAction; isShown: boolean }>();
  const [chosenPolicy, choosePolicy] = useState<string>();
  const isBangla = language === 'bd';

  const hideChooser = () => action && setAction({ ...action, isShown: false });

  async function findAndOpen(find: () => Promise<Place>) {
    try {
      // The loader covers the search. A user who has left in the meantime is not pulled to another
      // screen, and the click is recorded only once a route was found.
      const [route, params] = await whileBusy(setLoading, find);
      if (!isStillOpen()) return;
      linkClick(route);
      openByName(route, params);
    } catch {
      log('The way to the service was not found.'); // the tile can be pressed again
    }
  }

  // Needs both a click for this shortcut and a known uuid. It is not awaited and its failure is
  // ignored, so reporting cannot hold up the press.
  function checkIconClick(shortcut: ResolvedShortcut) {
    const click = clickOf(shortcut);
    if (click && profile?.uuid) getUserActivityClick(profile.uuid, click).catch(() => {});
  }

  function onClickHandler(shortcut: ResolvedShortcut) {
    checkIconClick(shortcut);
    const { navigate, params, url, kestrel } = shortcut;
    // The order of these checks decides when a shortcut has several targets: one with a `url` and
    // a screen name opens the web page, and 'AccessTreatment' enters the consultation even if
    // `kestrel` is set.
    if (typeof navigate === 'function') return void findAndOpen(navigate);
    if (url) return showPage(url);
    if (navigate === 'AccessTreatment') return consultation.enter(params);
    // Replaces the whole action, so a chooser hidden earlier comes back with the new kind.
    if (kestrel) return setAction({ kind: kestrel, isShown: true });
    if (navigate) openByName(navigate, params);
  }

  const isCorporate = profile?.policyHolderFlag === 'CORPORATE';
  const shown = shownShortcuts(data, { hasDailyHealthAssessment, isCorporate });
  // Picks the marked policy in the chooser. With policies A1 and B2 and no choice yet, the first
  // one, A1, is marked; after a press on B2 it is B2. If B2 later drops out of the list, A1 is
  // marked again.
  const isChosen = ({ policyNumber }: PolicySummary) => policyNumber === chosenPolicy;
  // Each tile takes 25% of the width, so four fit in a row. The entry's title is the React key and
  // has to be unique among the shown entries.
  return (
    <View style={style}>
      <ShortcutPages
        len={len}
        pageWidth={pageWidth}
        tiles={shown.map((entry) => {
          const shortcut = getRes(entry, profile);
          return (
            <Shortcut
              key={entry.title}
              source={shortcut.image}
              title={isBangla ? shortcut.titleInBd : shortcut.title}
              isNew={shortcut.isNew}
              Language={isBangla}
              onPress={() => onClickHandler(shortcut)}
              style={{ width: '25%' }}
            />
          );
        })}
      />
      <ModalWithWebview {...sheet} additionalOrigins={domains} />
      {consultation.sheets}
      {action && (
        <MorePolicy
          isVisible={action.isShown}
          policyData={policyData}
          isSelected={(policyData.find(isChosen) ?? policyData[0])?.policyNumber ?? ''}
          onPressRadio={choosePolicy}
          compDirection={action.kind}
          onPressClose={hideChooser}
          onPressBackdrop={hideChooser}
        />
      )}
    </View>
  );
}
