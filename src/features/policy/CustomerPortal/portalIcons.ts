import { images } from '@/features/shared/Images/images';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';

/** The pictures of the policy screens. `scripts/pictures/tiles.mjs` draws them. */
export const portalIcons = {
  AcitveIcon: images.AcitveIcon,
  InactiveIcon: images.InactiveIcon,
  MyAgentIcon: require('./pictures/MyAgentIcon.svg'),
  PremiumCertificateIcon: dashboardIcons.PremiumCertificate,
  AnnualStatement: require('./pictures/AnnualStatement.svg'),
  ServiceRequestTracker: dashboardIcons.ServiceRequestTracker,
  coverage_details: require('./pictures/coverage_details.svg'),
  OnlineSubmission: dashboardIcons.OnlineSubmission,
  PayNowIcon: dashboardIcons.PayNow,
  LastEReceiptIcon: dashboardIcons.LastEReceipt,
  BonasStatementIcon: dashboardIcons.BonusStatementIcon,
  OthersCertificateIcon: dashboardIcons.OthersCertificateIcon,
  ReferAFriend: require('./pictures/ReferAFriend.svg'),
  OnlinePaymentSubmission: require('./pictures/OnlinePaymentSubmission.svg'),
  PolicyReinstatementOnlineSubmission: require('./pictures/PolicyReinstatementOnlineSubmission.svg'),
  MaintenanceIcon: require('./pictures/MaintenanceIcon.svg'),
  mastercardIcon: require('./pictures/mastercardIcon.svg'),
  visaIcon: require('./pictures/visaIcon.svg'),
  bkashIcon: require('./pictures/bkashIcon.svg'),
  lifeCoverage: require('./pictures/lifeCoverage.svg'),
  AccidentalCoverage: require('./pictures/AccidentalCoverage.svg'),
  CriticalIllnessCoverage: require('./pictures/CriticalIllnessCoverage.svg'),
  Hospital: require('./pictures/Hospital.svg'),
  WaiverofPremium: require('./pictures/WaiverofPremium.svg'),
};
