/*
 * Draws a failed answer as one wide button, so that a press anywhere on it calls onRetry.
 */
import { RotateCw } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

/**
 * The text may be empty: the general sentence 'Bir sorun oluştu.' then takes its place, and the
 * line that invites a new try stands below either one.
 */
type ErrorBubbleProps = { text: string; onRetry?: () => void };

/** In place of an answer that has failed. */
export const ErrorBubble = ({ text, onRetry }: ErrorBubbleProps) => (
  <Pressable
    onClick={onRetry}
    className="press mt-3 flex w-full max-w-120 items-center gap-3 rounded-2xl border border-danger-line bg-danger-soft px-4 py-3 text-left"
  >
    <RotateCw aria-hidden className="size-5 shrink-0 text-danger" />
    <span className="wrap-break-word min-w-0">
      <span className="block font-semibold text-[14.5px]/5 text-danger">
        {text || tx('Bir sorun oluştu.')}
      </span>
      <span className="block text-[13px]/5 text-ink-sub">{tx('Tekrar denemek için dokun')}</span>
    </span>
  </Pressable>
);
