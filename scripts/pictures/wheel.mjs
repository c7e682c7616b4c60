// Draws the pictures of the care pathways: a ring of four parts with line icons (lucide, ISC), each picture with its own part in colour. The heading is in the middle: node scripts/pictures/wheel.mjs
import { readFileSync, writeFileSync } from 'node:fs';

const folder = 'src/features/vitalis/DashBoardVitalis/pictures';
/** Clockwise from the top. */
const parts = [
  ['PreventionEarlyDignosis', 'shield-check', '#007abc'],
  ['AccessToTreatment', 'stethoscope', '#0061a0'],
  ['OngoingCare', 'calendar-heart', '#a4ce4e'],
  ['FinancialSupport', 'hand-coins', '#00aca0'],
];
const MIDDLE = 160;
const RADIUS = 129;
const WIDTH = 54;
const GAP = 2.5;

function lines(name) {
  const code = readFileSync(`node_modules/lucide-react-native/dist/cjs/icons/${name}.js`, 'utf8');
  const nodes = new Function(`return ${/node: (\[[\s\S]*?\n {2}\])/.exec(code)[1]}`)();
  const attributes = ({ key: _key, ...rest }) =>
    Object.entries(rest)
      .map(([attribute, value]) => ` ${attribute}="${value}"`)
      .join('');
  return nodes.map(([tag, values]) => `<${tag}${attributes(values)}/>`).join('');
}

function at(degrees) {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return [Math.cos(angle), Math.sin(angle)].map((way) => (MIDDLE + RADIUS * way).toFixed(1));
}

function part([, icon, colour], index, isLit) {
  const from = index * 90;
  const [x, y] = at(from + 45).map((place) => place - 16);
  return `<path d="M${at(from + GAP)}A${RADIUS} ${RADIUS} 0 0 1 ${at(from + 90 - GAP)}" fill="none" stroke="${colour}" stroke-width="${WIDTH}"${isLit ? '' : ' opacity=".18"'}/>
<g transform="translate(${x} ${y}) scale(1.333)" fill="none" stroke="${isLit ? '#fff' : colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${lines(icon)}</g>`;
}

for (const name of ['AllVitalis', ...parts.map(([key]) => key)])
  writeFileSync(
    `${folder}/${name}.svg`,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 320">${parts.map((entry, index) => part(entry, index, name === 'AllVitalis' || name === entry[0])).join('\n')}</svg>\n`,
  );
