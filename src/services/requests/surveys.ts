/*
 * Asks the survey vendor whether a user may be surveyed, with a signed request and an answer
 * reduced to a boolean.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { md5 } from '@/base/md5';
import { config } from '@/config';
import { postData } from '../httpClient';
import { record, text } from './readers';

const { FREQUENCY_URL, FREQUENCY_USER, FREQUENCY_NIF, FREQUENCY_PASSWORD } = config;

/**
 * The signature covers the same wave and user that `check` names, so both must come from the same
 * arguments. The order of the pieces and the short separators are part of the hashed text.
 */
const signature = (waveId: string, uuid: string) =>
  digestStringAsync(
    CryptoDigestAlgorithm.SHA256,
    `${FREQUENCY_USER}co${waveId}cen${FREQUENCY_NIF}ci${uuid}tp${md5(FREQUENCY_PASSWORD)}`,
  );

/** Whether the vendor wants this user surveyed now. Rejects on an invalid response. */
export async function mayBeSurveyed(waveId: string, uuid: string): Promise<boolean> {
  const { data } = await postData(FREQUENCY_URL, {
    client: { username: FREQUENCY_USER, calc_password: await signature(waveId, uuid), nif: FREQUENCY_NIF },
    check: { wave_id: waveId, internal_code: uuid },
  });
  // A status other than exactly "OK" gives false.
  return record({ status: text }).read(JSON.parse(text.read(data))).status === 'OK'; // a JSON string inside JSON
}
