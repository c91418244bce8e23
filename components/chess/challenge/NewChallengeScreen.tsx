/*
 * Lets the user pick a move time and an opponent, then sends the challenge and leads on to the new
 * game. The screen owns all three choices: hours, search text and selected player. `OpponentList`
 * turns the text into rows and hands a pressed player back, and the footer button names that
 * player and sends. The button stays disabled without a selection or a connection.
 */
import { Swords } from 'lucide-react';
import { useState } from 'react';
import { useChallengeSender } from '@/components/chess/useChallengeSender';
import { useAuthUser } from '@/components/core/useAuth';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { SearchField } from '@/components/ui/fields/SearchField';
import { useOnline } from '@/components/ui/lists/useOnline';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from '@/components/ui/overlays/lowWindows';
import { Page } from '@/components/ui/Page';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { tx } from '@/i18n/tx';
import { useHead, useIsShown, useRouter } from '@/router';
import type { ChessOpponent } from '@/services/chess/tournament';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { DEFAULT_MOVE_TIME_HOURS } from '@/utils/chess/tempo';
import { MoveTimeChips } from './MoveTimeChips';
import { OpponentList } from './OpponentList';

export function NewChallengeScreen() {
  useHead({ title: 'Meydan Oku - Keldo' });
  const uid = useAuthUser()?.uid ?? null;
  const router = useRouter();
  // A function rather than a value, so it can be asked again after the wait in `send`.
  const isShown = useIsShown();
  const isOnline = useOnline();
  const { sendChallengeTo } = useChallengeSender();
  const { busy, run } = useBusy();
  const [moveTime, setMoveTime] = useState<number>(DEFAULT_MOVE_TIME_HOURS);
  const [text, setText] = useState('');
  // Holds the whole player, not just the uid, because the footer needs the name even when a new
  // search no longer lists that player. Changing the text does not clear it; pressing the selected
  // row again sets it to null.
  const [selected, setSelected] = useState<ChessOpponent | null>(null);

  const send = () =>
    run(async () => {
      // The button checks the selection but not the uid, so a press without a signed-in user ends
      // here silently.
      if (!uid || !selected) return;
      try {
        const id = await sendChallengeTo(selected, moveTime);
        // Somebody who left during the sending is not pulled into the game. Replacing the entry
        // means that going back from the game does not land on this form again.
        if (isShown()) router.replace(`/chess/game/${id}`);
      } catch (error) {
        // The selection and the move time are kept, so the same challenge can be sent again with
        // one press.
        tellInBox(failureText(error, tx('Davet gönderilemedi.')));
      }
    });

  // The page scrolls in its own box and the footer is its sibling, so the send button does not
  // belong to the scrolled list.
  return (
    <div className={`relative mx-(--bleed,0px) h-full bg-canvas text-ink ${SCROLLS_WHOLE}`}>
      <div className={`${SCROLLS_ALONG} [--bleed:0px] [--foot:24px]`}>
        <Page title={tx('Meydan Oku')} back="/chess" width="text">
          <SectionHeader size="sm" title={tx('HAMLE SÜRESİ')} />
          <MoveTimeChips value={moveTime} onChange={setMoveTime} />
          <SectionHeader size="sm" title={tx('RAKİP BUL')} className="mt-7" />
          <SearchField
            value={text}
            onChange={setText}
            autoCapitalize="words"
            placeholder={tx('İsim, e-posta veya telefon ile ara…')}
          />
          <OpponentList uid={uid} text={text} selectedUid={selected?.uid} onSelect={setSelected} />
        </Page>
      </div>
      <footer className="border-line border-t bg-card px-5 pt-3 pb-[max(12px,env(safe-area-inset-bottom))]">
        <div className="mx-auto max-w-[656px]">
          <Button
            size="lg"
            icon={Swords}
            busy={busy}
            disabled={!selected || !isOnline}
            onClick={send}
            className="w-full whitespace-normal! text-balance"
          >
            {selected ? tx('{name} adlı oyuncuya meydan oku', { name: selected.name }) : tx('Rakip seç')}
          </Button>
          {!isOnline && (
            <p role="status" className="mt-2 text-center text-caption text-warn">
              {tx('Davet göndermek için bağlantı gerekli')}
            </p>
          )}
        </div>
      </footer>
    </div>
  );
}
