// Draws a picture as the sandbox's services send them: a colour, an object of an open icon set and, if wanted, two lines of text.
//   node scripts/pictures/poster.mjs sandbox/data/pictures/medicines.png 300x300 '#00aca0' pill '12% off' 'medicines at home'
import { readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';

const [, , out, size, colour, object, title = '', text = ''] = process.argv;
const [width, height] = size.split('x').map(Number);
const set = JSON.parse(readFileSync('node_modules/@iconify-json/fluent-emoji-flat/icons.json', 'utf8'));
const icon = set.icons[object];
if (!icon) throw new Error(`no such icon: ${object}`);
const face = readFileSync('node_modules/@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf', 'base64');

const isWide = width > 1.8 * height;
const side = title ? height * (isWide ? 0.7 : 0.42) : Math.min(width, height);
const unit = title ? Math.min(width / 13, height / 9) : 0;
const page = `<style>
  @font-face { font-family: F; src: url(data:font/ttf;base64,${face}) }
  body { margin: 0; height: 100vh; font: ${unit}px/1.15 F; color: #fff; background: ${colour}; overflow: hidden; position: relative }
  i { position: absolute; border-radius: 50%; background: #ffffff22; width: ${height * 1.1}px; height: ${height * 1.1}px; right: ${-height * 0.25}px; bottom: ${-height * 0.35}px }
  svg { position: absolute; width: ${side}px; height: ${side}px; ${title ? `right: ${unit}px; bottom: ${isWide ? (height - side) / 2 : unit}px` : `left: ${(width - side) / 2}px; top: ${(height - side) / 2}px`} }
  div { position: absolute; left: ${unit}px; top: ${isWide ? '50%' : `${unit}px`}; ${isWide ? 'transform: translateY(-50%);' : ''} max-width: ${isWide ? width - side - 3 * unit : width - 2 * unit}px }
  b { display: block; font-size: 1.6em }
</style>${title && '<i></i>'}<svg viewBox="0 0 32 32">${icon.body}</svg><div><b>${title}</b>${text}</div>`;

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
const tab = await browser.newPage({ viewport: { width, height } });
await tab.setContent(page);
await tab.evaluate(() => document.fonts.ready);
await tab.screenshot({ path: out });
await browser.close();
