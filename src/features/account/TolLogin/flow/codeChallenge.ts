import { getRandomValues } from 'expo-crypto';

const letters = 'abcdefghijklmnopqrstuvwxyz1234567890';
const length = 42;

/** The cyrb53 hash: 53 bits of a text. */
function cyrb53(text: string, seed: number) {
  let low = 0xdeadbeef ^ seed;
  let high = 0x41c6ce57 ^ seed;
  for (let index = 0; index < text.length; index++) {
    low = Math.imul(low ^ text.charCodeAt(index), 2654435761);
    high = Math.imul(high ^ text.charCodeAt(index), 1597334677);
  }
  low = Math.imul(low ^ (low >>> 16), 2246822507) ^ Math.imul(high ^ (high >>> 13), 3266489909);
  high = Math.imul(high ^ (high >>> 16), 2246822507) ^ Math.imul(low ^ (low >>> 13), 3266489909);
  return 4294967296 * (2097151 & high) + (low >>> 0);
}

const seed = () => Math.floor(Math.random() * 1000);

/** A fresh secret that later proves that the same app redeems the code: the same text is challenge and verifier. */
export function createCodeChallenge() {
  let secret = '';
  while (secret.length < length)
    // Bytes past the last whole round would favour the first letters.
    for (const byte of getRandomValues(new Uint8Array(length - secret.length)))
      if (byte < 252) secret += letters[byte % letters.length];
  return `${cyrb53(secret, seed())}${secret}${cyrb53('', seed())}`;
}
