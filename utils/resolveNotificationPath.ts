/** Turns the data of a notification or push into the route that its press opens. */
export type NotificationData = Partial<
  Record<
    | 'url'
    | 'type'
    | 'newsId'
    | 'jobId'
    | 'appId'
    | 'chatId'
    | 'userId'
    | 'applicationId'
    | 'gameId'
    | 'tournamentId',
    string
  >
>;
type IdField = Exclude<keyof NotificationData, 'url' | 'type'>;
/** `withId` is followed by the id; `without` is the route when there is none, or for every record. */
type Route = { without: string; withId?: string; id?: IdField };

const SCHEME = 'keldomobile://';
const SEAFARER_HOME = '/(app)';
const SEAFARER_CHATS = '/(app)/chats';

const NEWS: Route = { withId: '/(app)/news/', id: 'newsId', without: '/(app)/news' };
const JOB: Route = { withId: '/job/', id: 'jobId', without: '/(app)/jobs' };
const FRIENDS: Route = { without: '/chat/new-dm' };
const DOCUMENTS: Route = { without: '/(app)/document-tracker' };
const APPLICATION: Route = {
  withId: '/(app)/applications?applicationId=',
  id: 'applicationId',
  without: '/(app)/applications',
};
const COMPANY_JOB: Route = {
  withId: '/(company)/company-jobs?applicationId=',
  id: 'applicationId',
  without: '/(company)/company-jobs',
};
const GAME: Route = { withId: '/chess/game/', id: 'gameId', without: '/(app)/chess' };
const TOURNAMENT: Route = { withId: '/chess/tournament/', id: 'tournamentId', without: '/(app)/chess' };

const ROUTES = new Map<string, Route>([
  ['news_digest', { without: '/(app)/news' }],
  ['breaking_news', NEWS],
  ['news_reply', NEWS],
  ['news_comment_like', NEWS],
  ['job_match', JOB],
  ['match', JOB],
  ['chat_message', { withId: '/chat/', id: 'appId', without: SEAFARER_CHATS }],
  ['new_message', { without: SEAFARER_CHATS }],
  ['direct_message', { withId: '/chat/', id: 'chatId', without: SEAFARER_CHATS }],
  ['friend_request', FRIENDS],
  ['friend_accepted', FRIENDS],
  ['friend_added', FRIENDS],
  ['support_chat', { withId: '/chat/support_', id: 'userId', without: SEAFARER_HOME }],
  ['document_expiry', DOCUMENTS],
  ['document_view', DOCUMENTS],
  ['interview_requested', APPLICATION],
  ['async_interview', APPLICATION],
  ['interview_confirmed', APPLICATION],
  ['reschedule_requested', APPLICATION],
  ['reschedule_accepted', APPLICATION],
  ['candidate_accepted', APPLICATION],
  ['offer_accepted', APPLICATION],
  ['handshake_accepted', APPLICATION],
  ['new_application', COMPANY_JOB],
  ['application_updated', COMPANY_JOB],
  ['application_withdrawn', COMPANY_JOB],
  ['chess_challenge', GAME],
  ['chess_challenge_accepted', GAME],
  ['chess_move', GAME],
  ['chess_move_reminder', GAME],
  ['chess_game_over', GAME],
  ['tournament_round_paired', TOURNAMENT],
  ['tournament_finished', TOURNAMENT],
  ['tournament_won', TOURNAMENT],
  ['tournament_announced', TOURNAMENT],
  ['company_notification', { without: '/(company)' }],
]);

/** Links that are followed by an id. */
const LINKS: readonly [string, Route][] = [
  ['news/', NEWS],
  ['job/', JOB],
  ['chat/', { withId: '/chat/', without: SEAFARER_CHATS }],
  ['chess/game/', GAME],
  ['chess/tournament/', TOURNAMENT],
];
const FIXED_LINKS = new Map([
  ['', SEAFARER_HOME],
  ['/', SEAFARER_HOME],
  ['news', '/(app)/news'],
  ['chats', SEAFARER_CHATS],
  ['sertifika-yonetimi', '/(app)/document-tracker'],
  ['crew', '/(company)/crew'],
  ['chess', '/(app)/chess'],
]);

const fill = ({ withId, without }: Route, id: string | undefined) =>
  withId && id ? withId + encodeURIComponent(id) : without;

/** An id out of a link may be encoded already. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function routeOfLink(rest: string): string {
  const fixed = FIXED_LINKS.get(rest);
  if (fixed) return fixed;
  if (rest === 'applications' || rest.startsWith('applications?')) {
    const pairs = rest.split('?').slice(1).join('?').split('&');
    const id = pairs.map((pair) => pair.split('=')).find(([name]) => name === 'applicationId')?.[1];
    return fill(APPLICATION, id && decode(id));
  }
  const link = LINKS.find(([beginning]) => rest.startsWith(beginning));
  if (link) return fill(link[1], decode(rest.slice(link[0].length)));
  // One leading slash exactly: with a second one, also a hidden one, the address would be another site's.
  return `/${rest.replace(/[\t\n\r]/g, '').replace(/^[/\\]+/, '')}`;
}

function routeForSeafarer({ url, type, ...ids }: NotificationData): string | null {
  if (url?.startsWith(SCHEME)) return routeOfLink(url.slice(SCHEME.length));
  const route = ROUTES.get(type ?? '');
  return route ? fill(route, route.id && ids[route.id]) : null;
}

/** What a company has in the place of the seafarer's screens, which it can't enter. */
const COMPANY_SCREENS = new Map([
  [SEAFARER_HOME, '/(company)'],
  [SEAFARER_CHATS, '/(company)/company-chats'],
  [APPLICATION.without, COMPANY_JOB.without],
  [DOCUMENTS.without, '/(company)/crew'],
]);

/**
 * The route to open, or null to stay. It depends on the reader's role: without one the reader is a seafarer. For pushes,
 * banners and links, whose type says enough. The list behind the company's bell also holds notices that tell their
 * subject in the title alone: it has rules of its own, `companyNotificationPath`.
 */
export function resolveNotificationPath(
  data: NotificationData | null | undefined,
  role?: string,
): string | null {
  const route = data ? routeForSeafarer(data) : null;
  if (!route || (role !== 'company' && role !== 'sub-user')) return route;
  return route.replace(/^[^?]+/, (screen) => COMPANY_SCREENS.get(screen) ?? screen);
}
