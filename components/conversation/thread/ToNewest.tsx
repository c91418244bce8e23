import { ArrowDown } from 'lucide-react';
import { Count } from '@/components/ui/Count';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

type ToNewestProps = { unseen: number; onClick: () => void };

/** Over the thread's foot while its reader is away from it; `--to-newest` lifts it over what else lies there. */
export const ToNewest = ({ unseen, onClick }: ToNewestProps) => (
  <Pressable
    aria-label={unseen ? tx('En yeni mesaja git, {sayi} yeni', { sayi: unseen }) : tx('En yeni mesaja git')}
    onClick={onClick}
    className="press absolute right-3.5 bottom-(--to-newest,22px) z-10 grid size-11.5 place-items-center rounded-full bg-blue-600 text-white shadow-float ring-2 ring-white hover:bg-blue-700 dark:ring-neutral-950"
  >
    <ArrowDown aria-hidden className="size-5" />
    <Count value={unseen} corner />
  </Pressable>
);
