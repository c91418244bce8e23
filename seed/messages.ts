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
    'Yeni başvuru',
    'Selin Yelken 3. Kaptan ilanına başvurdu.',
    'selinyelkenturkuazpusulaJob4',
  ),
  notification(
    'turkuazpusula',
    'demo2',
    1,
    'candidate_accepted',
    'Görüşme kabul edildi',
    'Kaan Fener görüşme talebini kabul etti.',
    'kaanfenerturkuazpusulaJob2',
  ),
  notification(
    'turkuazpusula',
    'demo3',
    6,
    'new_application',
    'Yeni başvuru',
    'Nehir Şamandıra Aşçı ilanına başvurdu.',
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
