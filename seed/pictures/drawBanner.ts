import { readFileSync } from 'node:fs';
import { drawShip } from './drawShip';

/** A picture cannot use the page's fonts: it brings them along. */
const FONTS = ['core', 'turkish']
  .map((part) => {
    const file = new URL(`../../components/ui/fonts/inter-${part}.woff2`, import.meta.url);
    return `@font-face{font-family:"${part}";font-weight:400 900;src:url(data:font/woff2;base64,${readFileSync(file, 'base64')})}`;
  })
  .join('');

/** A sponsor's words beside a ship, in the shape in which the home shows them. */
export function drawBanner(title: string, line: string, shipType: string, turn: number): string {
  const ship = drawShip(shipType, turn).replace(
    /width="\d+" height="\d+"/,
    'x="330" width="630" height="300" preserveAspectRatio="xMidYMid slice"',
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 300" width="960" height="300" font-family="core, turkish, Helvetica, Arial, sans-serif" fill="#fff"><defs><style>${FONTS}</style><linearGradient id="fade"><stop offset=".36" stop-color="#0b2f4a"/><stop offset=".75" stop-color="#0b2f4a" stop-opacity=".3"/><stop offset="1" stop-color="#0b2f4a" stop-opacity="0"/></linearGradient></defs>
${ship}<path d="M0 0h960v300H0z" fill="url(#fade)"/><path d="M72 92h44v6H72z" fill="#f97316"/>
<text x="72" y="154" font-size="42" font-weight="700">${title}</text><text x="72" y="200" font-size="25" opacity=".9">${line}</text></svg>`;
}
