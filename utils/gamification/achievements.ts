/** In the order of the filter on the achievements screen. */
const ACHIEVEMENT_CATEGORIES = [
  'profile',
  'application',
  'exam',
  'document',
  'streak',
  'social',
  'chess',
  'secret',
] as const;
/**
 * Derived from the list above, so a category added there is at once allowed here, and a badge with
 * a misspelt one does not compile.
 */
export type AchievementCategory = (typeof ACHIEVEMENT_CATEGORIES)[number];

/**
 * Light and dark backgrounds with text and border colours for each tier. The keys double as the
 * list of tiers, so `as const` and the key names matter to the types as well as to the look.
 */
export const TIER_COLORS = {
  bronze: { bg: '#fef3c7', text: '#b45309', border: '#f59e0b', darkBg: '#451a03' },
  silver: { bg: '#f1f5f9', text: '#475569', border: '#94a3b8', darkBg: '#1e293b' },
  gold: { bg: '#fef9c3', text: '#a16207', border: '#eab308', darkBg: '#422006' },
  platinum: { bg: '#e0f2fe', text: '#0369a1', border: '#38bdf8', darkBg: '#0c4a6e' },
  diamond: { bg: '#f3e8ff', text: '#7e22ce', border: '#c084fc', darkBg: '#3b0764' },
} as const;
/**
 * Taken from the keys of the colours: a tier cannot exist without its colours, and removing one
 * there breaks the badges that still use it at compile time.
 */
export type AchievementTier = keyof typeof TIER_COLORS;

/**
 * What badges measure. One that measures any of these needs no more than its line in the table below; the values come from
 * `measurements.ts`.
 */
export type AchievementCondition =
  | 'profile_completion'
  | 'verified'
  | 'languages'
  | 'document_count'
  | 'stcw_complete'
  | 'application_count'
  | 'daily_applications'
  | 'interview_count'
  | 'quick_respond'
  | 'offer_count'
  | 'joined_count'
  | 'exam_count'
  | 'exam_score'
  | 'mock_count'
  | 'mock_score'
  | 'mock_english'
  | 'job_views_weekly'
  | 'match_score'
  | 'streak_days'
  | 'login_time'
  | 'chess_games'
  | 'chess_wins'
  | 'tournament_joined'
  | 'tournament_won';

/** Line icons, which `badgeIcons.ts` has. */
export type BadgeIcon =
  | 'UserCheck'
  | 'ShieldCheck'
  | 'Globe'
  | 'FolderCheck'
  | 'FileCheck'
  | 'Rocket'
  | 'MessageSquareCheck'
  | 'Zap'
  | 'Gift'
  | 'Anchor'
  | 'BookOpen'
  | 'Brain'
  | 'Sparkles'
  | 'Compass'
  | 'Flame'
  | 'Trophy'
  | 'Swords'
  | 'Crown'
  | 'Moon'
  | 'Sunrise'
  | 'Heart';

/**
 * One line of the badge table, which holds fixed facts and no progress of a seafarer.
 * `measureProgress` compares a measured value with `target`: 3 finished simulations against the 5
 * of `mock_veteran` give 60 percent, and 5 unlock it.
 */
export type AchievementDefinition = {
  /**
   * Must be unique, since `getAchievementDefinition` returns the first match. Measurements are
   * keyed by it too, and `hourMeasurements` spells out `night_watch` and `early_bird`, so renaming
   * one of those here means renaming it there.
   */
  id: string;
  title: string;
  /**
   * Any number in this text is typed by hand and not taken from `target`. Whoever changes one has
   * to change the other, as with the 3 applications of `active_applicant`.
   */
  description: string;
  icon: BadgeIcon;
  /**
   * Where the badge is grouped, independent of what it measures: the `mock_count` badges are under
   * `exam`, and `job_views_weekly` is under `social`.
   */
  category: AchievementCategory;
  tier: AchievementTier;
  /** The badge is earned when its progress value reaches it. */
  target: number;
  /**
   * Several badges may share a condition, and `measured` then gives the same value to all of them,
   * each with its own target. An exam score of 90 earns `exam_expert` at 85 but leaves
   * `exam_perfect` at 90 of 100. `lockedAchievement` drops this field, so it does not become part
   * of the record built there.
   */
  condition: AchievementCondition;
  /** A closed card until it is earned. */
  hidden: boolean;
};

/**
 * Keeps the table to one line per badge by taking the fields in a fixed order. The first three are
 * all plain strings, so the compiler does not notice when title and description are swapped.
 * Leaving out the last argument makes the badge visible from the start.
 */
const badge = (
  id: string,
  title: string,
  description: string,
  icon: BadgeIcon,
  category: AchievementCategory,
  tier: AchievementTier,
  target: number,
  condition: AchievementCondition,
  hidden = false,
): AchievementDefinition => ({
  ...{ id, title, description, icon, category, tier, target, condition, hidden },
});

// biome-ignore format: a table
export const ACHIEVEMENT_DEFINITIONS: readonly AchievementDefinition[] = [
  badge('profile_pro', 'Profesyonel Profil', 'Profilini %90 oranında tamamla', 'UserCheck', 'profile', 'silver', 90, 'profile_completion'),
  badge('verified_seafarer', 'Gemiadamı Doğrulanmış', 'Gemiadamı cüzdanını doğrula', 'ShieldCheck', 'profile', 'gold', 1, 'verified'),
  badge('multilingual', 'Çok Dilli', 'CV\'nde 2 veya daha fazla dil ekle', 'Globe', 'profile', 'bronze', 2, 'languages'),
  badge('document_manager', 'Belge Müdürü', 'Tüm zorunlu belgelerini yükle', 'FolderCheck', 'document', 'gold', 6, 'document_count'),
  badge('stcw_complete', 'Sertifikalı Denizci', 'Tüm STCW sertifikalarını yükle', 'FileCheck', 'document', 'platinum', 5, 'stcw_complete'),
  badge('active_applicant', 'Aktif Aday', 'Toplamda 3 iş başvurusu yap', 'Rocket', 'application', 'silver', 3, 'application_count'),
  badge('interview_master', 'Mülakat Ustası', '5 asenkron mülakat tamamla', 'MessageSquareCheck', 'application', 'gold', 5, 'interview_count'),
  badge('quick_responder', 'Hızlı Yanıtlayan', 'Bir mülakatı 24 saat içinde yanıtla', 'Zap', 'application', 'bronze', 1, 'quick_respond'),
  badge('offer_received', 'Teklif Aldım!', 'İlk iş teklifini al', 'Gift', 'application', 'platinum', 1, 'offer_count'),
  badge('loyal_crew', 'Veteran Denizci', '3 kontratı başarıyla tamamla', 'Anchor', 'application', 'diamond', 3, 'joined_count'),
  badge('exam_novice', 'Sınav Çaylağı', 'İlk sınavını tamamla', 'BookOpen', 'exam', 'bronze', 1, 'exam_count'),
  badge('exam_expert', 'Teknik Uzman', 'Bir sınavdan %85 veya üzeri skor al', 'Brain', 'exam', 'gold', 85, 'exam_score'),
  badge('exam_perfect', 'Mükemmel', 'Bir sınavdan %100 skor al', 'Sparkles', 'exam', 'diamond', 100, 'exam_score'),
  badge('explorer', 'Keşifçi', 'Bir haftada 10 ilan görüntüle', 'Compass', 'social', 'silver', 10, 'job_views_weekly'),
  badge('streak_7', 'Haftalık Denizci', '7 gün üst üste aktif ol', 'Flame', 'streak', 'gold', 7, 'streak_days'),
  badge('streak_30', 'Sadık Mürettebat', '30 gün üst üste aktif ol', 'Trophy', 'streak', 'platinum', 30, 'streak_days'),
  badge('mock_first', 'İlk Adım', 'İlk mülakat simülasyonunu tamamla', 'BookOpen', 'exam', 'bronze', 1, 'mock_count'),
  badge('mock_veteran', 'Aday Koçu', '5 mülakat simülasyonu tamamla', 'Trophy', 'exam', 'silver', 5, 'mock_count'),
  badge('mock_high_score', 'Yüksek Performans', 'Bir simülasyonda 80 veya üzeri puan al', 'Brain', 'exam', 'gold', 80, 'mock_score'),
  badge('mock_perfect', 'Mülakat Kahramanı', 'Bir simülasyonda 90 veya üzeri puan al', 'Sparkles', 'exam', 'platinum', 90, 'mock_score', true),
  badge('mock_english', 'Uluslararası Aday', 'İngilizce mülakat simülasyonunu tamamla', 'Globe', 'exam', 'silver', 1, 'mock_english', true),
  badge('first_move', 'İlk Hamle', 'İlk satranç oyununu tamamla', 'Swords', 'chess', 'bronze', 1, 'chess_games'),
  badge('chess_regular', 'Güverte Satrançısı', '25 satranç oyunu tamamla', 'Swords', 'chess', 'silver', 25, 'chess_games'),
  badge('chess_veteran', 'Satranç Kurdu', '100 satranç oyunu tamamla', 'Swords', 'chess', 'gold', 100, 'chess_games'),
  badge('chess_tactician', 'Taktisyen', '10 satranç galibiyeti al', 'Brain', 'chess', 'gold', 10, 'chess_wins'),
  badge('tournament_debut', 'Turnuva Yolcusu', 'İlk satranç turnuvana katıl', 'Trophy', 'chess', 'bronze', 1, 'tournament_joined'),
  badge('ship_champion', 'Gemi Şampiyonu', 'Gemi içi satranç turnuvasını kazan', 'Trophy', 'chess', 'gold', 1, 'tournament_won'),
  badge('fleet_champion', 'Filo Şampiyonu', 'Filo satranç turnuvasını kazan', 'Trophy', 'chess', 'platinum', 1, 'tournament_won'),
  badge('company_champion', 'Şirket Şampiyonu', 'Şirket geneli satranç turnuvasını kazan', 'Trophy', 'chess', 'platinum', 1, 'tournament_won'),
  badge('global_champion', 'Denizlerin Şampiyonu', 'Şirketler arası satranç turnuvasını kazan', 'Crown', 'chess', 'diamond', 1, 'tournament_won'),
  badge('night_watch', 'Gece Nöbetçisi', '23:00 - 05:00 arasında uygulamaya gir', 'Moon', 'secret', 'silver', 1, 'login_time', true),
  badge('early_bird', 'Erken Kuş', '05:00 - 08:00 arasında uygulamaya gir', 'Sunrise', 'secret', 'bronze', 1, 'login_time', true),
  badge('full_gas', 'Tam Gaz', 'Bir günde 3 iş başvurusu yap', 'Zap', 'secret', 'silver', 3, 'daily_applications', true),
  badge('perfect_match', 'Mükemmel Uyum', '%100 eşleşme skoruna sahip bir ilan bul', 'Heart', 'secret', 'gold', 100, 'match_score', true),
];

/**
 * Undefined for an id that the table does not have, so callers must handle an unknown badge.
 */
export const getAchievementDefinition = (id: string) =>
  ACHIEVEMENT_DEFINITIONS.find((definition) => definition.id === id);

/**
 * A new array in the order of the table: `streak` gives `streak_7`, then `streak_30`. Hidden
 * badges are included, for example `mock_perfect` under `exam`, so a caller that must conceal them
 * has to look at `hidden` itself.
 */
export const getAchievementsByCategory = (category: AchievementCategory) =>
  ACHIEVEMENT_DEFINITIONS.filter((definition) => definition.category === category);
