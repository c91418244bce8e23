import { initialOf } from '@/utils/text/initials';

const TONES = {
  critical: 'bg-red-100 text-red-800 dark:bg-red-500/20 dark:text-red-300',
  onboard: 'bg-emerald-100 text-emerald-800 dark:bg-emerald-500/20 dark:text-emerald-300',
  onleave: 'bg-slate-200/80 text-slate-700 dark:bg-slate-500/25 dark:text-slate-300',
};

type CrewInitialProps = {
  name: string | undefined;
  isCritical: boolean;
  isOnBoard?: boolean;
  /** Size of the disc and its letter. */
  className?: string;
};

/** The first letter in the colour of the person's state. Decoration beside the name. */
export const CrewInitial = ({
  name,
  isCritical,
  isOnBoard,
  className = 'size-11 text-h4',
}: CrewInitialProps) => (
  <span
    aria-hidden
    className={`grid shrink-0 place-items-center rounded-full font-bold ${className} ${TONES[isCritical ? 'critical' : isOnBoard ? 'onboard' : 'onleave']}`}
  >
    {initialOf(name)}
  </span>
);
