/*
 * Draws the submit button of a form from three flags its parent owns; it keeps no state and sends
 * nothing itself, so the surrounding form must handle the submit.
 */
import { Send } from 'lucide-react';

type SendButtonProps = { isFilledIn: boolean; sending: boolean; sent: boolean };

export function SendButton({ isFilledIn, sending, sent }: SendButtonProps) {
  const ground = sent
    ? 'from-emerald-800 to-emerald-600'
    : 'from-blue-700 to-blue-500 enabled:hover:brightness-110';
  // `sent` is asked before `sending`, so if both are true the label reads as sent.
  return (
    <button
      type="submit"
      disabled={!isFilledIn || sending || sent}
      className={`press flex min-h-14 w-full items-center justify-center gap-2.5 rounded-2xl bg-linear-to-r font-bold text-[16px] text-white disabled:cursor-default ${ground} ${isFilledIn ? '' : 'opacity-50'}`}
    >
      <span aria-live="polite">{sent ? 'Gönderildi ✓' : sending ? 'Gönderiliyor...' : 'Gönder'}</span>
      {!sent && <Send size={18} aria-hidden />}
    </button>
  );
}
