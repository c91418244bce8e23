/*
 * Draws an achievement as one of three cards that share a frame and text styles. What is won comes
 * first, then secrecy, and what remains is a locked goal with its progress. The tier supplies the
 * colours of a won badge and of the progress bar, while the secret card receives no data at all.
 */
import { CircleCheck, Lock, type LucideIcon, Sparkles } from 'lucide-react';
import { type AchievementTier, TIER_COLORS } from '@/utils/gamification/achievements';

type AchievementBadgeProps = {
  title: string;
  description: string;
  icon: LucideIcon;
  tier: AchievementTier;
  /** Percent of the target. */
  progress: number;
  /**
   * Outranks `hidden`: a secret badge that has been won appears openly, with its own title and
   * icon.
   */
  unlocked: boolean;
  /**
   * Has an effect on won badges only; the other two cards ignore it.
   */
  isNew: boolean;
  hidden: boolean;
};

/**
 * Typed over the whole tier union, so a tier added there without a name here does not compile.
 */
const TIER_NAMES: Record<AchievementTier, string> = {
  bronze: 'Bronz',
  silver: 'Gümüş',
  gold: 'Altın',
  platinum: 'Platin',
  diamond: 'Elmas',
};

/**
 * The full height lets cards of different text length fill the same grid row evenly.
 */
const FRAME = 'h-full rounded-card border p-4';
const TITLE = 'font-bold text-[15px]/5';
const DESCRIPTION = 'mt-0.5 text-balance text-[13px]/4.5';

/** One badge: a secret, a goal on its way, or won in the colours of its tier. */
export function AchievementBadge(badge: AchievementBadgeProps) {
  if (badge.unlocked) return <UnlockedBadge {...badge} />;
  // The secret card gets no props, so the real title and description do not reach the page, not
  // even for a screen reader.
  return badge.hidden ? <SecretBadge /> : <LockedBadge {...badge} />;
}

/** A tint of the tier on an opaque ground, so that it looks the same on every card. */
const tint = (color: string, alpha: string) => `linear-gradient(${color}${alpha}, ${color}${alpha})`;

function UnlockedBadge({ title, description, icon: Glyph, tier, isNew }: AchievementBadgeProps) {
  // Both colours must allow an appended alpha: `border` is extended by two hex digits below, which
  // works with the form #rrggbb. '30' is 48 of 255, about 19 % opaque, and '25' is 37 of 255,
  // about 15 %. The tint is a background image, so it lies on top of the white ground instead of
  // replacing it.
  const { text, border } = TIER_COLORS[tier];
  return (
    <article
      className={`flex gap-4 border-[#22c55e] bg-[#f0fdf4] shadow-[0_6px_20px_-8px_rgb(34_197_94/.45)] dark:bg-[#052e16] dark:shadow-none ${FRAME}`}
    >
      <span
        className="grid size-14 shrink-0 place-items-center rounded-2xl border-2 bg-white"
        style={{ borderColor: border, color: text, backgroundImage: tint(border, '30') }}
      >
        <Glyph aria-hidden className="size-7" />
      </span>
      <div className="flex min-w-0 flex-1 flex-col">
        <h3 className={`flex flex-wrap items-center gap-x-2 text-[#14532d] dark:text-[#f0fdf4] ${TITLE}`}>
          {title}
          {isNew && (
            <span className="rounded-full bg-[#ef4444] px-2 py-0.5 font-bold text-[10px]/3.5 text-white">
              YENİ
            </span>
          )}
        </h3>
        <p className={`text-[#15803d] dark:text-[#86efac] ${DESCRIPTION}`}>{description}</p>
        <p className="mt-auto flex flex-wrap items-center justify-between gap-2 pt-3 font-semibold text-caption">
          <span
            className="inline-flex min-h-6 items-center gap-1 rounded-full border bg-white px-2.5"
            style={{ color: text, borderColor: `${border}60`, backgroundImage: tint(border, '25') }}
          >
            <Sparkles aria-hidden className="size-3.5" /> {TIER_NAMES[tier]}
          </span>
          <span className="flex min-h-6 items-center gap-1 rounded-full bg-[#22c55e] pr-2.5 pl-1.5 text-[#052e16]">
            <CircleCheck aria-hidden className="size-4" /> Kazanıldı
          </span>
        </p>
      </div>
    </article>
  );
}

const LOCK = 'text-[#94a3b8] dark:text-[#475569]';

/**
 * The badge's own icon gives way to a lock. At 0 the bar is left out; at 40 it is filled to 40 %
 * and labelled %40, the Turkish way of writing it. The value is used as it comes, so the caller
 * has to deliver a whole percentage from 0 to 100.
 */
const LockedBadge = ({ title, description, tier, progress }: AchievementBadgeProps) => (
  <article
    className={`flex gap-4 border-[#e2e8f0] bg-[#f8fafc] dark:border-[#171717] dark:bg-[#0a0a0a] ${FRAME}`}
  >
    <span className="grid size-14 shrink-0 place-items-center rounded-2xl bg-[#eef2f7] dark:bg-[#141414]">
      <Lock aria-hidden className={`size-6 ${LOCK}`} />
    </span>
    <div className="flex min-h-14 min-w-0 flex-1 flex-col justify-center self-start">
      <h3 className={`text-[#64748b] dark:text-[#94a3b8] ${TITLE}`}>{title}</h3>
      <p className={`text-[#64748b] dark:text-[#94a3b8] ${DESCRIPTION}`}>{description}</p>
      {progress > 0 && (
        <div className="mt-3 flex items-center gap-3">
          <div className="h-1.5 flex-1 overflow-hidden rounded-full bg-[#e2e8f0] dark:bg-[#1f1f1f]">
            <div
              className="h-full rounded-full"
              style={{ width: `${progress}%`, backgroundColor: TIER_COLORS[tier].border }}
            />
          </div>
          <span className="font-bold text-[#64748b] text-caption tabular-nums dark:text-[#94a3b8]">
            %{progress}
          </span>
        </div>
      )}
    </div>
  </article>
);

/**
 * Looks the same for each secret, so the number of hidden badges can be seen but not what they
 * are.
 */
const SecretBadge = () => (
  <article
    className={`flex flex-col items-center justify-center border-[#e2e8f0] border-dashed bg-[#f1f5f9] text-center opacity-60 dark:border-[#171717] dark:bg-[#0a0a0a] ${FRAME}`}
  >
    <Lock aria-hidden className={`size-8 ${LOCK}`} strokeWidth={1.75} />
    <h3 className={`mt-2 text-ink ${TITLE}`}>Gizli Rozet</h3>
    <p className={`text-ink-sub ${DESCRIPTION}`}>Kazanmak için keşfet...</p>
  </article>
);
