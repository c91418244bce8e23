/*
 * Draws the survey card over the screen: a heading with a close button, the question, the options
 * as buttons and a line of thanks. It keeps no state: the caller says whether a vote was cast and
 * whether the card is visible, and gets clicks back through the two callbacks. After the vote the
 * same buttons are disabled and turn into result bars.
 */
import { BarChart3, CheckCircle2, X } from 'lucide-react';
import { spring, springTransition } from '@/components/ui/motion/spring';
import { LAYERS } from '@/components/ui/overlays/layers';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { type Survey, sharesOf } from '@/services/survey/survey';

type SurveyCardProps = {
  survey: Survey;
  /**
   * Locks the options and reveals shares and thanks; false keeps the numbers from influencing the
   * choice, as none are drawn.
   */
  hasVoted: boolean;
  /** A vote is on its way. */
  busy: boolean;
  /**
   * False leaves the card mounted but faded, shifted down and inert, so neither clicks nor focus
   * reach it and it can move back in.
   */
  visible: boolean;
  /**
   * Gets the id of the chosen option, not its place in the list.
   */
  onVote: (optionId: string) => void;
  onClose: () => void;
};

/**
 * One spring for all movement here: the card's slide, the bars and the unfolding thanks.
 */
const SPRING = { damping: 14, stiffness: 120 };
const MOVE = `opacity 250ms, ${springTransition('translate', SPRING)}`;
const { duration, easing } = spring(SPRING);
/**
 * Bars and thanks share duration and easing, so they start and end together when the vote arrives.
 */
const GROW = `grid-template-rows ${duration}ms ${easing}, width ${duration}ms ${easing}`;

/** One question with its answers; who has voted sees how the others did. */
export function SurveyCard({ survey, hasVoted, busy, visible, onVote, onClose }: SurveyCardProps) {
  // Read by position below, so the shares must come in the order of the options.
  const shares = sharesOf(survey.options);
  // A bar's width goes from 0 to its share, so a share of 40 fills 40% of the button. The status
  // element is in the tree before the vote and only its content is added later, which lets screen
  // readers announce the thanks. Its row grows from 0fr to 1fr because a height of auto would not
  // animate; the margins sit on the children so that the folded row takes no height.
  return (
    <section
      aria-label="Mini Anket"
      inert={!visible}
      className={`absolute inset-x-5 top-15 max-h-[calc(100%-80px)] overflow-y-auto rounded-3xl border border-white/10 bg-neutral-900 p-5 text-white shadow-[0_16px_40px_rgba(0,0,0,0.35)] starting:translate-y-8 starting:opacity-0 in-data-cookie-bar-shown:invisible ${visible ? '' : 'translate-y-8 opacity-0'}`}
      style={{ zIndex: LAYERS.survey, transition: MOVE }}
    >
      <header className="flex items-center gap-2 text-orange-500">
        <BarChart3 aria-hidden className="size-4.5" />
        <h2 className="flex-1 font-bold text-xs uppercase tracking-[1px]">Mini Anket</h2>
        <Pressable
          aria-label={tx('Kapat')}
          onClick={onClose}
          className="touch press grid size-6 place-items-center rounded-full text-white/70 hover:text-white"
        >
          <X aria-hidden className="size-4.5" />
        </Pressable>
      </header>
      <p className="mt-3 font-bold text-body">{survey.question}</p>
      <div className="mt-4 grid gap-2 md:grid-cols-[repeat(auto-fit,minmax(220px,1fr))]">
        {survey.options.map((option, at) => (
          <Pressable
            key={option.id}
            disabled={hasVoted}
            busy={busy}
            onClick={() => onVote(option.id)}
            className="press relative flex min-h-11 items-center gap-3 overflow-hidden rounded-xl border border-white/10 bg-white/5 px-4 py-2.5 text-left font-medium text-sm enabled:hover:bg-white/10 disabled:cursor-default"
          >
            <i
              aria-hidden
              className="absolute inset-y-0 left-0 bg-blue-500/20"
              style={{ width: hasVoted ? `${shares[at]}%` : 0, transition: GROW }}
            />
            <span className="relative min-w-0 flex-1 break-words">{option.text}</span>
            {hasVoted && <span className="relative font-bold tabular-nums">{shares[at]}%</span>}
          </Pressable>
        ))}
      </div>
      <div
        role="status"
        className={`grid ${hasVoted ? 'grid-rows-[1fr]' : 'grid-rows-[0fr]'}`}
        style={{ transition: GROW }}
      >
        <p className="flex items-center gap-2 overflow-hidden text-emerald-400 text-sm">
          {hasVoted && (
            <>
              <CheckCircle2 aria-hidden className="mt-4 size-4.5 shrink-0" />
              <span className="mt-4">Katılımınız için teşekkürler!</span>
            </>
          )}
        </p>
      </div>
    </section>
  );
}
