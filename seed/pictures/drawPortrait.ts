/**
 * Builds square SVG portraits from a table of looks keyed by uid. drawPortrait looks up one entry
 * and pastes its colours and shapes into a fixed template of neck, face, brows and eyes, painted
 * from back to front. Clothes and headgear are whole elements with their own fills, while the hair
 * fields are bare path data that the template fills with the hair colour. PORTRAITS exposes the
 * keys, so callers can tell which uids can be drawn.
 */
const OFFICER =
  '<path d="M14 104c2-20 14-28 28-30l10 8 10-8c14 2 26 10 28 30z" fill="#fff"/><path d="M42 74l10 16 10-16 4 3-12 20h-4L38 77z" fill="#e2e8f0"/><path d="M51 84h3l3 20h-9zM18 84l14-6 1 5-15 7zM86 84l-14-6-1 5 15 7z" fill="#0f172a"/><path d="M20 86l12-5M84 86l-12-5" stroke="#fbbf24" stroke-width="1.4"/>';
const overalls = (cloth: string, collar: string) =>
  `<path d="M14 104c2-20 14-28 28-30h20c14 2 26 10 28 30z" fill="${cloth}"/><path d="M42 74l10 10 10-10 5 3-13 14h-4L37 77z" fill="${collar}"/><path d="M22 92h12v4H22zM70 92h12v4H70z" fill="#fde68a"/>`;

/**
 * Bare path data, closed with z and starting at an absolute M, so it can be appended to SHORT_HAIR
 * and still be one valid path.
 */
const BEARD = 'M36 44c1 16 7 25 16 25s15-9 16-25c-3 7-6 9-9 9-4-2-10-2-14 0-3 0-6-2-9-9z';
const SHORT_HAIR = 'M34 44c-4-20 8-28 19-28 10 0 18 8 15 28-2-5-3-9-5-12-6-1-14-3-19-7-3 6-8 8-10 19z';
const CAP =
  '<path d="M31 31c0-13 9-18 21-18s21 5 21 18c-6-3-13-4-21-4s-15 1-21 4z" fill="#fff"/><path d="M32 31c6-3 13-4 20-4s14 1 20 4v5c-3 3-8 4-20 4s-17-1-20-4z" fill="#0f172a"/><circle cx="52" cy="24" r="3" fill="#fbbf24"/>';
const HELMET =
  '<path d="M31 35c-1-14 9-21 21-21s22 7 21 21z" fill="#fbbf24"/><path d="M28 34h48v4H28z" fill="#f59e0b"/><path d="M49 14h6v20h-6z" fill="#fde68a"/>';

type Look = {
  ground: string;
  skin: string;
  hair: string;
  clothes: string;
  /** Of the hair's colour: behind the head, and before the face. */
  behind?: string;
  before?: string;
  headgear?: string;
};

/** Seafarers with a photo; the others have not uploaded one. */
const LOOKS: Record<string, Look> = {
  adakiyi: {
    ground: '#fde3cf',
    skin: '#f0c3a0',
    hair: '#4a2a1b',
    clothes: OFFICER,
    behind: 'M32 66c-4-18-5-50 20-50s24 32 20 50c-3 4-8 5-11 4H43c-3 1-8 0-11-4z',
    before: 'M35 42c0-16 7-24 17-24s17 8 17 24c-3-5-6-9-9-11-8 0-15-2-18-5-2 6-5 10-7 16z',
  },
  boracapa: {
    ground: '#c7d7f0',
    skin: '#dba880',
    hair: '#57534e',
    clothes: OFFICER,
    before: BEARD,
    headgear: CAP,
  },
  deryamercan: {
    ground: '#ede9fe',
    skin: '#e9b995',
    hair: '#1f1512',
    clothes: overalls('#1d4ed8', '#1e3a8a'),
    behind: 'M44 14a8 8 0 1 1 16 0 8 8 0 1 1-16 0z',
    before: 'M34 44c-4-18 6-28 18-28s21 9 17 28c-2-6-5-11-8-13-7 2-14 1-18-2-4 4-7 8-9 15z',
  },
  kaanfener: {
    ground: '#e0f2fe',
    skin: '#dca57e',
    hair: '#292524',
    clothes: overalls('#f97316', '#c2410c'),
    headgear: HELMET,
  },
  emreruzgar: {
    ground: '#bae6fd',
    skin: '#e8b48f',
    hair: '#2b1d17',
    clothes: OFFICER,
    before: SHORT_HAIR,
  },
  egehalat: {
    ground: '#dbeafe',
    skin: '#d9a078',
    hair: '#1c1917',
    clothes: overalls('#0f766e', '#134e4a'),
    before: `${SHORT_HAIR}${BEARD}`,
  },
};

export const PORTRAITS = Object.keys(LOOKS);

/**
 * The uid must be one of PORTRAITS: for another one the lookup gives undefined and the
 * destructuring throws.
 */
export function drawPortrait(uid: string): string {
  const { ground, skin, hair, clothes, behind = '', before = '', headgear = '' } = LOOKS[uid]!;
  // Found by its exact text, so a beard must come from BEARD, alone or joined to other hair. The
  // mouth then takes the skin colour, as the usual brown would be lost on it.
  const hasBeard = before.includes(BEARD);
  // Later shapes cover earlier ones: the clothes hide the base of the neck, the face covers the
  // hair behind it, and headgear comes last to sit over hair and brow.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 104 104" width="400" height="400"><path d="M0 0h104v104H0z" fill="${ground}"/><path d="${behind}" fill="${hair}"/><path d="M44 58h16v18c-3 6-13 6-16 0z" fill="${skin}"/><path d="M44 62c4 5 12 5 16 0v6c-5 4-11 4-16 0z" fill="#461e0a" opacity=".16"/>${clothes}<path d="M36 40c0-14 7-21 16-21s16 7 16 21-7 26-16 26-16-12-16-26z" fill="${skin}"/><path d="${before}" fill="${hair}"/><path d="M47 57c3 2 7 2 10 0" fill="none" stroke="${hasBeard ? skin : '#8f5a45'}" stroke-width="1.8" stroke-linecap="round"/><path d="M42.5 39.5c2-1.6 4.5-1.6 6.2-.4M55.3 39.1c2-1.2 4.5-1.2 6.2.4" fill="none" stroke="${hair}" stroke-width="1.7" stroke-linecap="round"/><circle cx="45.5" cy="44" r="1.7" fill="#2a1a12"/><circle cx="58.5" cy="44" r="1.7" fill="#2a1a12"/>${headgear}</svg>`;
}
