import { fold } from './fold';

/** "M/V", "M/T", "S/Y" and the like. */
const PREFIX = /^(?:m ?[vty]|s y|l[pn]g c) /;
/** Of Turkish, as people write them without an apostrophe: "Lodosta", "Adasındaki". */
const ENDING =
  '(?:(?<=[iu])n(?:[dt][ae](?:n|ki\\p{L}*)?|[aeiu])|[dt][ae](?:n|ki\\p{L}*)?|y?[aeiu]|n?[iu]n|y?l[ae])?';
/** Sister ships differ in it. */
const NUMBER = / (?:\d+|[ivx]+)$/;

/** With blanks around its number, and without its prefix. */
const bareName = (name: string) =>
  fold(name)
    .replace(/(?<=\p{L})(?=\d)|(?<=\d)(?=\p{L})/gu, ' ')
    .replace(PREFIX, '');

/** "ii" is no "i" with an ending. */
const pattern = (name: string, next = '') =>
  new RegExp(` ${name.replaceAll(/ (?=\d)/g, ' ?')}${/ [ivx]+$/.test(name) ? '' : ENDING}(?= )${next}`, 'gu');

interface Named {
  ships: string[];
  /** A sister ship of theirs that the fleet does not have. */
  missing?: string;
  /** What else the text says. */
  rest: string;
}

/**
 * The ships of a fleet that a text names, whatever its letters and endings. The longest name that fits wins; one without its
 * number stands for all sister ships.
 */
export function shipsIn(text: string, fleet: readonly string[]): Named {
  let rest = ` ${fold(text)} `;
  const ships: string[] = [];
  const find = (nameOf: (ship: string) => string, next?: string) => {
    const names = [...new Set(fleet.map(nameOf))].filter(Boolean).sort((a, b) => b.length - a.length);
    for (const name of names) {
      const others = rest.replace(pattern(name, next), ' |');
      if (others === rest) continue;
      rest = others;
      ships.push(...fleet.filter((ship) => nameOf(ship) === name));
    }
  };
  find(bareName);
  const sistersOf = (ship: string) => (NUMBER.test(bareName(ship)) ? bareName(ship).replace(NUMBER, '') : '');
  find(sistersOf, '(?! (?:\\d|[ivx]+ ))');
  const sisters = fleet.map(sistersOf).filter(Boolean).join('|');
  const missing = sisters
    ? new RegExp(` ((?:${sisters}) ?(?:\\d+|[ivx]+ ))`).exec(rest)?.[1]?.trim()
    : undefined;
  return { ships, missing, rest: rest.replaceAll('|', ' ').trim() };
}

/** The ships of a fleet that somebody means by a name or a part of it: none when the fleet does not have it. */
export function shipsMeant(wanted: string, fleet: readonly string[]): string[] {
  const { ships } = shipsIn(wanted, fleet);
  const part = bareName(wanted);
  return ships.length ? ships : fleet.filter((ship) => part && ` ${bareName(ship)} `.includes(` ${part} `));
}
