import { sandboxAddress as sandbox } from './sandboxAddress';

const API_URL = process.env.EXPO_PUBLIC_API_URL ?? sandbox;
const Policy_API_URL = process.env.EXPO_PUBLIC_POLICY_API_URL ?? sandbox;
const talksToSandbox = API_URL === sandbox && Policy_API_URL === sandbox;

/**
 * Every setting of the build; `.env.example` lists them too. Without one, the app talks to the sandbox. A release build
 * stops if a URL with such a default is missing: see `scripts/releaseCheck.js`.
 */
export const config = {
  API_URL,
  Policy_API_URL,
  PING_URL: process.env.EXPO_PUBLIC_PING_URL ?? sandbox,
  PING_CLIENT_ID: process.env.EXPO_PUBLIC_PING_CLIENT_ID ?? 'kestrel',
  /** The resource that a login at the identity provider asks a token for. */
  PING_RESOURCE: process.env.EXPO_PUBLIC_PING_RESOURCE ?? 'https://api.example.test',
  CUSTOM_AUTH_USERNAME: process.env.EXPO_PUBLIC_CUSTOM_AUTH_USERNAME ?? 'kestrel-app',
  CUSTOM_AUTH_PASSWORD: process.env.EXPO_PUBLIC_CUSTOM_AUTH_PASSWORD ?? 'sandbox',
  ZAYNAX_HOSTNAME: process.env.EXPO_PUBLIC_ZAYNAX_HOSTNAME ?? sandbox,
  ZAYNAX_MEET_HOSTNAME: process.env.EXPO_PUBLIC_ZAYNAX_MEET_HOSTNAME ?? sandbox,
  SURVEY_URL: process.env.EXPO_PUBLIC_SURVEY_URL ?? `${sandbox}/survey`,
  SURVEY_USER: process.env.EXPO_PUBLIC_SURVEY_USER ?? 'kestrel',
  SURVEY_NIF: process.env.EXPO_PUBLIC_SURVEY_NIF ?? 'sandbox',
  SURVEY_CENTRO: process.env.EXPO_PUBLIC_SURVEY_CENTRO ?? 'sandbox',
  /** The survey vendor's key for each survey; part of the survey's URL. */
  SURVEY_PASSES: {
    DOCTOR_VIDEO:
      process.env.EXPO_PUBLIC_SURVEY_PASS_DOCTOR_VIDEO ??
      '3c9e07a1f54b28d6e0b7c4193a5f8e2d61c07b94e3a82f5d0c6b19e74a3f028d',
    DOCTOR_CHAT:
      process.env.EXPO_PUBLIC_SURVEY_PASS_DOCTOR_CHAT ??
      '1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e1e',
    AUDIO_CALL:
      process.env.EXPO_PUBLIC_SURVEY_PASS_AUDIO_CALL ??
      '2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d2d',
    DIABETES:
      process.env.EXPO_PUBLIC_SURVEY_PASS_DIABETES ??
      '3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c3c',
    LIFE_CARD:
      process.env.EXPO_PUBLIC_SURVEY_PASS_LIFE_CARD ??
      '4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b4b',
    BMI: process.env.EXPO_PUBLIC_SURVEY_PASS_BMI ?? '5d0f8a3c6e19b27d4f0a8c3e61b9d27f4a0c8e36b1d9f27a4c0e83b6d1f92a47',
    BLOOD_SUGAR:
      process.env.EXPO_PUBLIC_SURVEY_PASS_BLOOD_SUGAR ??
      '5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a5a',
    HOMEPAGE:
      process.env.EXPO_PUBLIC_SURVEY_PASS_HOMEPAGE ??
      '2b7e4c91f06a3d85b2e7c40f91a6d38e5b2c7f04a19d6e38b5c2f74a09e1d63b',
    CARDIAC:
      process.env.EXPO_PUBLIC_SURVEY_PASS_CARDIAC ?? '9e4a1d7c30f68b25e9a4d1c73f06b82e5a9d4c17f30e6b28a5d9c41e7f03b62d',
  },
  /** The vendor's service that says who may be asked now, and the app's account there. */
  FREQUENCY_URL: process.env.EXPO_PUBLIC_FREQUENCY_URL ?? `${sandbox}/survey/frequency`,
  FREQUENCY_USER: process.env.EXPO_PUBLIC_FREQUENCY_USER ?? 'kestrel',
  FREQUENCY_NIF: process.env.EXPO_PUBLIC_FREQUENCY_NIF ?? 'sandbox',
  FREQUENCY_PASSWORD: process.env.EXPO_PUBLIC_FREQUENCY_PASSWORD ?? 'sandbox',
  /** Partners' shops and booking pages, which open inside the app. */
  AROGGA_URL: process.env.EXPO_PUBLIC_AROGGA_URL ?? `${sandbox}/arogga`,
  MEDEASY_URL: process.env.EXPO_PUBLIC_MEDEASY_URL ?? `${sandbox}/medeasy`,
  LIFEPLUS_URL: process.env.EXPO_PUBLIC_LIFEPLUS_URL ?? `${sandbox}/lifeplus`,
  /** Further sites of the insurer that open inside the app: claims, payment, solutions, …; separated by commas. */
  WEBVIEW_ORIGINS: process.env.EXPO_PUBLIC_WEBVIEW_ORIGINS ?? sandbox,
  /** Six digits by which Arogga knows the app. */
  PARTNER_REFERRAL: process.env.EXPO_PUBLIC_PARTNER_REFERRAL ?? '000000',
  PARTNER_ACCESS_TOKEN: process.env.EXPO_PUBLIC_PARTNER_ACCESS_TOKEN ?? 'sandbox-preview',
  /** The sources that the health tools cite, for iOS. */
  BMI_CITATION_URL: process.env.EXPO_PUBLIC_BMI_CITATION_URL ?? `${sandbox}/citations/bmi`,
  CARDIAC_CITATION_URL: process.env.EXPO_PUBLIC_CARDIAC_CITATION_URL ?? `${sandbox}/citations/cardiac`,
  DIABETES_CITATION_URL: process.env.EXPO_PUBLIC_DIABETES_CITATION_URL ?? `${sandbox}/citations/diabetes`,
  SHOW_FEATURE_FLAG: process.env.EXPO_PUBLIC_SHOW_FEATURE_FLAG ?? String(talksToSandbox),
  APPLE_STORE_LINK: process.env.EXPO_PUBLIC_APPLE_STORE_LINK ?? 'https://apps.apple.com/app/id0000000000',
  GOOGLE_PLAY_STORE_LINK:
    process.env.EXPO_PUBLIC_GOOGLE_PLAY_STORE_LINK ??
    'https://play.google.com/store/apps/details?id=com.orvanta.kestrel',
  /** The number that the app dials; the texts name it too. */
  HOTLINE: process.env.EXPO_PUBLIC_HOTLINE ?? '12345',
  /** The number of the free audio consultation; the terms name it too. */
  DOCTOR_HOTLINE: process.env.EXPO_PUBLIC_DOCTOR_HOTLINE ?? '12346',
  /** The insurer's pages for policies, claims and payments, which open inside the app. */
  MY_POLICY_PAGE: process.env.EXPO_PUBLIC_MY_POLICY_PAGE ?? `${sandbox}/orvanta/my-policy`,
  CLAIMS_PAGE: process.env.EXPO_PUBLIC_CLAIMS_PAGE ?? `${sandbox}/orvanta/claims`,
  PAY_PREMIUM_PAGE: process.env.EXPO_PUBLIC_PAY_PREMIUM_PAGE ?? `${sandbox}/orvanta/pay-premium`,
  PAYMENT_URL: process.env.EXPO_PUBLIC_PAYMENT_URL ?? `${sandbox}/orvanta`,
  /** "Pay Now" among a policy's shortcuts (a short link), and beside its due date. */
  PAY_NOW_LINK: process.env.EXPO_PUBLIC_PAY_NOW_LINK ?? `${sandbox}/orvanta/pay-now`,
  ONLINE_PAYMENT_PAGE: process.env.EXPO_PUBLIC_ONLINE_PAYMENT_PAGE ?? `${sandbox}/orvanta/onlinepay`,
  /** The automatic bank debit: "Add EFT Now" of a policy (a short link), and "EFT Debit Authorization". */
  EFT_ENROLMENT_LINK: process.env.EXPO_PUBLIC_EFT_ENROLMENT_LINK ?? `${sandbox}/orvanta/eft-enrolment`,
  EFT_PAGE: process.env.EXPO_PUBLIC_EFT_PAGE ?? `${sandbox}/orvanta/automatic-debit`,
  SOLUTIONS_PAGE: process.env.EXPO_PUBLIC_SOLUTIONS_PAGE ?? `${sandbox}/orvanta/solutions/`,
  /** Where a claim is submitted online, and the forms for one on paper. */
  CLAIM_PORTAL_PAGE: process.env.EXPO_PUBLIC_CLAIM_PORTAL_PAGE ?? `${sandbox}/orvanta/claim-submission`,
  CLAIM_FORMS: {
    DEATH_BANGLA: process.env.EXPO_PUBLIC_CLAIM_FORM_DEATH_BANGLA ?? `${sandbox}/claim-forms/death-bangla.pdf`,
    DEATH_ENGLISH: process.env.EXPO_PUBLIC_CLAIM_FORM_DEATH_ENGLISH ?? `${sandbox}/claim-forms/death-english.pdf`,
    SICKNESS_BANGLA: process.env.EXPO_PUBLIC_CLAIM_FORM_SICKNESS_BANGLA ?? `${sandbox}/claim-forms/sickness-bangla.pdf`,
    SICKNESS_ENGLISH:
      process.env.EXPO_PUBLIC_CLAIM_FORM_SICKNESS_ENGLISH ?? `${sandbox}/claim-forms/sickness-english.pdf`,
  },
  /** Where a payment goes on: card gateways, wallets and banks; separated by commas. */
  PAYMENT_ORIGINS: process.env.EXPO_PUBLIC_PAYMENT_ORIGINS ?? sandbox,
  /** The insurer's web site, and that of its group. */
  INSURER_URL: process.env.EXPO_PUBLIC_INSURER_URL ?? `${sandbox}/orvanta`,
  GROUP_URL: process.env.EXPO_PUBLIC_GROUP_URL ?? 'https://www.orvanta.example',
  /** Where customers of the insurer see to their policies online, and where forms are filled in that notifications link to. */
  ONLINE_SERVICE_URL: process.env.EXPO_PUBLIC_ONLINE_SERVICE_URL ?? `${sandbox}/orvanta`,
  FORMS_URL: process.env.EXPO_PUBLIC_FORMS_URL ?? `${sandbox}/forms`,
  /** What the support page opens; the privacy notice links to the contact page too. */
  FAQ_PAGE: process.env.EXPO_PUBLIC_FAQ_PAGE ?? `${sandbox}/orvanta/faq`,
  CONTACT_PAGE: process.env.EXPO_PUBLIC_CONTACT_PAGE ?? `${sandbox}/orvanta/contact`,
  BRANCHES_PAGE: process.env.EXPO_PUBLIC_BRANCHES_PAGE ?? `${sandbox}/orvanta/branches`,
  /** Offers that are recommended beside products. */
  RECOMMENDED_OFFERS: {
    TAX_BENEFIT: process.env.EXPO_PUBLIC_OFFER_TAX_BENEFIT ?? `${sandbox}/orvanta/tax-benefit`,
    HEALTH_CHECK: process.env.EXPO_PUBLIC_OFFER_HEALTH_CHECK ?? `${sandbox}/lifeplus/check-up`,
  },
  /** What users send to their friends: where the app is, and what a recommendation wins. */
  DOWNLOAD_PAGE: process.env.EXPO_PUBLIC_DOWNLOAD_PAGE ?? 'https://www.orvanta.example/app',
  REFERRAL_PAGE: process.env.EXPO_PUBLIC_REFERRAL_PAGE ?? 'https://www.orvanta.example/refer',
  /** Where a chat with a WhatsApp number begins; the number is added. */
  WHATSAPP_PAGE: process.env.EXPO_PUBLIC_WHATSAPP_PAGE ?? 'https://api.whatsapp.com/send',
  /** The paper form by which a policy gets an e-mail address. */
  EMAIL_FORM: process.env.EXPO_PUBLIC_EMAIL_FORM ?? 'PS-07',
  /** How to reach the office in Nepal. */
  SECOND_MARKET: {
    CALL_CENTER: process.env.EXPO_PUBLIC_SECOND_MARKET_CALL_CENTER ?? '+977 1 0000000',
    TOLL_FREE: process.env.EXPO_PUBLIC_SECOND_MARKET_TOLL_FREE ?? '1660 00 00000',
    PHONE: process.env.EXPO_PUBLIC_SECOND_MARKET_PHONE ?? '+977 1 0000001',
    FAX: process.env.EXPO_PUBLIC_SECOND_MARKET_FAX ?? '+977 1 0000002',
    EMAIL: process.env.EXPO_PUBLIC_SECOND_MARKET_EMAIL ?? 'care@np.orvanta.example',
    PAYMENT_PAGE: process.env.EXPO_PUBLIC_SECOND_MARKET_PAYMENT_PAGE ?? `${sandbox}/orvanta/pay-online`,
  },
  /** The mobile property at the analytics platform; without it nothing is measured. */
  ANALYTICS_APP_ID: process.env.EXPO_PUBLIC_ANALYTICS_APP_ID ?? '',
  /** Opens the developers' pages: the sample profiles and the gallery. */
  DEVELOPER_PAGES: process.env.EXPO_PUBLIC_DEVELOPER_PAGES ?? String(__DEV__),
};
