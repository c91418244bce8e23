import { addressOf, resolveNotificationPath } from '@/utils/resolveNotificationPath';
import { foldSearch } from '@/utils/text/normalizeSearch';
import { bildirimGovdesi } from './bildirimMetni';
import type { NotificationDocument } from './notificationDocument';

const CANDIDATE = 'Aday ';

/** The text in the reader's language, with the person it is about. */
export function notificationText(notification: NotificationDocument): string {
  const { message, body, candidateName, name, senderName, data } = notification;
  const text = message || body || '';
  const person = candidateName || name || senderName || data?.candidateName || data?.name;
  if (!person || !text) return bildirimGovdesi(text);
  if (text.startsWith(CANDIDATE)) return bildirimGovdesi(`${person} ${text.slice(CANDIDATE.length)}`);
  return text.includes(person) ? bildirimGovdesi(text) : `${person}: ${bildirimGovdesi(text)}`;
}

/** What older notifications, of kinds that are no more, tell in their title. */
const SUBJECTS = [
  [/mesaj|sohbet/, 'chats'],
  [/belge|sertifika|personel/, 'papers'],
  [/basvuru|ilan|eslesme|mulakat|gorusme|aday|kabul|yanitla|onay/, 'application'],
] as const;

/** Where a press on it leads in the bell's list: every one leads somewhere. */
export function companyNotificationPath(notification: NotificationDocument): string {
  const title = foldSearch(notification.title);
  const [, subject] = SUBJECTS.find(([words]) => words.test(title)) ?? [null, 'home' as const];
  return (
    resolveNotificationPath(notification, 'company') ??
    addressOf(subject, { ...notification.data, ...notification }, 'company')
  );
}
