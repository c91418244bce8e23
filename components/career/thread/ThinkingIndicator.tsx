/*
 * Shows that the mentor is at work, with the seconds since the indicator appeared. The usual
 * variant is a line with a pulsing disc and a text the caller may choose; the others are pills
 * whose icon, text and colours come from one table. Both share the same counter.
 */
import './thinking.css';
import { Compass, Users } from 'lucide-react';
import { memo, useEffect, useState } from 'react';

type ThinkingIndicatorProps = {
  /** What the mentor is doing; only the usual variant says it. */
  label?: string;
  /**
   * A new entry in `PILLS` becomes a variant by itself.
   */
  variant?: 'think' | keyof typeof PILLS;
};

/** Until an answer shows its own progress. */
export const ThinkingIndicator = memo(({ label, variant = 'think' }: ThinkingIndicatorProps) => {
  const [seconds, setSeconds] = useState(0);
  // The empty dependency list keeps one timer for the whole life of the component, so a change of
  // variant does not set the count back to 0.
  useEffect(() => {
    const timer = setInterval(() => setSeconds((count) => count + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  // The seconds stay outside the `status` element; inside it, a screen reader could announce them
  // at each tick.
  const say = (text: string) => (
    <span className="thinking-said">
      <span role="status">{text}</span> ({seconds}s)
    </span>
  );
  if (variant === 'think')
    return (
      <p className="flex items-center gap-7 pl-5 text-[14px]/5 text-ink-sub">
        <span
          aria-hidden
          className="thinking-disc relative grid size-7 shrink-0 place-items-center rounded-full bg-blue-600 text-[13px]/none text-white"
        >
          <i className="sonar absolute inset-0 rounded-full border-2 border-blue-600" />
          <i className="sonar absolute inset-0 rounded-full border-2 border-blue-600 [animation-delay:950ms]" />
          ⚓
        </span>
        {say(label || 'Keldo düşünüyor...')}
      </p>
    );
  const { icon, text, look } = PILLS[variant];
  return (
    <p
      className={`flex min-h-10 w-fit items-center gap-2.5 rounded-full px-4 font-medium text-[13.5px]/5 ${look}`}
    >
      {icon}
      {say(text)}
    </p>
  );
});

const PILLS = {
  search: {
    icon: <Compass aria-hidden className="thinking-turn size-4 shrink-0" />,
    text: "Web'de güncel bilgi araştırıyor…",
    look: 'bg-blue-50 text-blue-700 dark:bg-blue-950 dark:text-blue-300',
  },
  subagent: {
    icon: <Users aria-hidden className="thinking-beat size-4 shrink-0" />,
    text: 'Uzman bir alt ajana danışıyor…',
    look: 'bg-emerald-50 text-emerald-800 dark:bg-emerald-950 dark:text-emerald-300',
  },
};
