import type { Reaction } from '@/components/conversation/bubble/Reactions';

export type RoomMessage = {
  id: string;
  senderId: string;
  createdAt: number;
  status?: 'pending' | 'sent' | 'read';
  text?: string;
  file?: string;
  /** Seconds. */
  voice?: number;
  replyTo?: { id: string; text: string };
  reactions?: readonly Reaction[];
  isDeleted?: boolean;
};

const at = (daysAgo: number, hour: number, minute: number) => {
  const date = new Date();
  date.setDate(date.getDate() - daysAgo);
  return date.setHours(hour, minute, 0, 0);
};

/** A seafarer and a tanker company agree on a contract. */
export const SAMPLE_MESSAGES: readonly RoomMessage[] = [
  {
    id: 'm1',
    senderId: 'poyraz',
    createdAt: at(1, 16, 2),
    text: 'Merhaba Ada Hanım, başvurunuzu inceledik. M/T POYRAZ 7 için 12 Ocak’ta Tuzla’dan katılım planlıyoruz.',
  },
  { id: 'm2', senderId: 'poyraz', createdAt: at(1, 16, 3), isDeleted: true },
  { id: 'm3', senderId: 'ada', createdAt: at(1, 16, 40), status: 'read', voice: 9 },
  {
    id: 'm4',
    senderId: 'ada',
    createdAt: at(1, 16, 41),
    status: 'read',
    file: 'STCW V-1-1 Tanker Eğitimi.pdf',
    reactions: [{ emoji: '👍', count: 1, mine: false }],
  },
  { id: 'm5', senderId: 'poyraz', createdAt: at(0, 0, 1), voice: 24 },
  {
    id: 'm6',
    senderId: 'ada',
    createdAt: at(0, 0, 2),
    status: 'sent',
    replyTo: { id: 'm1', text: 'Merhaba Ada Hanım, başvurunuzu inceledik. M/T POYRAZ 7 için' },
    text: '12 Ocak bana uyar. Sağlık raporumu bu hafta yeniliyorum.',
    reactions: [
      { emoji: '❤️', count: 1, mine: true },
      { emoji: '🔥', count: 2, mine: false },
    ],
  },
  { id: 'm7', senderId: 'poyraz', createdAt: at(0, 0, 3), text: 'Harika, bekliyoruz. 😂' },
  {
    id: 'm8',
    senderId: 'poyraz',
    createdAt: at(0, 0, 4),
    text: 'Kontrat taslağını gönderiyorum, 6 aylık. Yol masrafları bizden.',
  },
  { id: 'm9', senderId: 'ada', createdAt: at(0, 0, 5), status: 'pending', text: 'Teşekkürler! ⚓' },
];
