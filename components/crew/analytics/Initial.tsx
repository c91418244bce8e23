type InitialProps = { name?: string; isUrgent?: boolean };

const URGENT = 'bg-red-100 text-red-800 dark:bg-red-500/20 dark:text-red-300';

/** A person's first letter on a disc, red where something has to be done. */
export const Initial = ({ name = '', isUrgent }: InitialProps) => (
  <span
    aria-hidden
    className={`grid size-9 shrink-0 place-items-center rounded-full font-bold text-sm ${isUrgent ? URGENT : 'bg-surface-hover text-ink-sub'}`}
  >
    {[...name][0] ?? '?'}
  </span>
);
