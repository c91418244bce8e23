import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '../utils/notificationWordings';
import { daysAgo } from './dates';
import type { Document } from './document';

const notification = (
  userId: string,
  id: string,
  days: number,
  type: string,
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
    ...(applicationId && { applicationId }),
  },
];

export const messageDocuments = (): Document[] => [
  notification(
    'adakiyi',
    'demo1',
    1,
    'interview_requested',
    'Görüşme talebi',
    'Turkuaz Pusula Denizcilik seninle görüşmek istiyor.',
    'adakiyiturkuazpusulaJob4',
  ),
  notification(
    'adakiyi',
    'demo2',
    2,
    'document_view',
    'Profilin görüntülendi',
    'Poyraz Kapısı Tanker İşletmeciliği özgeçmişini inceledi.',
    'adakiyipoyrazkapisiJob2',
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
    '3. Kaptan (1)',
    'selinyelkenturkuazpusulaJob4',
  ),
  notification(
    'turkuazpusula',
    'demo2',
    1,
    'candidate_accepted',
    NOTIFICATION_TITLES.requestAccepted,
    fillWording(NOTIFICATION_BODIES.requestAccepted, { kisi: 'Kaan Fener' }),
    'kaanfenerturkuazpusulaJob2',
  ),
  notification(
    'turkuazpusula',
    'demo3',
    6,
    'new_application',
    fillWording(NOTIFICATION_TITLES.newApplications, { n: 1 }),
    'Aşçı (1)',
    'nehirsamandiraturkuazpusulaJob5',
  ),
  [
    'broadcasts/demoWelcome',
    {
      type: 'system_popup',
      targetAudience: 'all',
      title: 'Keldo’ya hoş geldin',
      message: 'Burada gördüğün kişiler, şirketler ve gemiler örnektir. Dilediğin gibi deneyebilirsin.',
      createdAt: daysAgo(1),
    },
  ],
  [
    'feedback/turkuazpusula/notes/demoNote',
    {
      text: 'Filo haritası görünümü geliştirilebilir',
      page: 'fleet',
      authorName: 'Turkuaz Pusula Denizcilik',
      status: 'beklemede',
      createdAt: daysAgo(2),
    },
  ],
];
