/*
 * Builds two finished chats between one demo seafarer and the career mentor. conversation turns a
 * list of texts into a session document followed by one document per message, with all times
 * derived from a single start. The second chat answers with job cards picked from the same job
 * documents that the seed stores, so its cards lead to jobs that exist.
 */
import type { AiChatMessage, AiChatSession } from '@/services/career/aiChat';
import type { NewDocument } from '@/services/storedDocument';
import { applicationsOf } from './applications';
import { daysAgo } from './dates';
import type { Document } from './document';
import { jobDocuments } from './jobs';
import { COMPLETE_SEAFARER as ASKER } from './seafarers';

/**
 * As a fraction of a day, the unit that daysAgo counts in.
 */
const MINUTE = 1 / 1440;

/** A conversation of some days ago: questions and answers in turn. */
function conversation(id: string, days: number, title: string, texts: readonly string[]): Document[] {
  const place = `users/${ASKER.uid}/chat_sessions/${id}`;
  // Later turns lie fewer days back. For a chat of 6 days ago, turn 1 is at 6 - 1/1440 days, one
  // minute after the start; with two texts, lastUpdatedAt falls one minute after the last message.
  const timeOf = (turn: number) => daysAgo(days - turn * MINUTE);
  const session: NewDocument<AiChatSession> = {
    title,
    createdAt: timeOf(0),
    lastUpdatedAt: timeOf(texts.length),
  };
  return [
    [place, session],
    ...texts.map((text, turn): Document => {
      const createdAt = timeOf(turn);
      const message: NewDocument<AiChatMessage> =
        turn % 2 === 0
          ? { text, createdAt, sender: 'user' }
          : { text, createdAt, sender: 'ai', isStreaming: false, durationMs: 2400, durationSec: '2.4' };
      return [`${place}/messages/m${turn}`, message];
    }),
  ];
}

/** As the mentor's search for jobs gives them. */
const cardsForAsker = () =>
  jobDocuments(applicationsOf)
    .filter(([, { position, status }]) => position === ASKER.position && status === 'active')
    .slice(0, 3)
    .map(([path, { position, companyName, vesselType, salary, currency }]) => ({
      ...{ jobId: path.split('/')[1], position, company: companyName, vesselType, salary, currency },
      ...{ matchScore: 85, reason: 'Rütben bu kadroya uyuyor.' },
    }));

/**
 * The cards travel inside the message text, as a fenced JSON block after the Turkish sentence.
 * Without a matching active job the block would hold an empty list.
 */
const jobsText = () => {
  const record = { type: 'interactive_job_cards', cards: cardsForAsker() };
  return `Model bağlı değil; bunu kayıtlı verilerden söylüyorum. Rütbene uyan ilanlardan öne çıkanlar:\n\n\`\`\`json\n${JSON.stringify(record)}\n\`\`\``;
};

const HELP = `Merhaba Kaptan! Bu kurulumda yapay zekâ modeli bağlı değil. Kayıtlardan şunları yanıtlayabilirim:

- sana uygun ilanlar ve bir ilanın sana uyup uymadığı
- rütbelerin güncel maaşları
- belgelerinin süreleri ve bir üst rütbe için eksiklerin`;

export const mentorDocuments = (): Document[] => [
  ...conversation('demo1', 6, 'Merhaba', ['Merhaba', HELP]),
  ...conversation('demo2', 2, 'Bana uygun ilanları listele', ['Bana uygun ilanları listele', jobsText()]),
];
