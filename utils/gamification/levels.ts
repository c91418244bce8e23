/**
 * Places a total of points on a ladder of five levels and derives what is shown about it. The
 * total is the single input: `getLevelFromXP` finds the level, and the remaining points, the
 * percentage and the `XPData` summary all build on that. The lookup goes by `minXP` alone, while
 * the distance to the next level uses `maxXP`, so neighbouring levels must join without a gap.
 */
export type Level = {
  level: number;
  name: string;
  nameEn: string;
  /** First and last total of points; the last level has no end. */
  minXP: number;
  maxXP: number;
  /** Width of the level in points. */
  xpToNext: number;
  color: string;
  darkColor: string;
  /** Name of a line icon. */
  icon: string;
  description: string;
};

/**
 * Must stay sorted by `minXP` and numbered from 1 without gaps, because the lookups below rely on
 * both.
 */
export const LEVELS: readonly Level[] = [
  {
    level: 1,
    name: 'Stajyer',
    nameEn: 'Trainee',
    minXP: 0,
    maxXP: 499,
    xpToNext: 500,
    color: '#94a3b8',
    darkColor: '#64748b',
    icon: 'Anchor',
    description: 'Denizcilik yolculuğuna yeni başladın',
  },
  {
    level: 2,
    name: 'Çırak',
    nameEn: 'Apprentice',
    minXP: 500,
    maxXP: 1499,
    xpToNext: 1000,
    color: '#22c55e',
    darkColor: '#16a34a',
    icon: 'Wrench',
    description: 'Temel becerileri öğreniyorsun',
  },
  {
    level: 3,
    name: 'Usta',
    nameEn: 'Expert',
    minXP: 1500,
    maxXP: 3999,
    xpToNext: 2500,
    color: '#3b82f6',
    darkColor: '#2563eb',
    icon: 'Award',
    description: 'Deneyimli bir denizcisın',
  },
  {
    level: 4,
    name: 'Kaptan',
    nameEn: 'Captain',
    minXP: 4000,
    maxXP: 7999,
    xpToNext: 4000,
    color: '#a855f7',
    darkColor: '#9333ea',
    icon: 'Crown',
    description: 'Geminin komutası sende',
  },
  {
    level: 5,
    name: 'Usta Kaptan',
    nameEn: 'Master Captain',
    minXP: 8000,
    maxXP: Number.POSITIVE_INFINITY,
    xpToNext: 0,
    color: '#f59e0b',
    darkColor: '#d97706',
    icon: 'Star',
    description: 'Efsanevi bir denizcisın',
  },
];

/**
 * The count serves as the number of the last level.
 */
const TOP = LEVELS.length;

/** The first level stands in for a number that there is not. */
export const levelOfNumber = (number: number): Level =>
  LEVELS.find(({ level }) => level === number) ?? LEVELS[0]!;

/**
 * The last level whose start is reached wins: 1499 gives level 2 and 1500 gives level 3. A
 * negative total falls back to the first level.
 */
export const getLevelFromXP = (totalXP: number): Level =>
  LEVELS.findLast(({ minXP }) => minXP <= totalXP) ?? LEVELS[0]!;

/**
 * The + 1 is there because `maxXP` still belongs to the level: at 1499 one point is missing, not
 * zero.
 */
export function getXPToNextLevel(totalXP: number): number {
  const { level, maxXP } = getLevelFromXP(totalXP);
  return level >= TOP ? 0 : maxXP - totalXP + 1;
}

/**
 * Rounding can show 100 just before the step up: 1499 is 999 of 1000 points into level 2, or 99.9
 * percent. The last level returns early, since its infinite width allows no fraction.
 */
export function getLevelProgressPercent(totalXP: number): number {
  const { level, minXP, maxXP } = getLevelFromXP(totalXP);
  if (level >= TOP) return 100;
  const percent = Math.round(((totalXP - minXP) / (maxXP - minXP + 1)) * 100);
  return Math.min(100, Math.max(0, percent));
}

/** What stored points mean on the ladder. */
export type XPData = {
  totalXP: number;
  level: number;
  levelName: string;
  xpInCurrentLevel: number;
  xpToNextLevel: number;
  /** Null on the last level. */
  nextLevelName: string | null;
};

/**
 * Levels count from 1 and positions from 0, so `LEVELS[level]` is already the next level.
 */
export function xpDataOf(totalXP: number): XPData {
  const { level, name, minXP } = getLevelFromXP(totalXP);
  return {
    totalXP,
    level,
    levelName: name,
    xpInCurrentLevel: totalXP - minXP,
    xpToNextLevel: getXPToNextLevel(totalXP),
    nextLevelName: LEVELS[level]?.name ?? null,
  };
}
