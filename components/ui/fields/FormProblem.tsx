import { CircleAlert } from 'lucide-react';
import { useEffect, useRef } from 'react';

/** An object, so that the same problem told twice is shown twice. */
export type Told = { text: string };

/** What keeps a whole form from going on. It comes into view: on a phone the button that was pressed is far away. */
export function FormProblem({ told }: { told: Told }) {
  const box = useRef<HTMLParagraphElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each telling counts, the same text too
  useEffect(() => {
    box.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [told]);
  return (
    <p
      ref={box}
      role="alert"
      className="flex scroll-my-6 gap-2.5 rounded-xl border border-danger-line bg-danger-soft p-3.5 text-sm font-medium text-danger"
    >
      <CircleAlert aria-hidden className="mt-0.5 size-4 shrink-0" />
      <span className="min-w-0 wrap-break-word">{told.text}</span>
    </p>
  );
}
