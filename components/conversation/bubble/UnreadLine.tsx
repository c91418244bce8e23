import { tx } from '@/i18n/tx';

/** Above the first message that was unread when the conversation was opened. */
export const UnreadLine = ({ count }: { count: number }) => (
  <p className="flex items-center gap-3 px-4 pt-5 pb-2 before:h-px before:flex-1 before:bg-blue-600/40 after:h-px after:flex-1 after:bg-blue-600/40">
    <span className="rounded-full bg-blue-600 px-3 py-1 font-semibold text-[12px]/4 text-white">
      {tx('{current} okunmamış mesaj', { current: count })}
    </span>
  </p>
);
