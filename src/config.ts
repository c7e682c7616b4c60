import { sandboxAddress as sandbox } from './sandboxAddress';

/** Every setting of the build. Without one, the app talks to the sandbox. */
export const config = {
  API_URL: process.env.EXPO_PUBLIC_API_URL ?? sandbox,
  Policy_API_URL: process.env.EXPO_PUBLIC_POLICY_API_URL ?? sandbox,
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
  FREQUENCY_URL: process.env.EXPO_PUBLIC_FREQUENCY_URL ?? `${sandbox}/survey/frequency`,
  /** Partners' shops and booking pages, which open inside the app. */
  AROGGA_URL: process.env.EXPO_PUBLIC_AROGGA_URL ?? `${sandbox}/arogga`,
  MEDEASY_URL: process.env.EXPO_PUBLIC_MEDEASY_URL ?? `${sandbox}/medeasy`,
  LIFEPLUS_URL: process.env.EXPO_PUBLIC_LIFEPLUS_URL ?? `${sandbox}/lifeplus`,
  /** Six digits by which Arogga knows the app. */
  PARTNER_REFERRAL: process.env.EXPO_PUBLIC_PARTNER_REFERRAL ?? '000000',
  PARTNER_ACCESS_TOKEN: process.env.EXPO_PUBLIC_PARTNER_ACCESS_TOKEN ?? 'sandbox-preview',
  SHOW_FEATURE_FLAG: process.env.EXPO_PUBLIC_SHOW_FEATURE_FLAG ?? 'true',
  APPLE_STORE_LINK: process.env.EXPO_PUBLIC_APPLE_STORE_LINK ?? 'https://apps.apple.com/app/id0000000000',
  GOOGLE_PLAY_STORE_LINK:
    process.env.EXPO_PUBLIC_GOOGLE_PLAY_STORE_LINK ??
    'https://play.google.com/store/apps/details?id=com.orvanta.kestrel',
  /** The number that the app dials; the texts name it too. */
  HOTLINE: process.env.EXPO_PUBLIC_HOTLINE ?? '12345',
  /** Opens the developers' page of sample profiles. */
  DEVELOPER_PAGES: process.env.EXPO_PUBLIC_DEVELOPER_PAGES ?? String(__DEV__),
};
