import { measureBackend } from './backend';
import { busyShare } from './busyShare';
import { measureCareer } from './career';
import { measureChess } from './chess';
import { measureCompany } from './company';
import { measureConversation } from './conversation';
import { measureCrew } from './crew';
import { measureExams } from './exams';
import { missed } from './figure';
import { measureFleet } from './fleet';
import { measureGamification } from './gamification';
import { measureHome } from './home';
import { measureInterface } from './interface';
import { measureJobs } from './jobs';
import { measureMessages } from './messages';
import { measureNews } from './news';
import { measurePapers } from './papers';
import { measureReads } from './reads';
import { measureRecruiting } from './recruiting';
import { measureScanner } from './scanner';
import { measureStaffAssistant } from './staffAssistant';

/** A subject's figures and their limits stand in its own file; `npm run bench -- jobs` measures one subject. */
const SUBJECTS: Record<string, () => Promise<void>> = {
  interface: measureInterface,
  home: measureHome,
  jobs: measureJobs,
  conversation: measureConversation,
  messages: measureMessages,
  fleet: measureFleet,
  gamification: measureGamification,
  papers: measurePapers,
  exams: measureExams,
  career: measureCareer,
  news: measureNews,
  chess: measureChess,
  recruiting: measureRecruiting,
  company: measureCompany,
  assistant: measureStaffAssistant,
  crew: measureCrew,
  scanner: measureScanner,
  backend: measureBackend,
  reads: measureReads,
};
/** From here on times say more about the other programs than about ours. */
const TOO_BUSY = 0.15;

const named = process.argv.slice(2);
const unknown = named.find((name) => !(name in SUBJECTS));
if (unknown) {
  console.error(`There are no figures for "${unknown}", only for ${Object.keys(SUBJECTS).join(', ')}.`);
  process.exit(1);
}

let busiest = await busyShare();
for (const [name, measure] of Object.entries(SUBJECTS)) {
  if (named.length && !named.includes(name)) continue;
  await measure();
  busiest = Math.max(busiest, await busyShare());
}

const isCalm = busiest < TOO_BUSY;
const share = `Other programs took up to ${Math.round(100 * busiest)} % of the processors`;
console.log(isCalm ? `\n${share}.` : `\n${share}: these times don't count. Measure again on a calm machine.`);
const failed = missed.filter(({ isTime }) => isCalm || !isTime);
if (failed.length) console.log(`Above the limit: ${failed.map(({ name }) => name).join('; ')}.`);
process.exit(failed.length ? 1 : 0);
