// Draws the pictures of `dashboardIcons`, `portalIcons`, `supportIcons`, of the doctor consultation and the life card, line icons (lucide, ISC) on a soft dot in a brand tint: node scripts/pictures/tiles.mjs
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

const tints = { health: '#c9efec', insurance: '#cfe9fb', care: '#fbd3e1', savings: '#ffedb0' };

/** Key, line icon, tint. */
const dashboardIcons = `
  SpecialistConsultation stethoscope health
  Vitalis heart-pulse health
  BmiCalculatorHealth weight health
  CalorieCalculatorHealth flame savings
  BMICalculator weight health
  DailyHealthAssessment calendar-heart care
  AllAssessments clipboard-list health
  DiabetesManagement droplet care
  HealthMartIcon shopping-basket health
  OrvantaLogo umbrella insurance
  FreeAudioConsultation phone insurance
  FreeVideoConsultation video insurance
  FreeChatConsultation messages-square insurance
  LifeCard id-card care
  claimsIcon file-check-corner insurance
  MyPolicy shield-check insurance
  PayPremium wallet savings
  CreateAccountNotification user-round-plus insurance
  DailyHealthAssessmentNotification calendar-heart care
  CustomerOnboardingNotification list-checks savings
  Mail mail insurance
  CardiacAssessment heart-pulse care
  DiabetesRiskAssessment droplet care
  BloodSugarLevelTracker test-tube-diagonal health
  Protection shield-plus insurance
  Medicines pill health
  HealthProducts briefcase-medical health
  BookDiagnostics microscope health
  WaterReminderTracker glass-water insurance
  PrescriptionHistory scroll-text health
  PremiumCertificate award savings
  PayNow hand-coins savings
  OnlineSubmission file-up insurance
  BonusStatementIcon piggy-bank savings
  LastEReceipt receipt-text savings
  OthersCertificateIcon files insurance
  FreeVideoInverted video inverted
  FreeAudioInverted phone inverted
  FreeChatInverted messages-square inverted
  MyOfferIcon ticket-percent care
  Education graduation-cap insurance
  Health heart care
  TaxSubmission calculator savings
  Medical hospital health
  Hotel hotel savings
  OrderHistory package savings
  PolicyDueDate calendar-clock savings
  bestDeals badge-percent savings
  MedicineReminder alarm-clock health
  OrvantaSolutions umbrella insurance
  ServiceRequestTracker route insurance`;
const portalIcons = `
  MyAgentIcon contact-round care
  AnnualStatement file-chart-column savings
  coverage_details shield-plus health
  ReferAFriend users-round care
  OnlinePaymentSubmission banknote-arrow-up savings
  PolicyReinstatementOnlineSubmission refresh-cw health
  MaintenanceIcon wrench savings
  lifeCoverage umbrella insurance
  AccidentalCoverage ambulance care
  CriticalIllnessCoverage heart-pulse care
  Hospital hospital health
  WaiverofPremium hand-heart savings
  debitAuthIcon landmark savings
  agentIcon headset care`;
const supportIcons = `
  Help circle-question-mark insurance
  faq messages-square health
  hotline headset care
  office map-pinned savings
  findus map-pin savings`;
const consultationIcons = `
  freeDoctor heart-handshake care
  calender calendar-days inverted
  preferred user-star inverted`;
const lifeCardIcons = `
  discount badge-percent inverted
  family users-round inverted`;

function lines(name) {
  const code = readFileSync(`node_modules/lucide-react-native/dist/cjs/icons/${name}.js`, 'utf8');
  const nodes = new Function(`return ${/node: (\[[\s\S]*?\n {2}\])/.exec(code)[1]}`)();
  const attributes = ({ key: _key, ...rest }) =>
    Object.entries(rest)
      .map(([attribute, value]) => ` ${attribute}="${value}"`)
      .join('');
  return nodes.map(([tag, values]) => `<${tag}${attributes(values)}/>`).join('');
}

function draw(folder, icons) {
  mkdirSync(folder, { recursive: true });
  for (const line of icons.trim().split('\n')) {
    const [key, icon, tint] = line.trim().split(' ');
    const dot = tints[tint] ? `<circle cx="15" cy="15" r="9" fill="${tints[tint]}"/>` : '';
    const ink = tints[tint] ? '#0061a0' : '#fff';
    writeFileSync(
      `${folder}/${key}.svg`,
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${dot}<g fill="none" stroke="${ink}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${lines(icon)}</g></svg>\n`,
    );
  }
}
draw('src/features/shared/Shortcuts/pictures', dashboardIcons);
draw('src/features/policy/CustomerPortal/pictures', portalIcons);
draw('src/features/engagement/Support/pictures', supportIcons);
draw('src/features/vitalis/FreeDoctorConsultation/pictures', consultationIcons);
draw('src/features/vitalis/LifeCard/pictures', lifeCardIcons);
