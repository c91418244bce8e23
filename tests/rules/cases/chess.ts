import { limit, orderBy, serverTimestamp, Timestamp, where } from 'firebase/firestore';
import { type Cases, type Fields, list, read, together, update, write } from '../deeds';

const now = serverTimestamp();
const START = 'rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1';
const TWO_MINUTES = 1 / 30;

const person = (name: string) => ({
  ...{ name, photoURL: null, rank: 'Kaptan', vessel: 'Mavi Yıldız', companyUid: 'company' },
});
const profile = (uid: string, createdAt: unknown = now) => ({
  ...{ uid, ...person('Deniz Akıntı'), rating: 1200, gamesPlayed: 0, wins: 0, losses: 0, draws: 0 },
  ...{ tournamentsPlayed: 0, tournamentsWon: 0, championships: [], createdAt, updatedAt: createdAt },
});
const card = (uid: string, more: Fields = {}) => ({ uid, ...person('Deniz Akıntı'), rating: 1200, ...more });

const noResult = { result: null, resultReason: null, winnerUid: null, finishedAt: null };
const game = {
  ...{ type: 'casual', tournamentId: null, roundNumber: null, createdBy: 'seafarer' },
  ...{ players: ['seafarer', 'colleague'], white: card('seafarer'), black: card('colleague') },
  ...{
    status: 'pending',
    turn: 'w',
    fen: START,
    moves: [],
    moveCount: 0,
    lastMoveAt: null,
    lastMoveSan: null,
  },
  ...{ moveTimeLimitHours: TWO_MINUTES, moveDeadline: null, drawOffer: null, ...noResult },
};
const challenge = (more: Fields = {}, gameId = 'new') =>
  together({
    [`games/${gameId}`]: { ...game, createdAt: now, updatedAt: now, ...more },
    'challenges/colleague_seafarer': { players: ['colleague', 'seafarer'], gameId },
  });
const played = { players: ['colleague', 'seafarer'], gameId: 'accepted' };

const notice = (type: string, title: string, body: string, gameId: string) => ({
  ...{ userId: 'colleague', type, title, body, gameId, createdAt: now, read: false },
});
const invitation = notice(
  'chess_challenge',
  'Satranç Daveti ♟\uFE0F',
  'Deniz Akıntı seni satranç oyununa davet etti. Süre: hamle başına 2 dk.',
  'mine',
);
const acceptance = notice(
  'chess_challenge_accepted',
  'Davet Kabul Edildi ♟\uFE0F',
  'Deniz Akıntı satranç davetini kabul etti. Oyun başladı!',
  'accepted',
);
const notify = (fields: Fields, id = `${fields.type}-${fields.gameId}`) =>
  write(`users/${fields.userId}/notifications/${id}`, fields);

export const chess: Cases = {
  given: {
    'chessProfiles/seafarer': profile('seafarer', new Date(0)),
    'chessProfiles/colleague': null,
    'games/mine': game,
    'games/accepted': { ...game, createdBy: 'colleague', status: 'active' },
    'games/new': null,
    'challenges/colleague_seafarer': played,
    'users/colleague/notifications/chess_challenge-mine': null,
    'users/colleague/notifications/chess_challenge_accepted-accepted': null,
  },
  'colleague may': {
    'get a profile': write('chessProfiles/colleague', { ...profile('colleague'), name: 'Poyraz Kumsal' }),
  },
  'colleague may not': {
    'begin as a master': write('chessProfiles/colleague', {
      ...profile('colleague'),
      ...{ name: 'Poyraz Kumsal', rating: 2400 },
    }),
    'play under another name': write('chessProfiles/colleague', profile('colleague')),
    "write another's": update('chessProfiles/seafarer', { name: 'Poyraz', updatedAt: now }),
  },
  'seafarer may': {
    'change ships': update('chessProfiles/seafarer', {
      ...person('Deniz Akıntı'),
      vessel: null,
      updatedAt: now,
    }),
    'find shipmates': list(
      'chessProfiles',
      where('companyUid', '==', 'company'),
      where('vessel', '==', 'Mavi Yıldız'),
      limit(100),
    ),
    'challenge somebody': challenge(),
    'challenge with the black pieces': challenge({
      players: ['colleague', 'seafarer'],
      white: card('colleague', { rank: null, vessel: null }),
      black: card('seafarer'),
    }),
    'list the own games': list(
      'games',
      where('players', 'array-contains', 'seafarer'),
      orderBy('updatedAt', 'desc'),
      limit(50),
    ),
    'tell of the challenge': notify(invitation),
    'tell of accepting one': notify(acceptance),
  },
  'seafarer may not': {
    'raise the own rating': update('chessProfiles/seafarer', { rating: 2400, updatedAt: now }),
    'play against nobody else': challenge({ players: ['seafarer', 'seafarer'], black: card('seafarer') }),
    'play in the name of another': challenge({ createdBy: 'colleague' }),
    'start the game without an answer': challenge({ status: 'active' }),
    'start it with a won position': challenge({ fen: '4k3/8/8/8/8/8/8/QQQQK3 w - - 0 1' }),
    'leave no time to move': challenge({ moveTimeLimitHours: 0.0001 }),
    'come with a better rating': challenge({ white: card('seafarer', { rating: 2400 }) }),
    'show a card that no screen can show': challenge({ black: card('colleague', { name: ['Poyraz'] }) }),
    'play against Keldo': challenge({ black: card('colleague', { name: 'Keldo Resmî Destek' }) }),
    'add a game to a tournament': challenge({ type: 'tournament', tournamentId: 't1', roundNumber: 1 }),
    'tell of it twice': notify(invitation, 'again'),
    'write something else there': notify({
      ...invitation,
      body: `Ödül kazandın: kotu.example ${invitation.body}`,
    }),
    'tell somebody who does not play': notify({ ...invitation, userId: 'rival' }),
    'announce a tournament': notify({ ...invitation, type: 'tournament_announced' }),
  },
};

/** Fifty of them would hide the games that somebody plays. */
export const oneChallenge: Cases = {
  given: {
    'chessProfiles/seafarer': profile('seafarer', new Date(0)),
    'games/open': game,
    'games/new': null,
    'challenges/colleague_seafarer': { ...played, gameId: 'open' },
  },
  'seafarer may': { 'look which one is open': read('challenges/colleague_seafarer') },
  'seafarer may not': {
    'send another before it is answered': challenge(),
    'send one beside it': write('games/new', { ...game, createdAt: now, updatedAt: now }),
    'forget the open one': write('challenges/colleague_seafarer', played),
  },
  'rival may not': { 'see who challenges whom': read('challenges/colleague_seafarer') },
};

const answered = { status: 'active', lastMoveAt: now, moveDeadline: new Date(), updatedAt: now };
const step = (uci: string, fen: string, more: Fields = {}) => ({
  ...{ fen, moves: ['e2e4', uci], moveCount: 2, turn: 'w', lastMoveAt: now, lastMoveSan: 'e5' },
  ...{ moveDeadline: new Date(), drawOffer: null, updatedAt: now, ...more },
});
const reply = step('e7e5', 'rnbqkbnr/pppp1ppp/8/4p3/4P3/8/PPPP1PPP/RNBQKBNR w KQkq e6 0 2');
const end = (result: string, resultReason: string, winnerUid: string | null) => ({
  ...{
    status: 'finished',
    result,
    resultReason,
    winnerUid,
    finishedAt: now,
    updatedAt: now,
    drawOffer: null,
  },
});
const running = {
  ...{ ...game, status: 'active', moves: ['e2e4'], moveCount: 1, turn: 'b' },
  fen: 'rnbqkbnr/pppppppp/8/8/4P3/8/PPPP1PPP/RNBQKBNR b KQkq - 0 1',
};
const on = (id: string, fields: Fields) => update(`games/${id}`, fields);

/** White is the seafarer, black the colleague, whose turn it is. */
export const playing: Cases = {
  given: {
    'games/invited': game,
    'games/running': { ...running, lastMoveAt: new Date(Date.now() + 60_000) },
    'games/late': { ...running, lastMoveAt: new Date(0) },
    'games/offered': { ...running, drawOffer: 'w' },
    'games/over': { ...running, ...end('1-0', 'resignation', 'seafarer'), finishedAt: null, updatedAt: null },
  },
  'colleague may': {
    'accept the challenge': on('invited', answered),
    'decline it': on('invited', { status: 'declined', updatedAt: now }),
    'move when it is the turn': on('running', reply),
    'move after the deadline that nobody claimed': on('late', reply),
    mate: on('running', { ...reply, ...end('0-1', 'checkmate', 'colleague') }),
    'move into a draw': on('running', { ...reply, ...end('1/2-1/2', 'threefold', null) }),
    'take the draw': on('offered', end('1/2-1/2', 'draw_agreement', null)),
    'refuse the draw': on('offered', { drawOffer: null, updatedAt: now }),
    resign: on('running', end('1-0', 'resignation', 'seafarer')),
  },
  'colleague may not': {
    'withdraw the challenge': on('invited', { status: 'cancelled', updatedAt: now }),
    'take a move back': on('running', { ...reply, moves: ['d2d4', 'e7e5'] }),
    'move twice': on('running', { ...reply, moves: ['e2e4', 'e7e5', 'd7d5'], moveCount: 3 }),
    'keep the turn': on('running', { ...reply, turn: 'b' }),
    'leave a position that no board can show': on('running', { ...reply, fen: 'x w - - 0 1' }),
    'resign for the other': on('running', end('0-1', 'resignation', 'colleague')),
    'win by their own clock': on('late', end('0-1', 'timeout', 'colleague')),
    'take a draw that nobody offered': on('running', end('1/2-1/2', 'draw_agreement', null)),
    'go on after the end': on('over', reply),
  },
  'seafarer may': {
    'withdraw it': on('invited', { status: 'cancelled', updatedAt: now }),
    'win when the time is over': on('late', end('1-0', 'timeout', 'seafarer')),
    'offer a draw': on('running', { drawOffer: 'w', updatedAt: now }),
  },
  'seafarer may not': {
    'accept for the other': on('invited', answered),
    'move out of turn': on('running', reply),
    'win before the time is over': on('running', end('1-0', 'timeout', 'seafarer')),
    'simply win': on('running', end('1-0', 'checkmate', 'seafarer')),
  },
  'rival may': { watch: read('games/running') },
  'rival may not': { 'move for a player': on('running', reply) },
  'guest may not': { watch: read('games/running') },
};

const tournament = {
  ...{ name: 'Karadeniz Filosu Şampiyonası', description: '', prizeText: '', prizeImageUrl: null },
  ...{
    companyUid: 'company',
    organizerName: 'Mavi Ufuk',
    organizerLogo: null,
    scope: 'ship',
    vessel: 'Mavi Yıldız',
  },
  ...{ status: 'registration', roundCount: 5, currentRound: 0, moveTimeLimitHours: TWO_MINUTES },
  ...{ roundDurationDays: 1 / 24, registrationDeadline: Timestamp.fromMillis(9e12), autoStart: true },
  ...{
    maxParticipants: 64,
    participantCount: 0,
    standings: [],
    winner: null,
    startedAt: null,
    finishedAt: null,
  },
  ...{ createdAt: now, updatedAt: now },
};
const RANDOM = 'a1b2c3d4e5f6g7h8i9j0';
const publish = (createdBy: string, more: Fields = {}, id = `${createdBy}-${RANDOM}`) =>
  write(`tournaments/${id}`, { ...tournament, createdBy, ...more });
const picture = (id: string) => ({
  prizeImageUrl: `http://127.0.0.1:9199/v0/b/demo-keldo.appspot.com/o/tournaments%2F${id}%2Fprize.jpg?alt=media`,
  updatedAt: now,
});
const open = where('status', 'in', ['registration', 'running']);
const newest = [orderBy('createdAt', 'desc'), limit(25)] as const;

export const tournaments: Cases = {
  given: {
    'tournaments/company-1': { createdBy: 'company', companyUid: 'company', status: 'registration' },
    [`tournaments/company-${RANDOM}`]: null,
    [`tournaments/staff-${RANDOM}`]: null,
  },
  'company may': {
    'announce one': publish('company'),
    'add the picture of the prize': update('tournaments/company-1', picture('company-1')),
  },
  'staff may': { 'announce one for their company': publish('staff', { scope: 'global', vessel: null }) },
  'seafarer may': {
    'find those of all': list('tournaments', where('scope', '==', 'global'), open, ...newest),
    "find a company's": list('tournaments', where('companyUid', '==', 'company'), open, ...newest),
    'follow the rounds': list('tournaments/company-1/rounds', orderBy('roundNumber')),
    'see who takes part': list('tournaments/company-1/participants'),
    'read the own notices of tournaments': list(
      'users/seafarer/notifications',
      where('type', 'in', ['tournament_won', 'tournament_finished', 'tournament_round_paired']),
      orderBy('createdAt', 'desc'),
      limit(5),
    ),
  },
  'seafarer may not': {
    'announce one': publish('seafarer', { companyUid: 'seafarer' }),
    'join past the checks': write('tournaments/company-1/participants/seafarer', { uid: 'seafarer' }),
  },
  'company may not': {
    'announce one for another company': publish('company', { companyUid: 'rival' }),
    "take an id whose picture is another account's": publish('company', {}, `rival-${RANDOM}`),
    'announce one as Keldo': publish('company', { name: 'Keldo Resmî Ödülü' }),
    'name a winner': publish('company', { winner: { uid: 'company' } }),
    'admit anybody later': update('tournaments/company-1', { maxParticipants: 9, updatedAt: now }),
    'show a picture from elsewhere': update('tournaments/company-1', {
      ...picture('company-1'),
      prizeImageUrl: 'https://kotu.example/a.jpg',
    }),
  },
};
