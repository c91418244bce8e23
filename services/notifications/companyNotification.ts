import { bildirimGovdesi } from './bildirimMetni';
import type { NotificationDocument } from './notificationDocument';

export const isUnread = ({ read, isRead }: NotificationDocument) => read !== true && isRead !== true;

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

const JOB_WORDS = ['başvuru', 'ilan', 'eşleşme', 'mülakat', 'görüşme', 'aday', 'kabul', 'yanıtla', 'onay'];

/**
 * Where a press on it leads in the bell's list. Types are not enough there: older notifications tell their subject only in
 * the title, and every one leads somewhere. A push goes by its type: `resolveNotificationPath`.
 */
export function companyNotificationPath(notification: NotificationDocument): string {
  const { type = '', title = '', data } = notification;
  const words = title.toLowerCase();
  const isAbout = (types: string[], subjects: string[]) =>
    types.includes(type) || subjects.some((subject) => words.includes(subject));

  if (isAbout(['chat_message', 'new_message'], ['mesaj', 'sohbet'])) return '/(company)/company-chats';
  if (isAbout(['document_expiry', 'document_view'], ['belge', 'sertifika', 'personel']))
    return '/(company)/crew';
  if (type === 'system' && !isAbout([], JOB_WORDS)) return '/(company)/';

  const jobId = notification.jobId || data?.jobId;
  const applicationId = notification.applicationId || data?.applicationId;
  if (!jobId) return '/(company)/company-jobs';
  const query = new URLSearchParams(applicationId ? { jobId, applicationId } : { jobId });
  return `/(company)/company-jobs?${query}`;
}
