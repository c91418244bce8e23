/*
 * Draws a ship at sea as an SVG, with its shape taken from the vessel type and its variety from a
 * number. drawShip picks weather and hull colour by remainder, lets onDeck choose what stands
 * above the hull, and paints sky, coast, sea, ship and front waves in that order. The deck pieces
 * share one coordinate system with HULL, whose deck lies at y 150. Nothing is random, so equal
 * arguments give the same picture.
 */
import { categorizeVesselType } from '@/utils/ships/vesselTypes';

/** Sky from top to horizon, against which white decks show; haze on the coast, water from horizon to front. */
const WEATHERS = [
  { sky: ['#7dd3fc', '#b6e3fc', '#d3ecfd'], coast: '#8fd0f5', sea: ['#38bdf8', '#0369a1'] },
  { sky: ['#93c5fd', '#fed7aa', '#ffedd5'], coast: '#93c5fd', sea: ['#60a5fa', '#1e40af'] },
  { sky: ['#a9b8ca', '#c3cfdc', '#d9e2eb'], coast: '#aebccc', sea: ['#7dd3fc', '#0c4a6e'] },
] as const;

const HULLS = ['#0b3a5b', '#7f2d24', '#1f2937', '#0f766e', '#ea580c', '#1e3a8a'];
const BOXES = ['#0369a1', '#b4432f', '#94a3b8', '#ea580c', '#f1f5f9', '#38bdf8', '#0c4a6e'];

/**
 * Stern on the left, bow rising to the right. drawShip uses the same outline for the fill and as
 * the clip for the band near the keel, so both follow a change here.
 */
const HULL = 'M52 150H318C330 150 338 144 352 138 347 158 340 172 330 186H74C62 180 55 168 52 150Z';

const bridge = (funnel: string) =>
  `<path d="M76 102h38v48H76z" fill="#f8fafc"/><path d="M102 102h12v48h-12z" fill="#dbe5ef"/><path d="M69 94h54v11H69z" fill="#fff"/><path d="M72 97h48v4H72z" fill="#0c4a6e"/><path d="M80 114h28M80 124h28M80 134h28" stroke="#64748b" stroke-width="2.4" stroke-dasharray="3 4"/><path d="M60 110h13v40H60z" fill="${funnel}"/><path d="M60 116h13v6H60z" fill="#fff" opacity=".9"/><path d="M96 94V78M90 84h12" stroke="#e2e8f0" stroke-width="2"/>`;

/**
 * Eleven stacks from x 126 to 317.6, just short of the deck's end at 318.
 */
const boxes = (turn: number) =>
  Array.from({ length: 11 }, (_, row) => {
    // Heights run from 2 to 5. With turn 0 the first stacks are 2, 3, 4 and 5 high, then 2 again.
    const height = 2 + ((row * 5 + turn) % 4);
    // Levels climb by 10 with boxes 9.2 high, which leaves a thin gap. Colour steps of 3 along and
    // 2 up, taken modulo 7, keep touching neighbours different: row 1, level 1, turn 0 gives index
    // 5.
    return Array.from(
      { length: height },
      (_, level) =>
        `<path d="M${126 + row * 17.5} ${141 - level * 10}h16.6v9.2h-16.6z" fill="${BOXES[(row * 3 + level * 2 + turn) % BOXES.length]}"/>`,
    ).join('');
  }).join('');

const hatches = [0, 1, 2, 3, 4]
  .map((hold) => `<path d="M${130 + hold * 38} 150v-9h28v9z" fill="${hold % 2 ? '#d6dee8' : '#c2cedb'}"/>`)
  .join('');
/**
 * Each crane stands in the middle of a gap between hatches, such as 163 between 158 and 168; move
 * both together.
 */
const cranes = [163, 201, 239, 277]
  .map((x) => `<path d="M${x} 150v-42M${x} 112l24 14" stroke="#fbbf24" stroke-width="3.4"/>`)
  .join('');

const pipes =
  '<g stroke="#cbd5e1" stroke-width="2.4" fill="none"><path d="M128 144h186M128 139h186M168 150v-11M210 150v-11M252 150v-11M294 150v-11"/><path d="M206 144v-34l26-10" stroke="#f8fafc" stroke-width="3"/><path d="M222 150v-18h12v18" stroke="#fb923c"/></g><path d="M308 150v-30" stroke="#f8fafc" stroke-width="3"/>';
/**
 * The circles reach down to y 166, below the deck. The hull is painted afterwards and hides that
 * part, leaving domes.
 */
const domes = [150, 196, 242, 288]
  .map(
    (x) =>
      `<circle cx="${x}" cy="146" r="20" fill="#f1f5f9"/><path d="M${x} 126v24" stroke="#cbd5e1" stroke-width="2"/>`,
  )
  .join('');

const decks =
  '<path d="M58 152v-48q0-5 5-5h237q26 2 40 40l4 12z" fill="#f8fafc"/><path d="M58 128h274l8 12H58z" fill="#0ea5e9"/><path d="M70 112h196" stroke="#94a3b8" stroke-width="4" stroke-dasharray="8 6"/><path d="M262 99V85h34v14z" fill="#fff"/><path d="M264 89h32" stroke="#0c4a6e" stroke-width="4"/><path d="M96 99V81h18v18z" fill="#0369a1"/>';
const workDeck =
  '<path d="M60 146h150" stroke="#fbbf24" stroke-width="3"/><path d="M110 148v-10h30v10zM156 148v-8h22v8z" fill="#94a3b8"/><path d="M86 148v-40l28-16" stroke="#f8fafc" stroke-width="4" fill="none"/><path d="M222 150V92h70q14 24 26 58z" fill="#f8fafc"/><path d="M228 84h56v14h-56z" fill="#fff"/><path d="M230 88h56v5h-56z" fill="#0c4a6e"/><path d="M230 110h62M230 124h70" stroke="#64748b" stroke-width="3" stroke-dasharray="4 5"/><path d="M250 84V64M243 72h14" stroke="#e2e8f0" stroke-width="2.4"/>';

/**
 * Gas carriers are matched on the type's text before the category is asked for, so they get domes
 * whatever category they fall in. Types that match no branch end with workDeck.
 */
function onDeck(type: string, turn: number): string {
  // Four places ahead of the hull colour in a list of six, so funnel and hull never match: turn 0
  // gives index 4 against 0.
  const funnel = HULLS[(turn + 4) % HULLS.length]!;
  if (/l[np]g/i.test(type)) return domes + bridge(funnel);
  const category = categorizeVesselType(type);
  if (category === 'container') return boxes(turn) + bridge(funnel);
  if (category === 'tanker') return pipes + bridge(funnel);
  if (category === 'bulk') return hatches + cranes + bridge(funnel);
  if (category === 'general_cargo') return hatches + bridge(funnel);
  return category === 'ro-ro' || category === 'passenger_yacht' ? decks : workDeck;
}

/**
 * Runs from top to bottom with evenly spread stops: three colours land at 0, 0.5 and 1. It needs
 * at least two, since one would divide zero by zero.
 */
const gradient = (id: string, colours: readonly string[]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${colours.map((colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`).join('')}</linearGradient>`;

/** A ship of this type at sea, hull and bridge in the upper half. `turn` varies weather and colours. */
export function drawShip(type: string, turn: number): string {
  // Expects a whole number from 0 up; a negative remainder finds no weather and the destructuring
  // throws. Turns 0 and 3 share the weather but not the hull.
  const { sky, coast, sea } = WEATHERS[turn % WEATHERS.length]!;
  const hull = HULLS[turn % HULLS.length];
  // The ids are unique only within one picture, so several of these placed inline in one page
  // would clash.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 36 400 240" width="800" height="480"><defs>${gradient('s', sky)}${gradient('w', sea)}<clipPath id="h"><path d="${HULL}"/></clipPath></defs>
<path d="M0 0h400v176H0z" fill="url(#s)"/><g fill="#fde68a"><circle cx="150" cy="90" r="19" opacity=".4"/><circle cx="150" cy="90" r="12"/></g><path d="M0 168c40-18 74-10 104-22s64 4 102 12 94-10 134-2 44 4 60-2v22H0z" fill="${coast}" opacity=".65"/><path d="M0 168h400v108H0z" fill="url(#w)"/>
<g transform="translate(0 -2)">${onDeck(type, turn)}<path d="${HULL}" fill="${hull}"/><path d="M50 174h310v16H50z" fill="${hull === '#7f2d24' ? '#0f172a' : '#b4432f'}" clip-path="url(#h)"/><path d="M52 150H318C330 150 338 144 352 138" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="1.6"/></g>
<path d="M0 186q25-7 50 0t50 0 50 0 50 0 50 0 50 0 50 0 50 0v90H0z" fill="${sea[1]}" opacity=".55"/><path d="M-20 202q30-8 60 0t60 0 60 0 60 0 60 0 60 0 60 0v74H0z" fill="${sea[1]}" opacity=".6"/><path d="M344 182q16-3 26 3M60 190h36M150 196h60M252 204h44" stroke="#fff" stroke-opacity=".45" stroke-width="2" stroke-linecap="round" fill="none"/></svg>`;
}
