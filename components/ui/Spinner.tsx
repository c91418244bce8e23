import { LoaderCircle } from 'lucide-react';

type SpinnerProps = {
  /** Spoken by screen readers; leave it out where a text beside the spinner tells the same. */
  label?: string;
  className?: string;
};

/** For buttons and the ends of lists. A page that is loading shows a skeleton. */
export function Spinner({ label, className = 'size-5' }: SpinnerProps) {
  const icon = <LoaderCircle aria-hidden className={`shrink-0 animate-spin ${className}`} />;
  if (!label) return icon;
  return (
    <span role="status" aria-label={label} className="inline-flex">
      {icon}
    </span>
  );
}
