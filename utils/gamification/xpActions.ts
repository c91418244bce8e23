/*
 * Lists what each action is worth and works out the amounts that depend on a score, a number of
 * days or a tier. The three functions read their factors from the table, so a changed row changes
 * their results too. The type of action names is derived from the same table.
 */
import type { AchievementTier } from './achievements';

export type XPAction = {
  /** What it is worth. */
  xp: number;
  /** The most points in one UTC day. */
  dailyMax?: number;
  label: string;
};

/** Points for each action. */
export const XP_ACTIONS = {
  daily_login: { xp: 10, dailyMax: 10, label: 'Günlük Giriş' },
  streak_bonus: { xp: 5, multiplierPerDay: 5, label: 'Streak Bonusu' },
  job_view: { xp: 5, dailyMax: 50, label: 'İlan Görüntüleme' },
  application: { xp: 20, label: 'İş Başvurusu' },
  interview_complete: { xp: 50, label: 'Mülakat Tamamlama' },
  exam_complete: { xp: 30, maxBonus: 70, label: 'Sınav Tamamlama' },
  document_upload: { xp: 15, dailyMax: 150, label: 'Belge Yükleme' },
  profile_update: { xp: 10, dailyMax: 50, label: 'Profil Güncelleme' },
  joined: { xp: 200, label: 'Kontrat Tamamlama' },
  achievement_bronze: { xp: 25, label: 'Bronz Rozet' },
  achievement_silver: { xp: 50, label: 'Gümüş Rozet' },
  achievement_gold: { xp: 75, label: 'Altın Rozet' },
  achievement_platinum: { xp: 100, label: 'Platin Rozet' },
  achievement_diamond: { xp: 150, label: 'Elmas Rozet' },
  streak_7: { xp: 50, label: '7 Günlük Streak' },
  streak_30: { xp: 200, label: '30 Günlük Streak' },
  mock_interview: { xp: 40, label: 'Mülakat Simülasyonu' },
  chess_game_played: { xp: 10, dailyMax: 30, label: 'Satranç Oyunu' },
  chess_game_win: { xp: 30, dailyMax: 90, label: 'Satranç Galibiyeti' },
  chess_game_draw: { xp: 10, dailyMax: 30, label: 'Satranç Beraberliği' },
  tournament_join: { xp: 20, label: 'Turnuva Kaydı' },
  tournament_champion: { xp: 500, label: 'Turnuva Şampiyonluğu' },
} satisfies Record<string, XPAction & { multiplierPerDay?: number; maxBonus?: number }>;
/**
 * `satisfies` checks the rows but keeps their exact keys, so a new row extends this type by
 * itself.
 */
export type XPActionName = keyof typeof XP_ACTIONS;

const MOST_FOR_STREAK = 100;

/**
 * Expects a score from 0 to 100 and does not clamp it: 50 gives 30 + 35 = 65.
 */
export const getExamXP = (score: number) =>
  XP_ACTIONS.exam_complete.xp + Math.round((score * XP_ACTIONS.exam_complete.maxBonus) / 100);

/**
 * 7 days give 35 points; from 20 days on the cap holds.
 */
export const getStreakXP = (days: number) =>
  Math.min(MOST_FOR_STREAK, days * XP_ACTIONS.streak_bonus.multiplierPerDay);

/**
 * The cast only quiets the compiler. At run time an unknown or missing tier finds no row and gets
 * the 25 points of bronze.
 */
export const getAchievementXPTier = (tier?: string) =>
  (XP_ACTIONS[`achievement_${tier as AchievementTier}`] ?? XP_ACTIONS.achievement_bronze).xp;
