/*
 * Builds one company large enough to fill long lists: fleet, crew, posts, applicants, applications
 * and chats. These are worked out once on loading, each from the one before: the fleet gives the
 * jobs, a job's rank gives its people, jobs and people give the applications, and those give most
 * of the chats. The three exported functions then hand out the same data as documents, chat
 * messages and files, so paths and ids agree between them. Constants must stay above their users,
 * as they are evaluated in order.
 */
import { Timestamp } from 'firebase-admin/firestore';
import type { Bucket } from '@/operator/connect';
import type { ChatMessage } from '@/services/messaging/chatMessage';
import type { DirectChat } from '@/services/messaging/directChat';
import type { NewDocument } from '@/services/storedDocument';
import type { Rank } from '@/utils/ranks/ranks';
import { inventedSeafarer } from './applicants';
import { applicationDocuments, applicationOf, applicationsOf } from './applications';
import { companyDocument, LARGE_COMPANY } from './companies';
import { type CrewPerson, chancePapers, crewDocument } from './crew';
import { staffDocuments } from './demoAccounts';
import { dice } from './dice';
import type { Document } from './document';
import { inventedName } from './fullCrew';
import { type Job, jobDocuments, jobsOn } from './jobs';
import { uploadedFiles } from './papers';
import { drawShip } from './pictures/drawShip';
import { drawLogo } from './pictures/logos';
import { pictureAddress } from './pictures/pictureAddress';
import { samplePdf } from './pictures/samplePdf';
import { into } from './pictures/storeFiles';
import { documentsOf, nameOf } from './seafarers';
import { ALL_SHIPS, type ShipRow, shipDocuments, shipsOf } from './ships';

const { uid: COMPANY, name: COMPANY_NAME } = LARGE_COMPANY;

const STAFF = [
  { uid: 'ecepruva', name: 'Ece Pruva', module: 'crew' },
  { uid: 'alpiskele', name: 'Alp İskele', module: 'jobs' },
] as const;
export const LARGE_COMPANY_ACCOUNTS = [
  {
    ...LARGE_COMPANY,
    about: 'large company: 300 people, 15 ships, 100 posts, 3,000 applications, 500 chats',
  },
  ...STAFF.map((staff) => ({ ...staff, about: `its staff, may only manage ${staff.module}` })),
];

const NAMES =
  'POYRAZ,LODOS,KARAYEL,YILDIZ,GÜNBATISI,KEŞİŞLEME,İMBAT,MELTEM,SAMYELİ,BORA,IŞIK,ŞAFAK,ÇAĞLAYAN,ÖZGÜR,UFUK'.split(
    ',',
  );
/**
 * Without the name, which FLEET puts in after the prefix.
 */
const KINDS: readonly ShipRow[] = [
  ['M/V', 'Bulk Carrier', 'Malta', '2016', '58000', '199', '8900 kW'],
  ['M/V', 'General Cargo', 'Türkiye', '2011', '9600', '126', '3840 kW'],
  ['M/T', 'Chemical Tanker', 'Türkiye', '2018', '19800', '146', '5850 kW'],
  ['M/V', 'Container Ship', 'Panama', '2013', '23600', '172', '15200 kW'],
];
/**
 * The kinds take turns: the sixth name, at index 5, gets kind 1 and becomes the general cargo ship
 * M/V ENGİN KEŞİŞLEME.
 */
const FLEET = shipsOf({
  [COMPANY]: NAMES.map((name, index): ShipRow => {
    const [prefix, ...particulars] = KINDS[index % KINDS.length]!;
    return [`${prefix} ENGİN ${name}`, ...particulars];
  }),
});

/** Of each ship, whole. */
const ABOARD: readonly Rank[] = [
  ...([
    'Kaptan (Master)',
    '2. Kaptan (Chief Officer)',
    '3. Kaptan (2nd Officer)',
    '4. Kaptan (3rd Officer)',
  ] as const),
  ...(['Baş Mühendis (Chief Engineer)', '2. Mühendis (2nd Engineer)', '3. Mühendis (3rd Engineer)'] as const),
  ...([
    'Elektrik Zabiti (ETO)',
    'Güverte Lostromosu (Bosun)',
    'Fitter',
    'Aşçı (Cook)',
    'Kamarot (Steward)',
  ] as const),
  ...(['Usta Gemici (Able Seaman)', 'Usta Gemici (Able Seaman)', 'Usta Gemici (Able Seaman)'] as const),
  ...(['Gemici (Ordinary Seaman)', 'Yağcı (Oiler)', 'Yağcı (Oiler)', 'Silici (Wiper)'] as const),
];
/**
 * 15 ships with 19 posts take 285 people; the other 15 are on leave.
 */
const CREW = 300;

const crew = Array.from({ length: CREW }, (_, index): CrewPerson => {
  const name = inventedName(index);
  const chance = dice(`${COMPANY} ${name}`);
  // People fill one ship after another: 0 to 18 are on the first, 19 to 37 on the second. From 285
  // on the number reaches the fleet's length, and the ship becomes null.
  const ship = Math.floor(index / ABOARD.length);
  const contractMonths = chance.oneOf([4, 6, 8]);
  return {
    ...{ name, contractMonths, papers: chancePapers(name) },
    rank: ABOARD[index % ABOARD.length]!,
    ship: ship < FLEET.length ? ship : null,
    months: Math.floor(chance.upTo(contractMonths - 1)),
  };
});

const POSTS = 100;
const OPEN_POSTS = 60;

/**
 * Seven posts on each of 15 ships make 105, cut to 100. The sort comes last, so that posts of one
 * rank are neighbours; the sharing of applicants below depends on that.
 */
const jobs = FLEET.flatMap(jobsOn)
  .slice(0, POSTS)
  .map((job, index): Job => {
    if (index < OPEN_POSTS) return job;
    // Clears the emergency too, as a closed post is none elsewhere. The age goes past the listing
    // by up to 300 days, which spreads the old posts over most of a year.
    return { ...job, isClosed: true, isEmergency: false, age: job.listingDays + dice(job.id).upTo(300) };
  })
  .sort((a, b) => a.opening.position.localeCompare(b.opening.position, 'tr'));

const APPLICANTS_OF_POST = 30;
/** Fewer than applications: most people apply several times, and to posts of their own rank. */
const PEOPLE_OF_POST = 8;
/** Nobody of the small companies' applicants and talent pool is one of these. */
const FIRST = 400;

/**
 * Eight people for each of 100 posts, numbered 400 to 1199, with the rank that the post asks for.
 */
const people = jobs.flatMap(({ opening }, post) =>
  Array.from({ length: PEOPLE_OF_POST }, (_, place) =>
    inventedSeafarer(FIRST + post * PEOPLE_OF_POST + place, opening.position),
  ),
);
/**
 * Each post takes 30 people in a row, starting with its own eight and running on into the next
 * three posts. Post 10 gets people 80 to 109. Since the posts are sorted, these mostly share its
 * rank; the modulo sends the last posts back to the first people.
 */
const applications = jobs.flatMap((job, post) =>
  Array.from({ length: APPLICANTS_OF_POST }, (_, place) =>
    applicationOf({ job, seafarer: people[(post * PEOPLE_OF_POST + place) % people.length]! }),
  ),
);

const EXCHANGES = [
  [
    'Merhaba, başvurum elinize ulaştı mı?',
    'Ulaştı, bu hafta dönüş yapacağız.',
    'Teşekkür ederim, bekliyorum.',
  ],
  [
    'İyi günler, katılış limanı belli mi?',
    'Ambarlı’dan katılıyorsunuz.',
    'Tamamdır, biletimi ona göre alırım.',
  ],
  ['Merhaba, kontrat süresi uzayabilir mi?', 'İsterseniz iki ay uzatabiliyoruz.', 'Çok iyi olur, sağ olun.'],
] as const;
const APPLICATION_CHATS = 400;
const DIRECT_CHATS = 100;

type Chat = { path: string; seafarer: string; messages: ChatMessage[]; isUnread: boolean };

/** The seafarer begins and has the last word; every fourth time the company has not read that yet. */
function chatWith(seafarer: string, path: string, index: number): Chat {
  const isUnread = index % 4 === 0;
  // Each chat ended 47 minutes before the one ahead of it: the first 47 minutes ago, the second
  // 94.
  const last = Date.now() - (index + 1) * 47 * 60_000;
  const words = EXCHANGES[index % EXCHANGES.length]!;
  const messages = words.map((text, place): ChatMessage => {
    const isAnswer = place === 1;
    // In an unread chat just the last message is unseen. readBy names the other side, not the
    // sender, and the three messages lie four minutes apart.
    const isSeen = !isUnread || place < words.length - 1;
    return {
      ...{ text, type: 'text', createdAt: last - (words.length - 1 - place) * 240_000 },
      senderId: isAnswer ? COMPANY : seafarer,
      senderType: isAnswer ? 'company' : 'candidate',
      readBy: isSeen ? { [isAnswer ? seafarer : COMPANY]: true } : {},
    };
  });
  return { path, seafarer, messages, isUnread };
}

/**
 * 3,000 applications over 400 chats give 7.5, rounded down to every seventh. That finds 429, so
 * the slice is needed to end at 400.
 */
const applicationChats = applications
  .filter((_, index) => index % Math.floor(applications.length / APPLICATION_CHATS) === 0)
  .slice(0, APPLICATION_CHATS)
  .map(({ id, seafarer }, index) => chatWith(seafarer.uid, `application/${id}`, index));
/**
 * The two uids are sorted, so the id is the same whichever side it is made from. Counting from 2
 * makes the first of these chats a read one.
 */
const directChats = people
  .slice(0, DIRECT_CHATS)
  .map(({ uid }, index) => chatWith(uid, `direct/${[uid, COMPANY].sort().join('_')}`, index + 2));

/**
 * Relies on paths of two parts, such as application/ and an id without a slash.
 */
const idOf = ({ path }: Chat) => path.split('/')[1]!;
/**
 * The last message has a time because chatWith sets one on each.
 */
const summaryOf = ({ messages }: Chat) => {
  const { text, createdAt } = messages.at(-1)!;
  return { lastMessage: text, lastMessageTime: Timestamp.fromMillis(createdAt!) };
};

/**
 * The seafarer wrote last, so they are the last sender and have nothing unread; the company's flag
 * follows the chat.
 */
function directChatDocument(chat: Chat): Document {
  const { seafarer, isUnread } = chat;
  const summary = summaryOf(chat);
  const fields = {
    ...{ ...summary, updatedAt: summary.lastMessageTime, createdAt: summary.lastMessageTime },
    lastSenderId: seafarer,
    participants: [seafarer, COMPANY].sort(),
    participantInfo: {
      [COMPANY]: { uid: COMPANY, name: COMPANY_NAME, photoURL: pictureAddress(`logo-${COMPANY}`) },
      [seafarer]: {
        uid: seafarer,
        name: nameOf(people.find(({ uid }) => uid === seafarer)!),
        photoURL: null,
      },
    },
    unread: { [COMPANY]: isUnread, [seafarer]: false },
  } satisfies NewDocument<DirectChat>;
  return [`directChats/${idOf(chat)}`, fields];
}

export function largeCompanyDocuments(): Document[] {
  // Chat paths begin with application/, documents with applications/. The keys take the documents'
  // form so that they can be looked up by path below.
  const chats = new Map(applicationChats.map((chat) => [`applications/${idOf(chat)}`, chat]));
  return [
    companyDocument(LARGE_COMPANY, 30),
    ...STAFF.flatMap((staff) => staffDocuments(COMPANY, staff)),
    ...shipDocuments(FLEET, ALL_SHIPS.length),
    ...crew.map((person, index) => crewDocument(COMPANY, FLEET, person, index)),
    ...people.flatMap((seafarer, index) => documentsOf(seafarer, 1000 + index)),
    ...jobDocuments((jobId) => applicationsOf(jobId, applications), jobs),
    ...applicationDocuments(applications).map(([path, fields]): Document => {
      // Most applications have no chat and pass unchanged. For the others the summary is laid over
      // the stored fields, so the list shows the same last message as the chat itself.
      const chat = chats.get(path);
      if (!chat) return [path, fields];
      return [path, { ...fields, ...summaryOf(chat), unreadCompany: chat.isUnread, unreadCandidate: false }];
    }),
    ...directChats.map(directChatDocument),
  ];
}

/**
 * The keys demo00, demo01 and demo02 are fixed and sort in the order of sending, so another run
 * names the same messages instead of adding new ones.
 */
export const largeCompanyMessages = () =>
  Object.fromEntries(
    [...applicationChats, ...directChats].map(({ path, messages }) => [
      `chats/${path}/messages`,
      Object.fromEntries(messages.map((message, index) => [`demo0${index}`, message])),
    ]),
  );

export async function storeLargeCompanyFiles(bucket: Bucket): Promise<void> {
  const { store, picture } = into(bucket);
  await picture(`logo-${COMPANY}`, drawLogo(COMPANY));
  // The names must match those that pictureAddress gets for the ships' posts and the logo.
  await Promise.all(FLEET.map(({ id, type }, index) => picture(`ship-${id}`, drawShip(type, index))));
  // Stores a sample PDF for each file that the applicants' papers refer to. One failed upload
  // rejects the whole call, though others already begun may still finish.
  await Promise.all(
    uploadedFiles(people).map(({ path, title }) => store(path, samplePdf(title), 'application/pdf')),
  );
}
