import { gzipSync } from 'node:zlib';

const KIB = 1024;
/** What a phone on a slow line gets in half a second. */
const PICTURE = 20 * KIB;
/** Until a page can be used that guests open; the job feed does the most at once. */
const SCRIPT = 130 * KIB;
const LARGER = { '(app)/jobs': 160 * KIB };
/** Other screens serve people who are signed in. They need the document client too, which does not count. */
const SIGNED_IN_SCRIPT = 160 * KIB;
const DOCUMENT_CLIENT = /^(@firebase\/|firebase$|re2js$|idb$)/;
/** As long as the addresses of each project: what passes here has to pass at a deployment too. */
const SETTINGS = 'services/settings.ts';
const IDLE_SHARE = 0.1;

const NAMED = 6;
const kib = (bytes) => Math.round(bytes / KIB);
const sizeOf = (parts) => parts.reduce((sum, [, bytes]) => sum + bytes, 0);
const heaviest = (parts) =>
  [...parts]
    .sort((a, b) => b[1] - a[1])
    .slice(0, NAMED)
    .filter(([, bytes]) => kib(bytes) > 0)
    .map(([name, bytes]) => `${name} ${kib(bytes)}`)
    .join(', ');

/** Says so when a written page keeps the visitor waiting for its first picture. */
export function pictureFaults(file, html) {
  const size = gzipSync(html).length;
  if (size <= PICTURE) return [];
  const cut = (pattern) => html.match(pattern)?.join('') ?? '';
  const parts = Object.entries({
    drawings: cut(/<svg.*?<\/svg>/gs),
    styles: cut(/<style>.*?<\/style>/gs),
    'text and other markup': html.replace(/<(svg|style)\b.*?<\/\1>/gs, ''),
  }).map(([name, text]) => [name, gzipSync(text).length]);
  return [
    `${file} needs ${kib(size)} KiB before its first picture, at most ${kib(PICTURE)} are allowed: ${heaviest(parts)}. Draw what lies below the window once the page can be used, as components/website/landing/useLowerPart.ts does.`,
  ];
}

function scriptFault(route, weight, isForGuests, base) {
  const counted = weight.parts.filter(
    ([name]) => name !== SETTINGS && (isForGuests || !DOCUMENT_CLIENT.test(name)),
  );
  const limit = isForGuests ? (LARGER[route] ?? SCRIPT) : SIGNED_IN_SCRIPT;
  const size = sizeOf(counted);
  if (size <= limit) return [];
  const common = new Map(base.parts);
  const own = counted.map(([name, bytes]) => [name, bytes - (common.get(name) ?? 0)]);
  return [
    `routes/${route}.tsx needs ${kib(size)} KiB of script until it can be used, at most ${kib(limit)} are allowed. Besides the ${kib(sizeOf(base.parts))} that every page starts with: ${heaviest(own)}. Fetch on demand what a visitor does not need at once (components/ui/onDemand.tsx).`,
  ];
}

function idleFault(route, { parts, idle }) {
  if (sizeOf(idle) <= IDLE_SHARE * sizeOf(parts)) return [];
  return [
    `routes/${route}.tsx loads ${kib(sizeOf(idle))} KiB of script that it never uses, more than a tenth of the whole: ${heaviest(idle)}. These modules travel in files that it needs: see build/chunks.ts.`,
  ];
}

/** Judges what build/screenWeights.ts has noted; `forGuests` are the routes of the written pages. */
export function scriptFaults(weights, forGuests) {
  const base = Object.values(weights).reduce((a, b) => (sizeOf(a.parts) < sizeOf(b.parts) ? a : b));
  return Object.entries(weights).flatMap(([route, weight]) => [
    ...scriptFault(route, weight, forGuests.has(route), base),
    ...idleFault(route, weight),
  ]);
}
