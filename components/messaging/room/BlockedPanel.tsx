/*
 * Replaces the composer once a block stands between the two people. The sentence depends on whose
 * block it is, and the button that lifts it appears only for the reader's own.
 */
import { Button } from '@/components/ui/Button';
import { tx, txk } from '@/i18n/tx';

/**
 * RoomView shows the same texts in its alert when a block refuses a message.
 */
export const BLOCKED_TEXTS = {
  byMe: txk('Bu kullanıcıyı engellediniz. Mesaj göndermek için engeli kaldırın.'),
  byOther: txk('Bu kullanıcıya mesaj gönderemezsiniz.'),
};
export type Blocked = keyof typeof BLOCKED_TEXTS;

/** In the composer's place. */
export const BlockedPanel = ({ blocked, onUnblock }: { blocked: Blocked; onUnblock: () => void }) => (
  <footer className="m-3 rounded-3xl bg-card p-5 text-center shadow-card">
    <p className="text-balance text-ink-sub text-sm">{tx(BLOCKED_TEXTS[blocked])}</p>
    {blocked === 'byMe' && (
      <Button tone="danger" className="mt-4" onClick={onUnblock}>
        {tx('Engeli Kaldır')}
      </Button>
    )}
  </footer>
);
