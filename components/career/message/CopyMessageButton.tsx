/*
 * Copies an answer and shows for a while that it did.
 */
import { Check, Copy } from 'lucide-react';
import { memo } from 'react';
import { tellOfRefusedCopy } from '@/components/core/tellOfSharing';
import { useCopiedMark } from '@/components/core/useCopiedMark';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

const SHOWN_FOR = 1600;
/** A letter often stands in a block: its marks are not for whoever gets it. */
const FENCE = /^```.*\n?/gm;

export const CopyMessageButton = memo(({ text }: { text: string }) => {
  const [isCopied, markCopied] = useCopiedMark(SHOWN_FOR);
  // Stands after the hook, which has to run on every render, even when the text is empty.
  if (!text) return null;
  const copy = async () => {
    try {
      // Only the fence lines go, the words between them stay: "```text\nSayın\n```" becomes
      // "Sayın\n".
      await navigator.clipboard.writeText(text.replace(FENCE, ''));
      markCopied();
    } catch {
      // Reached when the browser refuses, and also where navigator.clipboard does not exist, since
      // reading writeText from it throws inside the try.
      tellOfRefusedCopy();
    }
  };
  const Glyph = isCopied ? Check : Copy;
  return (
    <Pressable
      aria-label={tx('Mesajı kopyala')}
      onClick={copy}
      className="touch press -ml-2 mt-2 flex h-8 items-center gap-1.5 rounded-lg px-2 font-medium text-[12.5px] text-ink-sub hover:bg-surface-hover hover:text-ink"
    >
      <Glyph aria-hidden className="size-3.5" />
      <span aria-live="polite">{isCopied ? tx('Kopyalandı') : tx('Kopyala')}</span>
    </Pressable>
  );
});
