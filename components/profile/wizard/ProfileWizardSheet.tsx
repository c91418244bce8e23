/*
 * Shows one missing profile item at a time in a sheet, with a button that leads to the screen
 * where it can be filled in and another that skips it. The position lives in `reached`, and the
 * step drawn is worked out from it at each render, so the list may shrink while the sheet is open.
 * Skipping moves the position by one and closes the sheet after the last step. StepBody draws the
 * current step and, below it, the ones already passed over.
 */
import {
  Anchor,
  Award,
  Briefcase,
  Camera,
  ChevronRight,
  FileText,
  GraduationCap,
  MapPin,
  Minus,
  Ship,
  Target,
  User,
  Wrench,
} from 'lucide-react';
import { type CSSProperties, useRef, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { readableOn } from '@/components/ui/theme/readableOn';
import type { Icon } from '@/components/ui/theme/tones';
import { useRouter } from '@/router';
import type { PROFILE_FIELDS } from '@/utils/profile/calculateProfileCompletion';
import { darken } from './darken';

type Step = (typeof PROFILE_FIELDS)[number];
export type ProfileWizardSheetProps = OverlayProps & { steps: readonly Step[] };

/**
 * Looked up by the `icon` name of a step. A name that is not listed here gets the User icon, so a
 * new icon in PROFILE_FIELDS needs its entry here too.
 */
const ICONS: Record<string, Icon> = {
  User,
  Camera,
  Briefcase,
  Anchor,
  Ship,
  Award,
  MapPin,
  FileText,
  Wrench,
  GraduationCap,
  Target,
};
const CLOSING_TIME = 200; // the sheet has nearly gone when the next screen comes

export default function ProfileWizardSheet({ open, steps, onClose }: ProfileWizardSheetProps) {
  const router = useRouter();
  const [reached, setReached] = useState(0);
  const [wasOpen, setWasOpen] = useState(open);
  const body = useRef<HTMLDivElement>(null);
  // State is set during rendering, so a reopened sheet starts at its first step without painting
  // the old one. Closing leaves `reached` alone, which keeps the step in place while the sheet
  // goes away.
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open) setReached(0);
  }
  // Guards against a list that has become shorter: with `reached` 4 and 3 steps left, `at` is 2,
  // the last one. An empty list gives -1 and so no step, and nothing is drawn. The hooks must stay
  // above that return.
  const at = Math.min(reached, steps.length - 1);
  const step = steps[at];
  if (!step) return null;

  // `darken` works on pairs of hex digits, so `color` has to be written as "#rrggbb". By 20,
  // "#3b82f6" becomes "#276ee2": 59 to 39, 130 to 110 and 246 to 226.
  const { color, ctaLabel, navigateTo } = step.wizardStep;
  const isLast = at === steps.length - 1;
  const goThere = () => {
    onClose();
    // The path travels as the timer's third argument, which setTimeout passes on to `push`.
    setTimeout(router.push, CLOSING_TIME, navigateTo);
  };
  // The old body fades out before the position changes; the new one has another `key`, is mounted
  // afresh and fades in by its `starting` style. `at` is the value of this render, so a second
  // press during the fade sets the same next step and does not jump over one.
  const skip = async () => {
    if (isLast) return onClose();
    if (!prefersCalm()) await body.current?.animate({ opacity: 0 }, 120).finished;
    setReached(at + 1);
  };
  // The current step counts as reached in both the figures and the bar: the second of four shows
  // "2 / 4" and 50%, and the last fills the bar.
  return (
    <Sheet
      open={open}
      onClose={onClose}
      backdrop="bg-black/60"
      width={460}
      title="Profil Tamamlama"
      action={
        <span className="font-semibold text-ink-sub text-sm tabular-nums">
          {at + 1} / {steps.length}
        </span>
      }
      footer={
        <div className="flex flex-col items-center gap-2">
          <Pressable
            onClick={goThere}
            className="press flex min-h-14 w-full items-center justify-center gap-2 rounded-2xl px-6 py-2 font-semibold text-body"
            style={{
              // The text stands in the middle of the gradient.
              color: readableOn(darken(color, 10)),
              backgroundImage: `linear-gradient(90deg, ${color}, ${darken(color, 20)})`,
            }}
          >
            {ctaLabel}
            <ChevronRight aria-hidden className="size-5 shrink-0" />
          </Pressable>
          <Button tone="quiet" onClick={skip}>
            {isLast ? 'Kapat' : 'Bu adımı atla →'}
          </Button>
        </div>
      }
    >
      <div style={{ '--step': color } as CSSProperties}>
        <div
          role="progressbar"
          aria-label="Profil Tamamlama"
          aria-valuemin={0}
          aria-valuemax={steps.length}
          aria-valuenow={at + 1}
          className="h-1.5 overflow-hidden rounded-full bg-surface-hover"
        >
          <div
            className="h-full rounded-full bg-(--step) transition-[width,background-color] duration-220"
            style={{ width: `${((at + 1) / steps.length) * 100}%` }}
          />
        </div>
        <div
          ref={body}
          key={step.key}
          className="flex flex-col items-center pt-8 text-center transition-opacity duration-180 starting:opacity-0"
        >
          <StepBody step={step} before={steps.slice(0, at)} />
        </div>
      </div>
    </Sheet>
  );
}

/**
 * `before` holds the steps ahead of this one in the list. They got here by being skipped, hence
 * the minus sign beside each title.
 */
function StepBody({ step, before }: { step: Step; before: readonly Step[] }) {
  const { icon, title, description } = step.wizardStep;
  const Glyph = ICONS[icon] ?? User;
  return (
    <>
      <span className="grid size-20 place-items-center rounded-full bg-[color-mix(in_srgb,var(--step)_15%,transparent)] text-[color-mix(in_srgb,var(--step)_80%,var(--ink))]">
        <Glyph aria-hidden className="size-9" strokeWidth={1.75} />
      </span>
      <h3 aria-live="polite" className="mt-5 text-balance text-h3">
        {title}
      </h3>
      <p className="mt-2 max-w-76 text-balance text-body text-ink-sub">{description}</p>
      {before.length > 0 && (
        <ul className="mt-5 w-full space-y-2 rounded-2xl bg-surface-hover p-3.5 text-left">
          {before.map(({ key, wizardStep }) => (
            <li key={key} className="flex items-center gap-2.5 text-ink-sub text-sm">
              <span className="grid size-5 shrink-0 place-items-center rounded-full bg-surface text-ink-muted">
                <Minus aria-hidden className="size-3" strokeWidth={3} />
              </span>
              {wizardStep.title}
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
