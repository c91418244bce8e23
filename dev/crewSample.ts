/*
 * Builds sample sailors from their index alone, without randomness, so two lists of different
 * lengths agree on the people they share. The name, rank and ship lists are cycled at different
 * paces to vary the mix, and stateOf turns the days left into a badge text and tone.
 */
import type { Tone } from '@/components/ui/theme/tones';
import ayse from './pictures/ayse.svg';
import kaan from './pictures/kaan.svg';
import murat from './pictures/murat.svg';
import selin from './pictures/selin.svg';

export type Sailor = {
  id: string;
  name: string;
  photo?: string;
  rank: string;
  ship: string;
  /** Days of the contract that are left. */
  days: number;
};

const FIRST = ['Murat', 'Ayşe Nur', 'Kaan', 'Selin', 'İsmail', 'Çağla', 'Ömer', 'Şule', 'Ilgaz', 'Derya'];
/**
 * Nine surnames against ten first names give 90 pairs, so names repeat in longer lists and only
 * the id tells people apart.
 */
const LAST = [
  'Çelikkol',
  'Demirtaş',
  'Öztuna',
  'Aydoğan',
  'Yıldızeli',
  'Tekinalp',
  'Karadağ',
  'Işık',
  'Poyraz',
];
const RANKS = [
  '2. Kaptan (Chief Officer)',
  '3. Kaptan (2nd Officer)',
  'Usta Gemici (Able Seaman)',
  'Baş Mühendis (Chief Engineer)',
  'Aşçı (Cook)',
];
const SHIPS = ['M/V Mavi Ufuk', 'M/V Deniz Feneri', 'M/T Turkuaz İnci', ''];
/**
 * Follows the order of the first four names in FIRST, so each picture meets its own name.
 */
const PHOTOS = [murat, ayse, kaan, selin];

/**
 * Wraps past the end: index 11 of ten items gives item 1. The list must not be empty, or the
 * result is undefined despite the type.
 */
const nth = <Item>(items: readonly Item[], at: number) => items[at % items.length]!;

/** Invented people, the same ones at every call. */
export const crewOf = (count: number): Sailor[] =>
  Array.from({ length: count }, (_, at) => ({
    id: String(at),
    name: `${nth(FIRST, at)} ${nth(LAST, at + Math.floor(at / 90))}`,
    photo: at < 4 ? PHOTOS[at] : undefined,
    rank: nth(RANKS, at),
    ship: nth(SHIPS, Math.floor(at / 2)),
    days: ((at * 37) % 190) - 8,
  }));

/**
 * Zero days already counts as expired, 1 to 30 as near, 31 and up as current. Person 0 has -8
 * days, person 1 has 29 and person 2 has 66, so the first three show all three states.
 */
export const stateOf = ({ days }: Sailor): { text: string; tone: Tone } =>
  days <= 0
    ? { text: 'Süresi Doldu', tone: 'danger' }
    : days <= 30
      ? { text: 'Yaklaşıyor', tone: 'warn' }
      : { text: 'Güncel', tone: 'ok' };
