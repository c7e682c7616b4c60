// Composes a drawing from an open icon set (fluent-emoji-flat, MIT) on a soft shape in a brand tint:
//   node scripts/pictures/draw.mjs out.svg '#d6edfa' anatomical-heart,95,45,130 stethoscope,190,100,80,10
// Each object is name,x,y,size and an optional rotation in degrees, on a page of 320 × 220.
// A tint of "none" leaves the shape out, and one like "page:#d6edfa" fills the whole page. A .png extension writes a bitmap, for the images that servers send.
import { readFileSync, writeFileSync } from 'node:fs';

const [, , out, tint, ...objects] = process.argv;
const set = JSON.parse(readFileSync('node_modules/@iconify-json/fluent-emoji-flat/icons.json', 'utf8'));
const shape = 'M40 120C20 60 80 20 150 26s150 0 150 80-60 94-140 92S60 180 40 120Z';

function drawn(object) {
  const [name, x, y, size, turn = 0] = object.split(',');
  const icon = set.icons[name];
  if (!icon) throw new Error(`no such icon: ${name}; like it: ${like(name)}`);
  const width = icon.width ?? set.width ?? 32;
  return `<g transform="translate(${x} ${y}) rotate(${turn} ${size / 2} ${size / 2}) scale(${size / width})">${icon.body}</g>`;
}

const like = (name) =>
  Object.keys(set.icons)
    .filter((known) => name.split('-').some((word) => known.includes(word)))
    .slice(0, 20)
    .join(' ');

const [, page] = tint.split('page:');
const ground = tint === 'none' ? '' : `<path d="${page ? 'M0 0h320v220H0z' : shape}" fill="${page ?? tint}"/>`;
const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 220">${ground}${objects.map(drawn).join('')}</svg>`;

if (out.endsWith('.png')) {
  const { chromium } = await import('playwright-core');
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  const page = await browser.newPage({ viewport: { width: 320, height: 220 } });
  await page.setContent(`<body style="margin:0;background:#fff">${svg}</body>`);
  await page.screenshot({ path: out });
  await browser.close();
} else writeFileSync(out, svg);
