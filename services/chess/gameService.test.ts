import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { Client, LocalBackend } from '@/tests/support/localBackend';
import { addressOf, startWithPeople } from '@/tests/support/people';
import { CHESS_START_FEN } from '@/utils/chess/chessConstants';
import { loadPosition, type PlayedPosition, playMove, replayGame } from '@/utils/chess/chessRules';
import type { ChessGame, ChessPlayer } from './chessGame';

let backend: LocalBackend;
let white: Player;
let black: Player;
let watcher: Player;
let id: string;

beforeAll(async () => {
  backend = await startWithPeople();
  [white, black, watcher] = [await sitDown('seafarer'), await sitDown('colleague'), await sitDown('veteran')];
}, 60_000);
afterAll(() => backend?.stop());

const NAMES = { seafarer: 'Deniz Akıntı', colleague: 'Poyraz Kumsal', veteran: undefined };

/** The services as one person's device has them, and what it shows of the game. */
async function sitDown(uid: keyof typeof NAMES) {
  const client: Client = await backend.signIn(addressOf(uid));
  vi.resetModules();
  vi.doMock('@/services/backend/db', () => ({ db: client.db }));
  const service = await import('./gameService');
  const { ensureChessProfile } = await import('./chessProfileService');
  /** As the own profile says now. */
  async function card(): Promise<ChessPlayer> {
    const { name, photoURL, rank, vessel, companyUid, rating } = await ensureChessProfile(uid, {
      name: NAMES[uid],
    });
    return { uid, name, photoURL, rank, vessel, companyUid, rating };
  }
  let game: ChessGame | null = null;
  let stop = () => {};
  return {
    uid,
    card,
    service,
    open(gameId: string) {
      stop();
      stop = service.subscribeGame(gameId, (latest) => (game = latest));
    },
    game: () => game!,
  };
}
type Player = Awaited<ReturnType<typeof sitDown>>;

const seen = (fields: Partial<ChessGame>) =>
  vi.waitFor(
    () => {
      for (const player of [white, black, watcher]) {
        expect(player.game()).toMatchObject(fields);
        expect(player.game().lastMoveAt).toBeTruthy();
      }
    },
    { timeout: 25_000, interval: 10 },
  );

/** A challenge, accepted; the first player has white. */
beforeEach(async () => {
  const draw = vi.spyOn(Math, 'random').mockReturnValue(0.1);
  id = await white.service.createChallenge(await white.card(), await black.card(), 1 / 30);
  draw.mockRestore();
  for (const player of [white, black, watcher]) player.open(id);
  await vi.waitFor(() => expect(black.game()?.id).toBe(id), { timeout: 25_000 });
  await black.service.respondToChallenge(black.game(), black.uid, true);
  await seen({ status: 'active', players: ['seafarer', 'colleague'] });
}, 60_000);

/** Sets the game to where these moves lead, as if they had been played. */
async function jumpTo(moves: readonly string[]) {
  const { end: _, ...position } = replayGame(moves);
  await backend.admin.db.doc(`games/${id}`).update(position);
  await seen({ moveCount: moves.length });
}

async function play(moves: readonly string[]) {
  for (const uci of moves) {
    const mover = white.game().turn === 'w' ? white : black;
    const moveCount = mover.game().moveCount + 1;
    await mover.service.makeMove(mover.game(), mover.uid, uci);
    await seen({ moveCount });
  }
}

/** Pieces walk about, always to the position that was there least often. */
function aimlessMoves(count: number): string[] {
  const visits = new Map<string, number>();
  const visitsOf = ({ fen }: PlayedPosition) => visits.get(fen.split(' ', 2).join()) ?? 0;
  let fen = CHESS_START_FEN;
  return Array.from({ length: count }, () => {
    const next = loadPosition(fen)!
      .moves({ verbose: true })
      .filter((move) => move.piece !== 'p' && !move.isCapture() && !move.san.endsWith('+'))
      .map((move) => playMove({ fen, moves: [] }, move.lan)!)
      .reduce((best, other) => (visitsOf(other) < visitsOf(best) ? other : best));
    visits.set(next.fen.split(' ', 2).join(), visitsOf(next) + 1);
    fen = next.fen;
    return next.moves[0]!;
  });
}

const STALEMATE =
  'e2e3 a7a5 d1h5 a8a6 h5a5 h7h5 h2h4 a6h6 a5c7 f7f6 c7d7 e8f7 d7b7 d8d3 b7b8 d3h7 b8c8 f7g6 c8e6'.split(' ');
const KNIGHTS = 'g1f3 g8f6 f3g1 f6g8 g1f3 g8f6 f3g1 f6g8'.split(' ');

it.each([
  ['checkmate', 'f2f3 e7e5 g2g4 d8h4'.split(' '), 0, '0-1', 'colleague'],
  ['stalemate', STALEMATE, STALEMATE.length - 2, '1/2-1/2', null],
  ['threefold', KNIGHTS, 0, '1/2-1/2', null],
  ['fifty_move', aimlessMoves(100), 98, '1/2-1/2', null],
] as const)(
  '%s: both players and a watcher see the same end, and it stands',
  async (reason, moves, from, result, winner) => {
    if (from) await jumpTo(moves.slice(0, from));
    await play(moves.slice(from));
    await seen({ status: 'finished', resultReason: reason, result, winnerUid: winner });
    await vi.waitFor(() => expect(white.game().countedAt).toBeTruthy(), { timeout: 25_000 });
    expect(white.game().status).toBe('finished');
  },
  60_000,
);

it('resigning, on either turn', async () => {
  await black.service.resign(black.game(), black.uid);
  await seen({ status: 'finished', result: '1-0', resultReason: 'resignation', winnerUid: 'seafarer' });
  await expect(white.service.resign(white.game(), white.uid)).rejects.toThrow('Bu oyunda terk edemezsiniz.');
  await expect(white.service.makeMove(white.game(), white.uid, 'e2e4')).rejects.toThrow('Sıra sizde değil.');
});

it('a draw needs both', async () => {
  await white.service.offerDraw(white.game(), white.uid);
  await seen({ drawOffer: 'w' });
  await expect(white.service.respondToDraw(white.game(), white.uid, true)).rejects.toThrow(
    'Bekleyen teklif yok.',
  );
  await play(['e2e4']);
  await seen({ drawOffer: null });
  await white.service.offerDraw(white.game(), white.uid);
  await seen({ drawOffer: 'w' });
  await black.service.respondToDraw(black.game(), black.uid, true);
  await seen({ status: 'finished', resultReason: 'draw_agreement', result: '1/2-1/2', winnerUid: null });
});

it('time is over when the server says so, and only the waiting side may claim it', async () => {
  await black.service.claimTimeout(black.game(), black.uid);
  await white.service.claimTimeout(white.game(), white.uid);
  // A device whose clock is ahead.
  const real = Date.now;
  vi.spyOn(Date, 'now').mockImplementation(() => real() + 600_000);
  await expect(black.service.claimTimeout(black.game(), black.uid)).rejects.toThrow();
  vi.restoreAllMocks();
  await seen({ status: 'active' });

  await backend.admin.db.doc(`games/${id}`).update({ lastMoveAt: new Date(Date.now() - 121_000) });
  await vi.waitFor(() => expect(black.game().lastMoveAt!.seconds).toBeLessThan(Date.now() / 1000 - 100));
  await white.service.claimTimeout(white.game(), white.uid);
  await watcher.service.claimTimeout(watcher.game(), watcher.uid);
  await seen({ status: 'active' });
  await black.service.claimTimeout(black.game(), black.uid);
  await seen({ status: 'finished', resultReason: 'timeout', result: '0-1', winnerUid: 'colleague' });
});

it('nobody moves what is not theirs, or as the rules forbid', async () => {
  await expect(black.service.makeMove(black.game(), black.uid, 'e7e5')).rejects.toThrow('Sıra sizde değil.');
  await expect(watcher.service.makeMove(watcher.game(), watcher.uid, 'e2e4')).rejects.toThrow(
    'Sıra sizde değil.',
  );
  const error = await white.service.makeMove(white.game(), white.uid, 'e2e5').catch((thrown) => thrown);
  expect([error.name, error.message]).toEqual(['IllegalMoveError', 'Geçersiz hamle: e2e5']);
  // Past the checks of the interface: the backend refuses in the end.
  const foreign = { ...black.game(), turn: 'b' as const };
  await expect(black.service.makeMove(foreign, black.uid, 'e2e4')).rejects.toMatchObject({
    code: 'permission-denied',
  });
  await seen({ moveCount: 0 });
});

it('both sides are told of a challenge and its answer', async () => {
  const noticesOf = async (uid: string) =>
    (await backend.admin.db.collection(`users/${uid}/notifications`).where('gameId', '==', id).get()).docs;
  await vi.waitFor(async () => {
    expect((await noticesOf('colleague'))[0]?.get('body')).toBe(
      'Deniz Akıntı seni satranç oyununa davet etti. Süre: hamle başına 2 dk.',
    );
    expect((await noticesOf('seafarer'))[0]?.get('body')).toBe(
      'Poyraz Kumsal satranç davetini kabul etti. Oyun başladı!',
    );
  });
});

it('a rematch that both want begins, also when they ask at the same moment', async () => {
  await white.service.resign(white.game(), white.uid);
  const [one, other] = [await white.card(), await black.card()];
  const ids = await Promise.all([
    white.service.createChallenge(one, other, 1 / 30),
    black.service.createChallenge(other, one, 1 / 30),
  ]);
  expect(new Set(ids).size).toBe(1);
  for (const player of [white, black, watcher]) player.open(ids[0]!);
  await seen({ status: 'active' });
});

it('who asks for another time to move is led to the open invitation, and has not accepted it', async () => {
  await white.service.resign(white.game(), white.uid);
  const [one, other] = [await white.card(), await black.card()];
  const invitation = await white.service.createChallenge(one, other, 24);
  expect(await black.service.createChallenge(other, one, 1 / 30)).toBe(invitation);
  expect((await backend.admin.db.doc(`games/${invitation}`).get()).get('status')).toBe('pending');
  await white.service.cancelChallenge(invitation);
});

it('a running game is found behind any number of others', async () => {
  const withdrawn = { players: ['seafarer', 'veteran'], status: 'cancelled', updatedAt: new Date() };
  await Promise.all(Array.from({ length: 60 }, () => backend.admin.db.collection('games').add(withdrawn)));
  let running: ChessGame[] = [];
  const stop = white.service.watchRunningGames(
    'seafarer',
    ({ items = [] }) => {
      running = [...items];
    },
    () => {},
  );
  await vi.waitFor(() => expect(running.map((game) => game.id)).toContain(id), { timeout: 25_000 });
  stop();
});
