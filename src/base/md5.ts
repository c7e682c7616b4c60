// Written out because no installed library serves: expo-crypto has MD5 on phones only. In a browser it calls Web Crypto,
// which has no MD5.

const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const SINES = Array.from({ length: 64 }, (_, step) => Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32));
/** Which word of a block a round's step takes: factor and start. */
const ORDERS = [
  [1, 0],
  [5, 1],
  [3, 5],
  [7, 0],
] as const;

const mixes = [
  (b: number, c: number, d: number) => (b & c) | (~b & d),
  (b: number, c: number, d: number) => (b & d) | (c & ~d),
  (b: number, c: number, d: number) => b ^ c ^ d,
  (b: number, c: number, d: number) => c ^ (b | ~d),
] as const;

/** The text's bytes in little-endian words, with a one behind them and their number of bits at the end. */
function wordsOf(text: string) {
  const bytes = [...new TextEncoder().encode(text), 0x80];
  const words = new Int32Array(((bytes.length + 7 + 64) >> 6) * 16);
  bytes.forEach((byte, index) => {
    words[index >> 2] = (words[index >> 2] ?? 0) | (byte << ((index % 4) * 8));
  });
  words[words.length - 2] = (bytes.length - 1) * 8;
  return words;
}

/** In hexadecimal digits. For services that still ask for it: it keeps no secret. */
export function md5(text: string) {
  const words = wordsOf(text);
  const sums = Int32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d] = sums as unknown as [number, number, number, number];
    SINES.forEach((sine, step) => {
      const round = (step >> 4) as 0 | 1 | 2 | 3;
      const [factor, start] = ORDERS[round];
      const word = words[block + ((factor * step + start) % 16)] ?? 0;
      const sum = (a + mixes[round](b, c, d) + sine + word) | 0;
      const shift = SHIFTS[round * 4 + (step % 4)] ?? 0;
      [a, b, c, d] = [d, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0, b, c];
    });
    [a, b, c, d].forEach((value, index) => {
      sums[index] = (sums[index] ?? 0) + value;
    });
  }
  return [...new Uint8Array(sums.buffer)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
}
