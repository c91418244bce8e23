import { Anchor, MessageCircle } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';

/** A seafarer's first look into the inbox. */
export const NoChats = () => (
  <EmptyState
    drawing={
      <span className="relative grid size-24 place-items-center rounded-full bg-blue-50 text-blue-600 dark:bg-blue-500/12 dark:text-blue-400">
        <MessageCircle aria-hidden className="size-11" strokeWidth={1.5} />
        <span className="absolute right-0 bottom-0 grid size-9 place-items-center rounded-full bg-blue-600 text-white ring-4 ring-surface">
          <Anchor aria-hidden className="size-4.5" />
        </span>
      </span>
    }
    title="Henüz mesaj yok"
    description={
      <>
        Firmalarla iletişime geç,
        <br />
        kariyerine yeni bir rota çiz. ⚓️
      </>
    }
    action={<Button href="/(app)/jobs">İlanlara Göz At</Button>}
  />
);
