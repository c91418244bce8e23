import { useCallback, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { moveErrorMessage } from '@/services/applications/seafarerMoves';
import { tellInBox } from '@/services/messageBox';

const asItStands = (message: string) => message;

/**
 * Makes one move at a time and tells of a failed one. `moving` names the one under way, so that its button
 * can show it. `wording` must stay the same function.
 */
export function useMove(wording = asItStands) {
  const { busy, run } = useBusy();
  const [latest, setLatest] = useState('');
  const move = useCallback(
    (name: string, flow: () => Promise<void>) =>
      run(async () => {
        setLatest(name);
        await flow().catch((error) => tellInBox(wording(moveErrorMessage(error))));
      }),
    [run, wording],
  );
  return { move, moving: busy ? latest : null };
}
