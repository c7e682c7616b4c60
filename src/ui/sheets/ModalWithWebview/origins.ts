import { config } from '@/config';

const { INSURER_URL, GROUP_URL, LIFEPLUS_URL, AROGGA_URL, MEDEASY_URL, SURVEY_URL } = config;
const partners = [LIFEPLUS_URL, AROGGA_URL, MEDEASY_URL, SURVEY_URL];

/** The sites whose pages open inside the app. */
export const WEBVIEW_ORIGINS = [INSURER_URL, GROUP_URL, ...config.WEBVIEW_ORIGINS.split(','), ...partners];

function originOf(address: string) {
  try {
    const { protocol, host } = new URL(address);
    return `${protocol}//${host}`;
  } catch {
    return undefined;
  }
}

const playStore = originOf(config.GOOGLE_PLAY_STORE_LINK);

/** Scheme and host must match in full: a foreign host may start with a known one. Store links always open outside. */
export function opensInside(address: string, origins: readonly string[]) {
  if (address.startsWith('about:')) return true;
  const origin = originOf(address);
  return !!origin && origin !== playStore && origins.some((known) => originOf(known) === origin);
}
