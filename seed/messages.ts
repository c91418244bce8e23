/*
 * Builds the notifications of one seafarer and one company, and a feedback note from that company.
 * The notices about applications take their names and ids from applications looked up once when
 * the module loads, so that text and link speak of the same one. Times are worked out when
 * messageDocuments is called.
 */
import type { FeedbackNote } from '@/services/feedback/feedbackNote';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import type { NotificationKind } from '@/utils/notificationKinds';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { applicationIn } from './applications';
import { daysAgo } from './dates';
import type { Document } from './document';
import { companyOf } from './jobs';
import { nameOf } from './seafarers';

/**
 * Whether a notice counts as read follows from its age: the one of 5 days ago is read, those of 0,
 * 1 and 2 days ago are not. applicationId stays undefined where no application is concerned, as
 * with the expiring document.
 */
const notification = (
  userId: string,
  id: string,
  days: number,
  type: NotificationKind,
  title: string,
  body: string,
  applicationId?: string,
): Document => [
  `users/${userId}/notifications/${id}`,
  {
    userId,
    type,
    title,
    body,
    createdAt: daysAgo(days),
    read: days > 3,
    applicationId,
  } satisfies NewDocument<NotificationDocument>,
];

/**
 * Each is looked up by status and by the uid of the person who gets the notice, so a change to the
 * demo applications has to keep one for each of these pairs.
 */
const requested = applicationIn('requested', 'adakiyi');
const viewed = applicationIn('viewed', 'adakiyi');
const accepted = applicationIn('accepted', 'turkuazpusula');
const newest = applicationIn('pending', 'turkuazpusula');

/**
 * Ids need to differ only within one user, whose uid is part of the path; hence demo1 occurs
 * twice. The new application's body cuts the rank at its bracket: "2. Kaptan (Chief Officer)"
 * would become "2. Kaptan (1)".
 */
export const messageDocuments = (): Document[] => [
  notification(
    'adakiyi',
    'demo1',
    1,
    'interview_requested',
    'Görüşme talebi',
    `${companyOf(requested.job).companyName} seninle görüşmek istiyor.`,
    requested.id,
  ),
  notification(
    'adakiyi',
    'demo2',
    2,
    'document_view',
    'Profilin görüntülendi',
    `${companyOf(viewed.job).companyName} özgeçmişini inceledi.`,
    viewed.id,
  ),
  notification(
    'adakiyi',
    'demo3',
    5,
    'document_expiry',
    'Belge süresi yaklaşıyor',
    'Gemi Adamı Cüzdanı belgenin süresi yakında doluyor.',
  ),
  notification(
    'turkuazpusula',
    'demo1',
    0,
    'new_application',
    fillWording(NOTIFICATION_TITLES.newApplications, { n: 1 }),
    `${newest.job.opening.position.replace(/ \(.*/, '')} (1)`,
    newest.id,
  ),
  notification(
    'turkuazpusula',
    'demo2',
    1,
    'candidate_accepted',
    NOTIFICATION_TITLES.requestAccepted,
    fillWording(NOTIFICATION_BODIES.requestAccepted, { kisi: nameOf(accepted.seafarer) }),
    accepted.id,
  ),
  [
    'feedback/turkuazpusula/notes/demoNote',
    {
      text: 'Filo haritası görünümü geliştirilebilir',
      page: 'fleet',
      authorName: 'Turkuaz Pusula Denizcilik',
      status: 'beklemede',
      createdAt: daysAgo(2),
    } satisfies NewDocument<FeedbackNote>,
  ],
];
