import { RANKS } from '@/utils/ranks/ranks';
import { shortRank } from '@/utils/ranks/shortRank';
import { HIDDEN } from '@/utils/text/formatSalary';
import { issuerOf } from '../../words/papers';
import type { ShipKind } from '../../words/ships';
import { bullets, paperLineWith, type Wordings } from './wordings';

const listed = (items: readonly string[]) => new Intl.ListFormat('en').format(items);
const dollars = (amount: number) => `$${amount.toLocaleString('en-US')}`;
const counted = (count: number, name: string) => `${count} ${name}${count === 1 ? '' : 's'}`;
const askNext = (...questions: string[]) =>
  `\n\nYou could ask next: ${questions.map((question) => `“${question}”`).join(' · ')}`;

const SHIPS: Record<ShipKind, string> = {
  'LNG/LPG Tankeri': 'gas carrier',
  'Kimyasal Tanker': 'chemical tanker',
  Tanker: 'tanker',
  Konteyner: 'container ship',
  'Kuru Yük': 'dry cargo ship',
  Yat: 'yacht',
  Yolcu: 'passenger ship',
};

/** Tools name ranks in Turkish; the stored name has the other one behind it. */
const rankName = (turkish: string) =>
  /\((.+)\)/.exec(RANKS.find((rank) => shortRank(rank) === turkish) ?? '')?.[1] ?? turkish;

const a = (name: string) => `${/^[AEIO]/.test(name) ? 'an' : 'a'} ${name}`;

const inDays = (days: number) => {
  if (days < 0) return `expired ${counted(-days, 'day')} ago`;
  return days === 0 ? 'expires today' : `${counted(days, 'day')} left`;
};
const paperLine = paperLineWith(inDays);

const jobs: Wordings['jobs'] = ({
  rank,
  suitsOwnRank,
  total,
  onlyUrgent,
  newToday,
  best,
  alreadyApplied,
}) => {
  if (!rank) return 'Your profile names no rank; choose one and I can find posts that suit you.';
  const [first] = best;
  if (!first) {
    const applied = alreadyApplied ? ` (you have applied for ${alreadyApplied} already)` : '';
    return `There is no such ${onlyUrgent ? 'urgent ' : ''}post for ${a(rankName(rank))} now${applied}.${askNext(`${rankName(rank)} salary?`)}`;
  }
  const fresh = newToday ? `, ${newToday} of them new today` : '';
  const count = `${counted(total, onlyUrgent ? 'urgent post' : 'post')} for ${a(rankName(rank))}${fresh}${suitsOwnRank ? '' : '; your own rank does not qualify'}.`;
  const salary = first.salary === HIDDEN ? 'salary not told' : first.salary;
  const top = `The best match is ${first.company}, ${first.ship}: ${rankName(first.position)}, ${salary}, ${first.months} months.`;
  return `${count} ${top}${askNext(`Does ${first.ship} suit me?`, 'When do my certificates expire?')}`;
};

const jobReport: Wordings['jobReport'] = (report) => {
  if (!report) return `I found no published post with that ship, company or title.${askNext('Show my jobs')}`;
  const post = `“${report.title}” (${report.company})`;
  return {
    UYGUN: `${post}: nothing is missing, you can apply.`,
    'KISMEN UYGUN': `${post} is open to you. Before you apply, complete what is listed as missing.`,
    'UYGUN DEĞİL': `${post} is not open to your rank; posts of your own rank are a better use of your time.`,
  }[report.verdict];
};

const nextRank: Wordings['nextRank'] = ({ own, goal, requirements, monthsAtSea }) => {
  if (!goal) return 'Your profile names no rank; add it and I can tell what is missing.';
  const name = rankName(goal);
  if (!requirements)
    return `I do not know the papers for ${a(name)}; ask the harbour master or your company.`;
  const { service, present, missing } = requirements;
  const papers = missing.length
    ? `Your records do not show these ${missing.length}:${bullets(missing)}`
    : 'Your records show all of them. ';
  const isStep = own !== goal;
  const time = service ? `Sea service counts too: your profile shows ${counted(monthsAtSea, 'month')}. ` : '';
  const aboard = "On board you also need a valid seaman's book, medical certificate and passport. ";
  const ready = present.length ? `${counted(present.length, 'paper')} in order. ` : '';
  const step = own && isStep ? `${rankName(own)} → ${name}` : name;
  return `**${step}**: ${ready}${papers}${isStep ? time : aboard}This follows the international convention (STCW); the harbour master has the last word.${askNext(`${name} salary?`)}`;
};

const papers: Wordings['papers'] = ({ asked, expired, ending, good }) => {
  if (asked) {
    const dates = asked.papers.length
      ? `${asked.papers.map(paperLine).join(', ')}.`
      : `Your records hold no expiry date for it (${asked.name}).`;
    return `${dates} It is issued and renewed by ${issuerOf(asked, 'en')}.${askNext('When do my certificates expire?')}`;
  }
  if (expired.length + ending.length + good.length === 0)
    return `None of your papers has a known date yet: verify your seaman's book or upload your documents.${askNext('Which documents do I need to go on board?')}`;
  const over = expired.length
    ? `${counted(expired.length, 'paper')} expired:${bullets(expired.map(paperLine))}`
    : 'None of your papers has expired. ';
  const soon = ending.length
    ? `Ending within six months:${bullets(ending.map(paperLine))}`
    : 'None ends within six months. ';
  const rest = good.length ? `${counted(good.length, 'other paper')} valid for longer.` : '';
  return `${over}${soon}${rest}${askNext('Which certificates do I need for the next rank?')}`;
};

const salaries: Wordings['salaries'] = (found, { shipKind }) => {
  if (!found) return 'Whose salary? Write the rank, for example “2nd Officer salary”.';
  const { posts, isLive, min, avg, max, byShip, next } = found;
  const rank = rankName(found.rank);
  const range = `${dollars(min)} to ${dollars(max)} a month, **${dollars(avg)}** on average`;
  const asked = byShip.find(({ kind }) => kind === shipKind);
  const few = shipKind ? `Too few posts tell what a ${SHIPS[shipKind]} pays. ` : '';
  const onShip = asked
    ? `On a ${SHIPS[asked.kind]} ${a(rank)} gets **${dollars(asked.avg)}** on average (${asked.posts} posts). `
    : few;
  const market = isLive
    ? `${counted(posts, 'published post')} for ${a(rank)}: ${range}.`
    : `Too few posts tell what ${a(rank)} gets; usual is ${range}.`;
  const averages = byShip.map(({ kind, avg }) => `${SHIPS[kind]} ${dollars(avg)}`);
  const ships = !asked && averages.length > 1 ? ` By ship: ${listed(averages)}.` : '';
  const step = next ? ` One rank higher, ${rankName(next.rank)}: ${dollars(next.avg)}.` : '';
  return `${onShip}${market}${ships}${step}${askNext('Show my jobs')}`;
};

const applications: Wordings['applications'] = ({ total, waitingForAnswer, latest }) => {
  if (!total) return `You have not applied for a post yet.${askNext('Show my jobs')}`;
  const lines = (some: typeof latest) =>
    bullets(some.map(({ job, company, state }) => `**${company}**, ${job}: ${state}`));
  return waitingForAnswer.length
    ? `${counted(total, 'application')}. These companies wait for your answer:${lines(waitingForAnswer)}`
    : `${counted(total, 'application')}; no company waits for your answer. The latest:${lines(latest.slice(0, 4))}`;
};

const exams: Wordings['exams'] = ({ exams, weakest, interviews }) => {
  if (!exams.length && !interviews.length)
    return 'You have no finished exam or mock interview yet. The exam centre is a good place to begin.';
  const results = exams.map(({ exam, score }) => `${exam}: ${score}%`);
  const subjects = weakest.map(({ subject, score }) => `${subject} (${score}%)`);
  const bestScore = Math.max(...interviews.map(({ score }) => score));
  return [
    results.length ? `Your exams:${bullets(results)}` : '',
    subjects.length ? `Work most on: ${listed(subjects)}. ` : '',
    interviews.length
      ? `${counted(interviews.length, 'mock interview')}; your best score is ${bestScore}.`
      : '',
  ].join('');
};

const news: Wordings['news'] = ({ items }) =>
  items.length
    ? `The latest news, in Turkish:${bullets(items.map(({ title, day }) => `**${title}** (${day})`))}`
    : 'There is no published news now.';

export const ENGLISH: Wordings = {
  ...{ jobs, jobReport, nextRank, papers, salaries, applications, exams, news },
  noModel: 'No AI model is connected here',
  silentModel: 'The AI model is not answering now',
  fromRecords: 'this comes from the records',
  otherOpenings: ['Without an AI model, this is what the records say.'],
  noTeam: 'The team of experts needs an AI model, and there is none now',
  noFiles: 'Only an AI model could read your files, and there is none now',
  greeting: 'Hello, Captain!',
  abilities: `From the records I can answer:${bullets([
    'which posts suit you, and whether a certain one does',
    'what each rank is paid now',
    'when your papers expire, and what is missing for the next rank',
    'how your applications stand',
    'your exams and mock interviews',
    'the latest maritime news',
  ])}`,
  unreachable: 'The records cannot be read now; please ask again in a moment.',
  aboutCv:
    'Your CV is made on the profile page, under “CV Oluştur”. First complete experience, education and languages in the tab “Profil & CV”: it is written from them.',
  aboutInterviews:
    'Prepare with the mock interview “Mülakat Provası”, also in English: real questions for your rank, a score and an example answer. A new chat shows it at the top.',
  aboutFiles:
    'Your official papers go to “Resmi Belgelerim” on the profile page. Pictures and documents for this chat are added with the + beside the line you write on; to read them, an AI model has to be connected.',
  aboutRights:
    'I cannot decide about unpaid wages or contracts. Keep your contract and payslips and ask the company in writing; if that does not help, turn to your union, the harbour master or a lawyer.',
  aboutPay:
    'The calculator “Maaş Pusulası” works out leave pay and part months: give it your salary and the days. A new chat shows it at the top.',
};
