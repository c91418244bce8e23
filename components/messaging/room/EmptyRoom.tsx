/*
 * Stands where the messages would be while a chat has none. The inbox look gets a single line that
 * invites the first message, and any other look gets a welcome with an icon, a heading and a
 * sentence about interviews. It holds no state.
 */
import { Anchor } from 'lucide-react';
import type { RoomLook } from '@/components/conversation/bubble/Stamp';
import { tx } from '@/i18n/tx';

export const EmptyRoom = ({ look }: { look: RoomLook }) =>
  look === 'inbox' ? (
    <p className="m-auto rounded-full bg-card px-5 py-2.5 text-ink-sub text-sm shadow-card">
      {tx('Henüz mesaj yok. İlk mesajı gönderin.')}
    </p>
  ) : (
    <section className="m-auto flex max-w-80 flex-col items-center px-6 text-center">
      <span className="grid size-20 place-items-center rounded-full bg-blue-100 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
        <Anchor aria-hidden className="size-9" strokeWidth={1.5} />
      </span>
      <h2 className="mt-5 text-balance text-h3">{tx('Güvenli Limana Hoş Geldiniz')}</h2>
      <p className="mt-2 text-ink-sub text-sm">
        {tx('Kariyer rotanızı belirlemek için yetkililer ile mülakatınızı buradan gerçekleştirebilirsiniz.')}
      </p>
    </section>
  );
