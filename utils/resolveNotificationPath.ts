import { isCompanyRole } from './isCompanyRole';
import { kindOf, SCREENS } from './notificationKinds';

/** The fields of a notification, push or link that choose what its press opens. */
export type NotificationData = Partial<
  Record<
    | 'url'
    | 'type'
    | 'newsId'
    | 'commentId'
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
type ScreenName = keyof typeof SCREENS;
type IdField = Exclude<keyof NotificationData, 'url' | 'type'>;

const SCHEME = 'keldomobile://';

/** Links that are followed by an id. */
const LINKS: readonly [beginning: string, screen: ScreenName, id: IdField][] = [
  ['news/', 'news', 'newsId'],
  ['job/', 'job', 'jobId'],
  ['chat/', 'directChat', 'chatId'],
  ['chess/game/', 'game', 'gameId'],
  ['chess/tournament/', 'tournament', 'tournamentId'],
];
const FIXED_LINKS = new Map<string, ScreenName>([
  ['', 'home'],
  ['/', 'home'],
  ['news', 'news'],
  ['chats', 'chats'],
  ['sertifika-yonetimi', 'papers'],
  ['crew', 'crew'],
  ['chess', 'game'],
]);

/** The first of the screen's addresses for which all ids are there. */
export function addressOf(screen: ScreenName, ids: NotificationData, role?: string): string {
  const addresses: readonly string[] = SCREENS[screen][isCompanyRole(role) ? 'company' : 'seafarer'];
  const filled = addresses.map((address) =>
    address.replace(/\{(\w+)\}/g, (slot, field: IdField) =>
      ids[field] ? encodeURIComponent(ids[field]) : slot,
    ),
  );
  return filled.find((address) => !address.includes('{'))!;
}

/** An id out of a link may be encoded already. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function addressOfLink(rest: string, role?: string): string {
  const fixed = FIXED_LINKS.get(rest);
  if (fixed) return addressOf(fixed, {}, role);
  if (rest === 'applications' || rest.startsWith('applications?')) {
    const pairs = rest.split('?').slice(1).join('?').split('&');
    const id = pairs.map((pair) => pair.split('=')).find(([name]) => name === 'applicationId')?.[1];
    return addressOf('application', { applicationId: id && decode(id) }, role);
  }
  for (const [beginning, screen, id] of LINKS)
    if (rest.startsWith(beginning))
      return addressOf(screen, { [id]: decode(rest.slice(beginning.length)) }, role);
  // One leading slash exactly: with a second one, also a hidden one, the address would be another site's.
  return `/${rest.replace(/[\t\n\r]/g, '').replace(/^[/\\]+/, '')}`;
}

/**
 * What a press on a notification, push or link opens, or null to stay. It depends on the reader's role: without one the
 * reader is a seafarer. Older notifications have their ids in `data`.
 */
export function resolveNotificationPath(
  notification: (NotificationData & { data?: NotificationData }) | null | undefined,
  role?: string,
): string | null {
  const { url, type, ...ids } = { ...notification?.data, ...notification };
  if (url?.startsWith(SCHEME)) return addressOfLink(url.slice(SCHEME.length), role);
  const kind = kindOf(type);
  return kind ? addressOf(kind.opens, ids, role) : null;
}
