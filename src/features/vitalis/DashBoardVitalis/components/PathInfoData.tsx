/*
 * Chooses what is shown for the strip's current index: the introduction or one pathway. For a
 * pathway it picks the language, puts the member's tier in capitals and passes the texts and
 * service lists on to PathwayInformation; presses go back up through the callbacks.
 */
import type { UserProfile } from '@/base/profile';
import type { CarePathways, PathwayService } from '@/services/requests/carePathways';
import { useLocalization } from '@/state/LocalizationProvider';
import type { PathwayPage } from '../pathwayPages';
import { AboutVitalis } from './AboutVitalis';
import { PathwayInformation } from './PathwayInformation';

type Props = {
  index: number;
  aboutPathInfo: CarePathways['about'];
  profile?: UserProfile | null;
  pathWayData: PathwayPage[];
  onLinkPress: (page: number) => void;
  onViewDetails: (tier: 'STANDARD' | 'PREMIUM') => void;
  onServiceClick: (service: PathwayService) => void;
};

/** The introduction, or a pathway as this member sees it. */
export function PathInfoData({
  index,
  aboutPathInfo,
  profile,
  pathWayData,
  onLinkPress,
  onViewDetails,
  onServiceClick,
}: Props) {
  const { language, translate } = useLocalization();
  const page = pathWayData[index];
  // An index without a page also falls back to the introduction, so the code below can rely on
  // page. Entry 0 of pathWayData is never shown as a pathway, which keeps indexes equal to the
  // page numbers AboutVitalis reports.
  if (index === 0 || !page) return <AboutVitalis pathwayInfo={aboutPathInfo} onClickLink={onLinkPress} />;
  const isBangla = language === 'bd';
  // PathwayInformation matches tiers in capitals, so 'Basic' must become 'BASIC' or its badge
  // would be missing. Without a profile the tier is undefined, and the plan links stay on.
  const tier = profile?.membershipType?.toUpperCase();
  return (
    <PathwayInformation
      title={isBangla ? page.titleInBd : page.title}
      description={isBangla ? page.descriptionInBd : page.description}
      titleBoxColor={page.color}
      titleTxtColor={page.txtColor}
      basicData={page.basicData}
      standardData={page.standardData}
      premiumData={page.premiumData}
      tier={tier}
      isViewDetails={tier !== 'PREMIUM'}
      showInfoCircle={false}
      showBottomBorder={false}
      tierServicesTitle={translate('carepathway', 'tier_n_services_title')}
      basicTitle={translate('carepathway', 'basic')}
      standardTitle={translate('carepathway', 'standard')}
      premiumTitle={translate('carepathway', 'premium')}
      viewDetailsTitle={translate('carepathway', 'view_details')}
      currentTierText={translate('carepathway', 'current_tier')}
      Language={isBangla}
      onViewDetails={onViewDetails}
      onServiceClick={onServiceClick}
    />
  );
}
