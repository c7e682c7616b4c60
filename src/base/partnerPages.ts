import { config } from '@/config';

const { AROGGA_URL, LIFEPLUS_URL, MEDEASY_URL, PARTNER_ACCESS_TOKEN, PARTNER_REFERRAL } = config;

/** Sites that a payment started inside the app may lead to. */
export const domains = config.PAYMENT_ORIGINS.split(',');

/** Where a premium is paid online. */
export const onlinePaymentPage = `${config.PAYMENT_URL}/onlinepay/ProvidePolicyInfo`;

/** Where the health partner books appointments with specialists. */
export const bookAppointmentEndpoint = `${LIFEPLUS_URL}/appointment-web-view/token=${PARTNER_ACCESS_TOKEN}`;

export const externalUrl = {
  arogga: `${AROGGA_URL}?refPartner=${PARTNER_REFERRAL}`,
  medEasy: `${MEDEASY_URL}?mk_activity_id=Orvanta&source=Orvanta`,
  diagnostics: `${LIFEPLUS_URL}/diagnostics-and-hospitals-web-view/token=${PARTNER_ACCESS_TOKEN}`,
  specialistDoctorConsultant: bookAppointmentEndpoint,
};
