/*
 * Tests how the lobby orders its running games, groups the user's games and chooses the
 * tournaments to show. Results are compared as joined ids, which checks order and membership in
 * one go.
 */
import { expect, test } from 'vitest';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Tournament } from '@/services/chess/tournament';
import { byUrgency, groupGames, shownTournaments } from './lobbyLists';

/**
 * Black, the opponent, is to move unless a test says otherwise; turn 'w' hands the move to 'me'.
 */
const game = (id: string, fields: Partial<ChessGame>) =>
  ({
    ...{ id, type: 'casual', status: 'active', turn: 'b', createdBy: 'me' },
    ...{ white: { uid: 'me' }, black: { uid: 'other' } },
    ...fields,
  }) as ChessGame;
const idsOf = (found: readonly { id: string }[]) => found.map(({ id }) => id).join();

test('running games: those of a tournament first, then those that wait for the player', () => {
  const running = byUrgency(
    [
      game('theirs', {}),
      game('mine', { turn: 'w' }),
      game('theirsToo', {}),
      game('cupTheirs', { type: 'tournament' }),
      game('cupMine', { type: 'tournament', turn: 'w' }),
    ],
    'me',
  );
  // The tournament outweighs the turn: cupTheirs stands before mine although the user cannot move
  // there. theirs and theirsToo are equal in both respects and keep the order in which they were
  // given.
  expect(idsOf(running)).toBe('cupMine,cupTheirs,mine,theirs,theirsToo');
});

test('invitations by who sent them, five finished games, and nothing that was withdrawn', () => {
  const groups = groupGames(
    [
      game('sent', { status: 'pending' }),
      game('received', { status: 'pending', createdBy: 'other' }),
      game('declined', { status: 'declined' }),
      game('withdrawn', { status: 'cancelled' }),
      ...[1, 2, 3, 4, 5, 6].map((at) => game(`old${at}`, { status: 'finished' })),
    ],
    'me',
  );
  // Object.values follows the order of the keys, so this also pins groupGames to returning
  // incoming, outgoing and finished in that order. The sixth finished game is cut off.
  expect(Object.values(groups).map(idsOf)).toEqual(['received', 'sent', 'old1,old2,old3,old4,old5']);
});

test('tournaments: the company’s first, each once, those on board only for who sails there', () => {
  const cup = (id: string, scope: Tournament['scope'], vessel: string | null = null) =>
    ({ id, scope, vessel }) as Tournament;
  const ofCompany = [
    cup('here', 'ship', 'M/V YOSUN'),
    cup('there', 'ship', 'M/V PUSULA'),
    cup('all', 'global'),
  ];
  // The tournament all is in both lists and must appear once, before other, as the company's list
  // goes first. Without a vessel, null or empty, neither ship tournament matches.
  const global = [cup('other', 'global'), cup('all', 'global')];
  const shownTo = (vessel: string | null) => idsOf(shownTournaments(ofCompany, global, vessel));
  expect(shownTo('M/V YOSUN')).toBe('here,all,other');
  expect(shownTo(null)).toBe('all,other');
  expect(shownTo('')).toBe('all,other'); // on leave
});
