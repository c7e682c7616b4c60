import { config } from '../../../config';
import { promptCall } from '../../../platform/callHotline';

export const callSupport = () => promptCall(config.SECOND_MARKET.CALL_CENTER);
