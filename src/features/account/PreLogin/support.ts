import { config } from '@/config';
import { call } from '@/platform/callHotline';

export const callSupport = () => call(config.SECOND_MARKET.CALL_CENTER);
