/** PDF syntax characters, and letters that the standard PDF fonts lack. */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&').replace(/[^\x20-\x7e]/g, '-');

export const line = (face: 'F1' | 'F2', size: number, x: number, y: number, text: string) =>
  `BT /${face} ${size} Tf ${x} ${y} Td (${escaped(text)}) Tj ET`;

/** One A4 page with a heading and lines of label and value, as bare base64. */
export function pdf(title: string, rows: [label: string, value: string][]): string {
  const step = Math.min(22, 640 / rows.length); // a long list fits the page too
  const content = [
    '0 0.565 0.855 rg 0 782 595 60 re f 1 g',
    line('F2', 20, 50, 804, 'Orvanta'),
    '0.2 g',
    line('F2', 18, 50, 730, title),
    ...rows.flatMap(([label, value], index) => [
      line('F1', 11, 50, 690 - index * step, label),
      line('F2', 11, 230, 690 - index * step, value),
    ]),
  ];
  return page(content, 595, 842);
}

/** One page of drawing commands, as bare base64. */
export function page(commands: string[], width: number, height: number): string {
  const content = commands.join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1').toString('base64');
}
