/*
 * Picks the words with which to address a seafarer from a rank and a name. The rank is lowercased
 * and run through an ordered list of patterns; the first match builds the answer, some from the
 * first name.
 */
import { lowerCaseKey } from '@/utils/text/foldTurkish';

type Rule = readonly [ranks: RegExp, hitap: (firstName: string, rank: string) => string];

/** Mates stand below the master, whatever their rank is called. */
const MATE = /zabit|officer|mate|(^| )[234] *\.|ikinci|uçuncu|üçüncü|ucuncu|dördüncü|dorduncu/;

/** The first rule that fits decides. */
const RULES: readonly Rule[] = [
  [/stajyer|cadet|kadet|intern|student|miço|mico/, () => 'Kadet'],
  [
    /baş\s*mühendis|basmuhendis|chief engineer|çarkçıbaşı|carkcibasi|başmakinist|basmakinist/,
    () => 'Çarkçıbaşım',
  ],
  [/lostromo|bosun|donkeyman/, () => 'Reis'],
  [/aşçı|asci|cook|chef/, () => 'Aşçıbaşı'],
  [/elektrik|electric|eto\b|telsiz|radio|gmdss/, (firstName) => firstName || 'Zabit'],
  [/mühendis|muhendis|engineer|makinist|çarkçı|carkci|makine zabit/, () => 'Çarkçım'],
  [
    /kaptan|master|süvari|suvari|zabit|officer|mate/,
    (_, rank) => (MATE.test(rank) ? 'Efendi Kaptan' : 'Kaptanım'),
  ],
  [/kamarot|steward|garson/, (firstName) => firstName || 'Denizci'],
  [
    /gemici|seaman|yağcı|yagci|oiler|silici|wiper|fitter|tayfa/,
    (firstName) => (firstName ? `${firstName} usta` : 'Usta'),
  ],
  [/^/, (firstName) => firstName || 'Denizci'],
];

/** How one addresses a seafarer aboard. */
export function hitapBul(position?: string | null, name?: string | null): string {
  const rank = lowerCaseKey(position ?? '');
  // An empty or blank name gives an empty `firstName`, for which the rules that use it have a
  // fallback.
  const [firstName = ''] = (name ?? '').trim().split(/\s+/);
  // The last rule, `/^/`, matches every text, so `find` cannot come back empty. It has to stay
  // last, or the rules after it are never reached.
  const [, hitap] = RULES.find(([ranks]) => ranks.test(rank))!;
  return hitap(firstName, rank);
}
