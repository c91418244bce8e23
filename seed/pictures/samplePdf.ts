import { foldTurkish } from '@/utils/text/foldTurkish';

/** A page that says what it is; it stands for the papers of the demo seafarers. */
export function samplePdf(title: string): string {
  const plain = foldTurkish(title)
    .replace(/[^a-z ]/g, '')
    .toUpperCase(); // the font has no Turkish letters
  return pdfOf(`BT /F1 24 Tf 72 720 Td (${plain}) Tj /F1 14 Tf 0 -30 Td (ORNEK BELGE - KELDO) Tj ET`);
}

/** A table, as ships' particulars are: two labels with their values in a line. */
export function tablePdf(title: string, rows: readonly (readonly string[])[]): string {
  const write = (text: string, x: number, y: number) =>
    `BT /F1 9 Tf ${x} ${y} Td (${text.replace(/[()\\]/g, '\\$&')}) Tj ET`;
  const cells = rows.flatMap((cells, row) =>
    cells.map((text, column) => write(text, [50, 170, 310, 440][column]!, 740 - row * 18)),
  );
  return pdfOf([write(title, 50, 780), ...cells].join('\n'));
}

function pdfOf(page: string): string {
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${page.length}>>stream\n${page}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica-Bold>>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  return `${file}xref\n0 ${places.length + 1}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${places.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
}
