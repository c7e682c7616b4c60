// Draws the app's icons, launch picture and favicon into assets/ from the bird of the logo: node scripts/pictures/icons.mjs
import { readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';

const logo = readFileSync('src/features/account/AppIntro/pictures/KestrelLogoVertical.svg', 'utf8');
const bird = logo.split('\n').slice(1, 5).join(''); // two wings, the body and the eye; the name follows
const shape = bird.replaceAll(/fill="#(?!ffffff)\w+"/g, 'fill="#fff"');
const silhouette = `<mask id="eye">${shape.replace('fill="#ffffff"', 'fill="#000"')}</mask><rect width="224" height="236" fill="#fff" mask="url(#eye)"/>`;

/** `share` is the bird's share of the width; launchers cut off up to a third of an adaptive icon. */
const pictures = {
  icon: { size: 1024, share: 0.74, ground: '#fff' },
  'adaptive-icon': { size: 1024, share: 0.5 },
  'monochrome-icon': { size: 1024, share: 0.5, drawing: silhouette },
  splash: { size: 1024, share: 1 },
  notification: { size: 96, share: 0.96, drawing: silhouette },
  favicon: { size: 96, share: 1 },
};

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
for (const [name, { size, share, ground = 'none', drawing = bird }] of Object.entries(pictures)) {
  const side = 192 / share; // the bird is 192 wide, and its middle is at 112, 85.5
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(`<body style="margin:0;background:${ground}">
    <svg viewBox="${112 - side / 2} ${85.5 - side / 2} ${side} ${side}" width="${size}" height="${size}">${drawing}</svg>`);
  await page.screenshot({ path: `assets/${name}.png`, omitBackground: true });
}
await browser.close();
