/*
 * Turns short written conversations into what the chats need: messages for the realtime tree,
 * attached files for the bucket, and summaries for documents. The exported functions all start
 * from `chatsWithFiles`, which joins the conversations here with those of `companyChats` and
 * expands them anew on each call. Message ids and file paths come from a message's position, so
 * the separate results still fit together. `summaryOf` condenses a chat to its last message, which
 * `applicationChats` and `chatDocuments` then shape for their own kinds of chat.
 */
import { Timestamp } from 'firebase-admin/firestore';
import type { Bucket } from '@/operator/connect';
import type { Friend } from '@/services/friends/friend';
import type { ChatKind, ChatMessage, MessageKind } from '@/services/messaging/chatMessage';
import type { ChatPerson, DirectChat } from '@/services/messaging/directChat';
import type { SupportChat } from '@/services/messaging/supportChat';
import type { NewDocument } from '@/services/storedDocument';
import { applicationIn } from './applications';
import { COMPANIES } from './companies';
import { companyChats } from './companyChats';
import { daysAgo } from './dates';
import type { Document } from './document';
import { PORTRAITS } from './pictures/drawPortrait';
import { drawShip } from './pictures/drawShip';
import { pictureAddress } from './pictures/pictureAddress';
import { samplePdf } from './pictures/samplePdf';
import { sampleVoice } from './pictures/sampleVoice';
import { nameOf, SEAFARERS } from './seafarers';

/** Minutes ago, or a day before today and its hour. */
type When = number | [days: number, hour: string];
/**
 * One message in short form. `contentOf` looks for a photo, a paper, a voice, a place and then
 * text, and takes the first it finds, so words beside a photo would be dropped.
 */
export type Said = {
  when: When;
  by: string;
  text?: string;
  /**
   * Tied to the first parameter of `drawShip`, so a ship it cannot draw is a type error here.
   */
  photo?: Parameters<typeof drawShip>[0];
  paper?: string;
  /** Seconds. */
  voice?: number;
  place?: { lat: number; lng: number };
  /** How many messages before this one stands what it answers. */
  answers?: number;
  /**
   * Emoji to the uids of those who chose it; stored as a map of uid to true.
   */
  reactions?: Record<string, string[]>;
};
/**
 * A chat before it is expanded. Kind and id together form its path in the realtime tree, so two
 * chats of one kind must not share an id: the later would replace the earlier.
 */
export type Conversation = {
  kind: ChatKind;
  id: string;
  /**
   * Whoever is listed here, except the sender, is marked as a reader of a seen message. A direct
   * chat needs exactly two.
   */
  people: string[];
  /**
   * Oldest first and never empty: the last entry becomes the summary, and `unread` and `answers`
   * count by position, not by time.
   */
  said: Said[];
  /** Of the last ones: nobody but their sender has seen them. */
  unread?: number;
  /** The company has put it aside. */
  isArchived?: boolean;
};

const ADA = 'adakiyi';
const KEPTAN = 'boracapa';
const ENGINEER = 'deryamercan';
const SUPPORT = 'keldo-destek';

const confirmed = applicationIn('confirmed', ADA);
const requested = applicationIn('requested', ADA);
const accepted = applicationIn('accepted', 'turkuazpusula');
const companyIn = ({ job }: typeof confirmed) => job.ship.companyUid;

/**
 * The longest chat, with the company's uid filled in. The message with `answers: 2` is at index 12
 * and so quotes index 10, the invitation to the office, stepping over the map location between
 * them. Inserting a message between the two means raising that number.
 */
const withCompany = (company: string): Said[] => [
  {
    when: [3, '10:04'],
    by: company,
    text: 'Merhaba Ada Hanım, başvurunuzu inceledik. Profiliniz gemimize çok uygun görünüyor.',
  },
  { when: [3, '10:05'], by: company, text: 'Son kontratınızda yük planlamasını siz mi yapıyordunuz?' },
  {
    when: [3, '10:41'],
    by: ADA,
    text: 'Merhaba, teşekkür ederim! Evet, son iki kontratta 2. Kaptan ile birlikte yük planını ben hazırladım.',
    reactions: { '👍': [company] },
  },
  { when: [3, '10:43'], by: ADA, voice: 14 },
  { when: [2, '09:12'], by: company, text: 'Çok açıklayıcı olmuş, sağ olun. Katılacağınız gemi bu:' },
  { when: [2, '09:13'], by: company, photo: 'Bulk Carrier', reactions: { '❤️': [ADA] } },
  { when: [2, '09:30'], by: ADA, text: 'Ne güzel gemi! Köprüüstü ekipmanı yenilenmiş mi?' },
  {
    when: [2, '09:52'],
    by: company,
    text: 'Geçen yıl havuzda ECDIS ve radarlar yenilendi. Ayrıntılar ekte.',
  },
  { when: [2, '09:53'], by: company, paper: 'Gemi Bilgi Formu.pdf' },
  { when: [1, '16:40'], by: ADA, paper: 'STCW Yenileme Sertifikası.pdf', reactions: { '👍': [company] } },
  { when: 95, by: company, text: 'Görüşme için ofisimiz burada. Girişte adınızı söylemeniz yeterli.' },
  { when: 94, by: company, place: { lat: 40.84127, lng: 29.26894 } },
  {
    when: 71,
    by: ADA,
    text: 'Bana uyar, orada olacağım. Sağlık raporumu da bu hafta yeniliyorum.',
    answers: 2,
    reactions: { '🔥': [company] },
  },
  { when: 12, by: company, text: 'Harika, bekliyoruz.' },
  { when: 11, by: company, text: 'Kontrat taslağını da gönderiyorum, 6 aylık. Yol masrafları bizden.' },
];

/**
 * Built once on import, but it holds no clock times: `when` stays relative until `timeOf` reads
 * it.
 */
const CONVERSATIONS: Conversation[] = [
  {
    kind: 'application',
    id: confirmed.id,
    people: [ADA, companyIn(confirmed)],
    said: withCompany(companyIn(confirmed)),
    unread: 2,
  },
  {
    kind: 'application',
    id: requested.id,
    people: [ADA, companyIn(requested)],
    said: [
      {
        when: [1, '11:20'],
        by: companyIn(requested),
        text: 'Merhaba, size iki görüşme saati önerdik. Hangisi uygun olur?',
      },
      { when: [1, '13:02'], by: ADA, text: 'Merhaba, akşam vardiyadan sonra bakıp hemen onaylayacağım.' },
    ],
  },
  {
    kind: 'application',
    id: accepted.id,
    people: [accepted.seafarer.uid, 'turkuazpusula'],
    said: [
      {
        when: [2, '14:10'],
        by: 'turkuazpusula',
        text: 'Merhaba, görüşme davetimizi kabul ettiğiniz için teşekkürler.',
      },
      {
        when: [2, '14:32'],
        by: accepted.seafarer.uid,
        text: 'Ben teşekkür ederim. Görüşmeye hangi belgelerle geleyim?',
      },
      {
        when: [2, '14:40'],
        by: 'turkuazpusula',
        text: 'Gemi adamı cüzdanı ve pasaport yeterli.',
        reactions: { '👍': [accepted.seafarer.uid] },
      },
      { when: 48, by: accepted.seafarer.uid, paper: 'Sağlık Raporu.pdf' },
      { when: 47, by: accepted.seafarer.uid, text: 'Yeni raporumu da ekledim, iyi çalışmalar.' },
    ],
    unread: 2,
  },
  {
    kind: 'direct',
    id: [ADA, KEPTAN].sort().join('_'),
    people: [ADA, KEPTAN],
    said: [
      { when: [1, '19:02'], by: KEPTAN, text: 'Ada, selam! Bugün boğazdan geçtik, sana el salladım 😂' },
      { when: [1, '19:03'], by: KEPTAN, photo: 'General Cargo', reactions: { '❤️': [ADA] } },
      { when: [1, '19:20'], by: ADA, text: 'Kaptanım! Görsem ben de sallardım. Hava nasıl, yol uzun mu?' },
      { when: [1, '19:24'], by: KEPTAN, voice: 9 },
      { when: 33, by: ADA, text: 'Selametle Kaptanım, dönünce bir çay içelim.' },
    ],
  },
  {
    kind: 'direct',
    id: [ADA, ENGINEER].sort().join('_'),
    people: [ADA, ENGINEER],
    said: [
      { when: [4, '08:15'], by: ADA, text: 'Derya abla, sınav için çalıştığın notlar duruyor mu?' },
      { when: [4, '12:48'], by: ENGINEER, paper: 'Sınav Notları.pdf' },
      {
        when: [4, '12:49'],
        by: ENGINEER,
        text: 'Hepsi burada. Takıldığın yeri sor, çekinme.',
        reactions: { '❤️': [ADA] },
      },
    ],
  },
  {
    kind: 'support',
    id: ADA,
    people: [ADA, SUPPORT],
    said: [
      { when: [6, '15:05'], by: ADA, text: 'Merhaba, bayrak devleti belgem neden geri döndü?' },
      {
        when: [6, '15:31'],
        by: SUPPORT,
        text: 'Merhaba Ada Hanım, belgenin arka yüzü okunmuyordu. İki yüzünü tek dosyada yeniden yüklerseniz aynı gün bakarız.',
      },
      { when: [6, '15:34'], by: ADA, text: 'Tamam, çok teşekkürler!' },
    ],
  },
];

/**
 * Milliseconds since the epoch. 95 gives the moment 95 minutes before the call, while [1, '16:40']
 * gives yesterday at 16:40 in the time zone of the machine that runs this.
 */
const timeOf = (when: When): number => {
  if (typeof when === 'number') return Date.now() - when * 60_000;
  const [days, hour] = when;
  const moment = new Date();
  // `setDate` accepts zero and negative days and rolls back into the month before, so early days
  // of a month need no special case.
  moment.setDate(moment.getDate() - days);
  // '09:12' becomes 9 and 12; a missing part counts as 0.
  const [hours = 0, minutes = 0] = hour.split(':').map(Number);
  return moment.setHours(hours, minutes, 0, 0);
};

const isSeafarer = (uid: string) => SEAFARERS.some((seafarer) => seafarer.uid === uid);
/**
 * Wording for chat lists where it differs from the message's own text. Kinds without an entry,
 * such as image or audio, show the text stored with the message.
 */
const PREVIEWS: Partial<Record<MessageKind, string>> = {
  location: '📍 Konum paylaşıldı',
  document: '📄 Belge gönderildi',
};

type File = { path: string; content: string | Buffer; type: string };

/** What is stored with a message, and its file. */
function contentOf(said: Said, name: string, folder: string): { fields: Partial<ChatMessage>; file?: File } {
  // Builds the message fields and the file together, so that the path in `documentData` is the one
  // the file is saved under. The path ends in the message id without an extension; the readable
  // name is kept in `documentData` alone.
  const attached = (kind: MessageKind, text: string, file: Omit<File, 'path'>, shown: string) => {
    const path = `${folder}/${name}`;
    const documentData = { path, name: shown, type: file.type };
    return { fields: { type: kind, text, documentData }, file: { ...file, path } };
  };
  if (said.photo)
    return attached(
      'image',
      '📷 Fotoğraf',
      { content: drawShip(said.photo, 1), type: 'image/svg+xml' },
      'gemi.svg',
    );
  if (said.paper) {
    // The title inside the PDF goes without the extension: 'Gemi Bilgi Formu.pdf' is titled 'Gemi
    // Bilgi Formu'.
    const content = samplePdf(said.paper.replace('.pdf', ''));
    return attached('document', '📄 Belge', { content, type: 'application/pdf' }, said.paper);
  }
  // A length of 0 counts as no voice at all. The same number of seconds makes the sound and fills
  // `audioDuration`, which keeps the two in step.
  if (said.voice) {
    const voice = { content: sampleVoice(said.voice), type: 'audio/wav' };
    const { fields, file } = attached('audio', '🎵 Ses mesajı', voice, 'ses.wav');
    return { fields: { ...fields, audioDuration: said.voice }, file };
  }
  if (said.place) return { fields: { type: 'location', text: 'Seçili Konum', coords: said.place } };
  // What is left must have its `text`, since this value replaces the empty default in
  // `chatsWithFiles`.
  return { fields: { type: 'text', text: said.text } };
}

const chatsWithFiles = () =>
  [...CONVERSATIONS, ...companyChats()].map((chat) => {
    const files: File[] = [];
    // Filled in order, so a message can quote only what stands before it.
    const messages: (ChatMessage & { id: string })[] = [];
    for (const [index, said] of chat.said.entries()) {
      // Two digits keep the keys in order when sorted as text: demo02 comes before demo10. From a
      // hundred messages on this breaks, as demo100 sorts before demo11.
      const id = `demo${String(index).padStart(2, '0')}`;
      const { fields, file } = contentOf(said, id, `chat_uploads/${chat.id}/${said.by}`);
      if (file) files.push(file);
      // With 15 messages and `unread: 2`, indexes 0 to 12 are seen, and 13 and 14 get an empty
      // `readBy`.
      const isSeen = index < chat.said.length - (chat.unread ?? 0);
      // Counting back past the first message finds nothing, and the message is then stored without
      // `replyTo`.
      const quoted = said.answers ? messages[index - said.answers] : undefined;
      messages.push({
        id,
        text: '',
        ...fields,
        senderId: said.by,
        senderType: isSeafarer(said.by) ? 'candidate' : 'company',
        createdAt: timeOf(said.when),
        readBy: Object.fromEntries(
          chat.people.filter((uid) => uid !== said.by && isSeen).map((uid) => [uid, true as const]),
        ),
        ...(quoted && {
          replyTo: {
            ...{ messageId: quoted.id, text: quoted.text, type: quoted.type ?? 'text' },
            ...{ senderType: quoted.senderType ?? 'company', senderId: quoted.senderId },
          },
        }),
        reactions: Object.fromEntries(
          Object.entries(said.reactions ?? {}).map(([emoji, people]) => [
            emoji,
            Object.fromEntries(people.map((uid) => [uid, true as const])),
          ]),
        ),
      });
    }
    return { ...chat, files, messages };
  });

/** The messages as the realtime tree has them. */
export const messageTree = () =>
  Object.fromEntries(
    chatsWithFiles().map(({ kind, id, messages }) => [
      `chats/${kind}/${id}/messages`,
      Object.fromEntries(messages.map(({ id: key, ...message }) => [key, message])),
    ]),
  );

/**
 * Uploads run side by side, and the first failure rejects the whole promise. The content type is
 * given explicitly because the paths have no extension to tell it from.
 */
export const storeChatFiles = (bucket: Bucket) =>
  Promise.all(
    chatsWithFiles()
      .flatMap(({ files }) => files)
      .map(({ path, content, type }) =>
        bucket.file(path).save(content, { resumable: false, metadata: { contentType: type } }),
      ),
  );

/**
 * `isUnread` does not say for whom. Callers work that out from `sender`, as the unread messages
 * are taken to come from whoever wrote last.
 */
function summaryOf({ messages, unread = 0 }: ReturnType<typeof chatsWithFiles>[number]) {
  const last = messages.at(-1)!;
  return {
    lastMessage: PREVIEWS[last.type ?? 'text'] ?? last.text,
    lastMessageTime: Timestamp.fromMillis(last.createdAt!),
    sender: last.senderId,
    isUnread: unread > 0,
  };
}

/** What an application's chat adds to its document. */
export function applicationChats(): Map<string, object> {
  // Keyed by document path, so that the fields can be merged into the application stored there.
  return new Map(
    chatsWithFiles()
      .filter(({ kind }) => kind === 'application')
      .map((chat) => {
        // `sender` and `isUnread` are taken out here to keep them off the document; they are
        // turned into one flag per side.
        const { sender, isUnread, ...summary } = summaryOf(chat);
        // Unread belongs to the side that did not write last. Ada's chat with `unread: 3` ends
        // with her own message, so `unreadCompany` is true and `unreadCandidate` false.
        const fromSeafarer = isSeafarer(sender);
        return [
          `applications/${chat.id}`,
          {
            ...summary,
            unreadCompany: isUnread && fromSeafarer,
            unreadCandidate: isUnread && !fromSeafarer,
            archived: chat.isArchived,
          },
        ];
      }),
  );
}

/**
 * Looks among the companies first, then the seafarers; a uid must be in one of the two lists. A
 * company gets a logo address in any case, a seafarer a portrait only when listed in PORTRAITS,
 * otherwise null.
 */
function personOf(uid: string): ChatPerson {
  const company = COMPANIES.find((known) => known.uid === uid);
  if (company) return { uid, name: company.name, photoURL: pictureAddress(`logo-${uid}`) };
  const name = nameOf(SEAFARERS.find((seafarer) => seafarer.uid === uid)!);
  return { uid, name, photoURL: PORTRAITS.includes(uid) ? pictureAddress(`portrait-${uid}`) : null };
}

/**
 * One direction of a friendship: `other` as it appears in the list of `uid`. `other` must be a
 * seafarer, because the rank is read from that record.
 */
const friendOf = (uid: string, other: string): Document => [
  `users/${uid}/friends/${other}`,
  {
    ...personOf(other),
    photoURL: personOf(other).photoURL ?? null,
    rank: SEAFARERS.find((seafarer) => seafarer.uid === other)!.position,
    vessel: '',
    addedAt: daysAgo(20),
  } satisfies NewDocument<Friend>,
];

/** Summaries of the chats that have a document of their own, and the friendships behind them. */
export const chatDocuments = (): Document[] =>
  chatsWithFiles().flatMap((chat): Document[] => {
    const { sender, isUnread, ...summary } = summaryOf(chat);
    const updatedAt = summary.lastMessageTime;
    if (chat.kind === 'support') {
      // Both flags are fixed to false, whatever `unread` says in the conversation.
      const support = { ...summary, updatedAt, unreadUser: false, unreadAdmin: false };
      return [[`support_chats/${chat.id}`, support satisfies NewDocument<SupportChat>]];
    }
    // Application chats have no document of their own; `applicationChats` puts their summary on
    // the application.
    if (chat.kind !== 'direct') return [];
    const [one, other] = chat.people as [string, string];
    // The sender never has an unread mark of their own: when `isUnread` holds, just the other
    // person's entry is true.
    const direct = {
      ...{ ...summary, updatedAt, createdAt: daysAgo(20), lastSenderId: sender },
      participants: [one, other].sort(),
      participantInfo: { [one]: personOf(one), [other]: personOf(other) },
      unread: { [one]: isUnread && sender !== one, [other]: isUnread && sender !== other },
    } satisfies NewDocument<DirectChat>;
    // Two seafarers get a friend document on both sides, so Ada and her captain make three
    // documents here. A chat with a company makes one.
    const areFriends = isSeafarer(one) && isSeafarer(other);
    return [
      [`directChats/${chat.id}`, direct],
      ...(areFriends ? [friendOf(one, other), friendOf(other, one)] : []),
    ];
  });
