import { foldWords } from '@/utils/text/foldWords';

/** "M/V", "M/T", "S/Y" and the like. */
const PREFIX = /^(?:m ?[vty]|s y|l[pn]g c) /;
/** Of Turkish, as people write them without an apostrophe: "Lodosta", "Adasındaki". */
const ENDING =
  '(?:(?<=[iu])n(?:[dt][ae](?:n|ki\\p{L}*)?|[aeiu])|[dt][ae](?:n|ki\\p{L}*)?|y?[aeiu]|n?[iu]n|y?l[ae])?';
/** Sister ships differ in it. */
const NUMBER = / (?:\d+|[ivx]+)$/;

/** With blanks around its number, and without its prefix. */
const bareName = (name: string) =>
  foldWords(name)
    .replace(/(?<=\p{L})(?=\d)|(?<=\d)(?=\p{L})/gu, ' ')
    .replace(PREFIX, '');

/** A number in front of these is none of a ship: "Lodos 2. kaptanı", "Lodos 3 kişi". */
const COUNTED =
  'kaptan|muhendis|makinist|zabit|engineer|officer|gun|hafta|ay|kisi|personel|day|week|month|crew';
const NUMBER_BEHIND = ` ?(?:\\d+(?! (?:${COUNTED}))|[ivx]+(?= ))`;

/** "ii" is no "i" with an ending, and "aday" no island but a candidate. */
const pattern = (name: string) => {
  const written = name.replaceAll(/ (?=\d)/g, ' ?');
  const ending = / [ivx]+$/.test(name) ? '' : ENDING;
  return new RegExp(` (?!aday)${written}${ending}(?= )(?!${NUMBER_BEHIND})`, 'gu');
};

interface Named {
  ships: string[];
  /** A sister ship of theirs that the fleet does not have. */
  missing?: string;
  /** What else the text says. */
  rest: string;
}

/** What people call a ship: of "ENGİN LODOS" and "ENGİN BORA" they leave out what all begin with. */
function callNames(fleet: readonly string[]): (ship: string) => string[] {
  const firstOf = (ship: string) => bareName(ship).split(' ', 1)[0];
  const shared = new Set(fleet.map(firstOf).filter((word, place, all) => all.indexOf(word) !== place));
  return (ship) => {
    const name = bareName(ship);
    const rest = name.replace(/^\S+ ?/, '');
    return [name, shared.has(firstOf(ship)) && /\p{L}{3}/u.test(rest) ? rest : ''].filter(Boolean);
  };
}

/**
 * The ships of a fleet that a text names, whatever its letters and endings. The longest name that fits wins; one without its
 * number stands for all sister ships.
 */
export function shipsIn(text: string, fleet: readonly string[]): Named {
  const namesOf = callNames(fleet);
  const sisterNamesOf = (ship: string) => namesOf(ship).map((name) => name.replace(NUMBER, ''));
  const names = [...new Set(fleet.flatMap((ship) => [...namesOf(ship), ...sisterNamesOf(ship)]))].sort(
    (a, b) => b.length - a.length,
  );
  let rest = ` ${foldWords(text)} `;
  const ships = new Set<string>();
  for (const name of names) {
    const others = rest.replace(pattern(name), ' |');
    if (others === rest) continue;
    rest = others;
    const own = fleet.filter((ship) => namesOf(ship).includes(name));
    for (const ship of own.length ? own : fleet.filter((one) => sisterNamesOf(one).includes(name)))
      ships.add(ship);
  }
  const missing = names.length
    ? new RegExp(` ((?:${names.join('|')})${NUMBER_BEHIND})`).exec(rest)?.[1]
    : undefined;
  return { ships: [...ships], missing, rest: rest.replaceAll('|', ' ').trim() };
}

/** The ships of a fleet that somebody means by a name or a part of it: none when the fleet does not have it. */
export function shipsMeant(wanted: string, fleet: readonly string[]): string[] {
  const { ships } = shipsIn(wanted, fleet);
  const part = bareName(wanted);
  return ships.length ? ships : fleet.filter((ship) => part && ` ${bareName(ship)} `.includes(` ${part} `));
}
