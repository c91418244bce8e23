/*
 * Draws two round icon buttons, refusal first and consent second, which report the choice through
 * one callback as false or true. The icons are hidden from screen readers, so the given names
 * serve as accessible label and as tooltip. While busy, the cross fades and the tick gives way to
 * a spinner, and both buttons are told of it.
 */
import { Check, X } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';

type AnswerButtonsProps = {
  /** Names of the buttons. */
  no: string;
  yes: string;
  onAnswer: (accept: boolean) => void;
  busy?: boolean;
  /** The cross is red, not grey. */
  red?: boolean;
};

const ROUND = 'press grid size-11 place-items-center rounded-full';
const GREY = 'bg-surface-hover text-ink-sub hover:text-ink';
const RED = 'bg-red-100 text-red-700 dark:bg-red-500/18 dark:text-red-300';

export const AnswerButtons = ({ no, yes, onAnswer, busy, red }: AnswerButtonsProps) => (
  <span className="flex shrink-0 gap-2">
    <Pressable
      aria-label={no}
      title={no}
      busy={busy}
      onClick={() => onAnswer(false)}
      className={`${ROUND} ${red ? RED : GREY} ${busy ? 'opacity-50' : ''}`}
    >
      <X aria-hidden className="size-5" />
    </Pressable>
    <Pressable
      aria-label={yes}
      title={yes}
      busy={busy}
      onClick={() => onAnswer(true)}
      className={`${ROUND} bg-green-700 text-white hover:bg-green-800`}
    >
      {busy ? <Spinner className="size-4" /> : <Check aria-hidden className="size-5" strokeWidth={2.6} />}
    </Pressable>
  </span>
);
