import { createHash } from 'node:crypto';
import { md5 } from './md5';

test('hashes texts of every length around the block size, and Bangla text', () => {
  const texts = ['গোপন শব্দ', ...Array.from({ length: 130 }, (_, length) => 'k'.repeat(length))];
  for (const text of texts) expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
});
