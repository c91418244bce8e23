import { resolveNotificationPath } from '@/utils/resolveNotificationPath';
import type { NotificationDocument } from './notificationDocument';

const ABOUT_APPLICATIONS = new Set([
  'handshake_request',
  'offer_sent',
  'handshake_accepted',
  'offer_accepted',
  'interview_requested',
]);

/** The route behind a notification on the seafarers' home; null for one that only tells something. */
export function homeNoticePath(notification: NotificationDocument, role?: string): string | null {
  const { type = '', data } = notification;
  const ids = { ...data, ...notification };
  if (type === 'interview_launched') return '/(app)/exams';
  if ((type === 'news_reply' && !ids.newsId) || (type === 'match' && !ids.jobId)) return null;
  return resolveNotificationPath(
    ABOUT_APPLICATIONS.has(type) ? { ...ids, type: 'interview_requested' } : ids,
    role,
  );
}
