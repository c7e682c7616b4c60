/*
 * Builds the verify and register endpoints from the configured API address.
 */
import { config } from '@/config';

const users = `${config.API_URL}/registration/v1/users`;
export const API_URL_VERIFY = `${users}/verify`;
export const API_URL_REGISTER = `${users}/register`;
