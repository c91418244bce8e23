/*
 * Renders one tournament card, then renders it again with other values, and looks for the texts a
 * player should see. `getByText` throws when it finds nothing, so the bare calls are checks in
 * themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { Tournament } from '@/services/chess/tournament';
import { TournamentCard } from './TournamentCard';

const TOURNAMENT = {
  ...{
    name: 'Kış Kupası',
    organizerName: 'Mavi Ufuk',
    status: 'registration',
    scope: 'ship',
    vessel: 'M/V YOSUN',
  },
  ...{ participantCount: 6, maxParticipants: 32, roundCount: 5, prizeText: '' },
} as Tournament;

test('what a tournament is, and where', () => {
  const onPress = vi.fn();
  const { rerender, container } = render(<TournamentCard tournament={TOURNAMENT} onPress={onPress} />);
  // "6/32" is made of `participantCount` and `maxParticipants`, "5 tur" of `roundCount`.
  for (const text of ['Kayıt Açık', 'M/V YOSUN', '6/32', '5 tur']) screen.getByText(text);
  fireEvent.click(screen.getByRole('button', { name: 'Kış Kupası' }));
  expect(onPress).toHaveBeenCalledOnce();
  expect(container.querySelectorAll('p')).toHaveLength(1);

  // The same card gets a new scope, status and prize.
  rerender(
    <TournamentCard
      tournament={{ ...TOURNAMENT, scope: 'fleet', status: 'cancelled', prizeText: 'Dürbün' }}
      onPress={onPress}
    />,
  );
  for (const text of ['İptal', 'Filo', 'Dürbün']) screen.getByText(text);
});
