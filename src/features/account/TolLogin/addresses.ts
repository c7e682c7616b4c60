/*
 * Gathers login addresses: PING_URL comes straight from the configuration, and the three
 * forgot-password endpoints share one prefix under API_URL.
 */
import { config } from '@/config';

export const { PING_URL } = config;

const older = `${config.API_URL}/security/forgot-password`;
export const API_URL_FORGOTPASSWORD_VERIFY = `${older}/verify-account`;
export const API_URL_FORGOTPASSWORD_VERIFYOTP = `${older}/verify-otp`;
export const API_URL_FORGOTPASSWORD_SAVE = `${older}/save`;
