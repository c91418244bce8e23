/*
 * Fills the local backend with demo data once, then prints the accounts one can sign in with.
 * Control runs from main: it checks the arguments and the backend, empties the backend if asked,
 * and reads the mark document to choose between writing everything, printing a hint about older
 * data and doing nothing. Documents travel as pairs of path and data, gathered by world and
 * committed by store, while files, exams, accounts and chat messages go their own ways. The mark
 * has to be written last, because its presence is what stops later runs from writing again.
 */
import { UsageError } from '@/operator/command';
import { type AdminServices, connectAdmin, requireLocalBackend } from '@/operator/connect';
import { storeExams } from '@/operator/examCatalogue';
import { APPLICANTS } from './applicants';
import { applicationDocuments, applicationsOf, savedJobDocuments } from './applications';
import { bannerDocuments } from './banners';
import { chessDocuments } from './chess';
import { companyDocuments, emailOf } from './companies';
import { companyNoteDocuments } from './companyNotes';
import { applicationChats, chatDocuments, messageTree, storeChatFiles } from './conversations';
import { crewDocuments } from './crew';
import { DEMO_ACCOUNTS, demoAccountDocuments, PASSWORD, signInRecords, withPassword } from './demoAccounts';
import type { Document } from './document';
import { EXAMS, examDocuments } from './exams';
import { gamificationDocuments } from './gamification';
import { hrReportDocuments } from './hrReports';
import { interviewTemplateDocuments } from './interviewTemplates';
import { activeCompanies, jobDocuments } from './jobs';
import {
  LARGE_COMPANY_ACCOUNTS,
  largeCompanyDocuments,
  largeCompanyMessages,
  storeLargeCompanyFiles,
} from './largeCompany';
import { mentorDocuments } from './mentorChats';
import { messageDocuments } from './messages';
import { mockInterviewDocuments } from './mockInterviews';
import { newsStories } from './news';
import { BACKEND_PORT } from './pictures/pictureAddress';
import { storeFiles } from './pictures/storeFiles';
import { seafarerDocuments } from './seafarers';
import { shipDocuments } from './ships';
import { TALENT_POOL } from './talentPool';
import { tournamentDocuments } from './tournaments';
import { demoDataVersion } from './version';

const HELP = `Writes the demo data into the local backend at port KELDO_BACKEND_PORT (9199), once.

  --reset   first delete every account and document of that backend, also those that are not demo data
  --large   also a company with 300 people on 15 ships, 100 posts, 3,000 applications and 500 chats`;

/**
 * Documents per commit, below the 500 writes long known as Firestore's limit for one batch. With
 * 1,000 documents, store commits 400, 400 and 200.
 */
const BATCH = 400;

/** Tells a backend that already has its demo data, whatever people made of it since. */
const MARK = 'demoData/written';

/**
 * Empty for the default port, so the printed command stays short. For another port the command
 * repeats the setting, since without it the reset would go to port 9199.
 */
const port = BACKEND_PORT === 9199 ? '' : `KELDO_BACKEND_PORT=${BACKEND_PORT} `;
const OLDER = `
The demo data in this data folder comes from an older Keldo. To renew it, while Keldo runs:
  ${port}npm run seed -- --reset      (deletes every account and document there, also your own)`;

/**
 * Adds the chat summary to the application with the same path. Summary fields win over fields of
 * the same name; an application without a chat stays as it is, because spreading undefined adds
 * nothing.
 */
const withChat =
  (summaries: Map<string, object>) =>
  ([path, data]: Document): Document => [path, { ...data, ...summaries.get(path) }];

/**
 * A function rather than a constant, so the documents are built only when they are to be written.
 * The order matters only if two entries share a path: store sets them in this order and the later
 * one would replace the earlier.
 */
const world = (): Document[] => [
  ...companyDocuments(),
  ...seafarerDocuments([...APPLICANTS.map(({ seafarer }) => seafarer), ...TALENT_POOL]),
  ...demoAccountDocuments(),
  ...shipDocuments(),
  ...crewDocuments(),
  ...hrReportDocuments(),
  ...companyNoteDocuments(),
  activeCompanies(),
  ...jobDocuments(applicationsOf),
  ...applicationDocuments().map(withChat(applicationChats())),
  ...savedJobDocuments(),
  ...interviewTemplateDocuments(),
  ...messageDocuments(),
  ...chatDocuments(),
  ...mentorDocuments(),
  ...examDocuments(),
  ...mockInterviewDocuments(),
  ...gamificationDocuments(),
  ...chessDocuments(),
  ...tournamentDocuments(),
  ...newsStories(),
  ...bannerDocuments(),
];

async function empty({ auth, db, rtdb }: AdminServices): Promise<void> {
  const writer = db.bulkWriter({ throttling: false }); // only a hosted backend has to be spared
  // Only top-level collections are listed; recursiveDelete takes their subcollections along, which
  // deleting just the parent documents would leave behind. This removes the mark too, so main
  // writes the data anew after a reset.
  for (const collection of await db.listCollections()) await db.recursiveDelete(collection, writer);
  await writer.close();
  const { users } = await auth.listUsers();
  await Promise.all(users.map(({ uid }) => auth.deleteUser(uid)));
  await rtdb.ref().remove();
}

/**
 * Creates the accounts side by side and can be repeated: an account whose uid or email exists is
 * kept unchanged. Any other error rejects the whole call and so ends the run.
 */
async function register(auth: AdminServices['auth'], records: ReturnType<typeof signInRecords>) {
  await Promise.all(
    records.map((record) =>
      auth.createUser(record).catch((error) => {
        // left over from a start that was interrupted
        if (error.code !== 'auth/uid-already-exists' && error.code !== 'auth/email-already-exists')
          throw error;
      }),
    ),
  );
}

/**
 * Commits one batch after the other. If one fails, the earlier ones stay written; set replaces
 * whole documents, so a later run can simply write them again.
 */
async function store(db: AdminServices['db'], documents: readonly Document[]) {
  for (let start = 0; start < documents.length; start += BATCH) {
    const batch = db.batch();
    for (const [path, data] of documents.slice(start, start + BATCH)) batch.set(db.doc(path), data);
    await batch.commit();
  }
}

/**
 * Keeps no mark of its own, so each run with --large writes it again. The update at the root
 * replaces only the paths it names and leaves the messages of the other demo chats alone.
 */
async function writeLargeCompany({ auth, db, rtdb, files }: AdminServices): Promise<void> {
  await storeLargeCompanyFiles(await files());
  await register(auth, LARGE_COMPANY_ACCOUNTS.map(withPassword));
  await store(db, largeCompanyDocuments());
  await rtdb.ref().update(largeCompanyMessages());
}

async function write(services: AdminServices): Promise<void> {
  const { auth, db } = services;
  const files = await services.files();
  await Promise.all([storeFiles(files), storeChatFiles(files)]);
  await storeExams(services, EXAMS);
  await register(auth, signInRecords());
  const documents = world();
  await store(db, documents);
  await services.rtdb.ref().update(messageTree());
  // Comes after everything else: a run that breaks off leaves no mark, and the next start writes
  // again. The count covers only the documents from world, not exams, files or messages.
  await db.doc(MARK).set({ documents: documents.length, version: demoDataVersion() });
}

async function main(args: string[]): Promise<void> {
  if (args.includes('--help') || args.includes('-h')) return console.log(HELP);
  const unknown = args.find((argument) => argument !== '--reset' && argument !== '--large');
  if (unknown) throw new UsageError(`Unknown option "${unknown}"; there are --reset and --large.`);
  // Awaited before connecting, so that a refusal here ends the run before empty can delete
  // anything.
  await requireLocalBackend(BACKEND_PORT);
  const services = connectAdmin({ port: BACKEND_PORT });
  try {
    if (args.includes('--reset')) await empty(services);
    // Read after the reset, which has then removed the mark. Data of another version is left
    // untouched and only leads to the hint.
    const written = await services.db.doc(MARK).get();
    if (!written.exists) await write(services);
    else if (written.get('version') !== demoDataVersion()) console.log(OLDER);
    if (args.includes('--large')) await writeLargeCompany(services);
  } finally {
    await services.close();
  }
  console.log(`\nDemo accounts, password ${PASSWORD}:`);
  const accounts = [...DEMO_ACCOUNTS, ...(args.includes('--large') ? LARGE_COMPANY_ACCOUNTS : [])];
  for (const { uid, about } of accounts) console.log(`  ${emailOf(uid).padEnd(30)}${about}`);
}

// Setting exitCode instead of calling process.exit lets pending output finish. Wrong options show
// their message alone, without the sentence about failed writing.
main(process.argv.slice(2)).catch((error) => {
  console.error(
    error instanceof UsageError ? error.message : `The demo data could not be written: ${error.message}`,
  );
  process.exitCode = 1;
});
