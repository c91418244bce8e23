import type { Timestamp } from 'firebase-admin/firestore';
import { dateInDays, daysAgo, timeInDays } from './dates';
import type { Document } from './document';
import { JOBS } from './jobs';
import { nameOf, SEAFARERS } from './seafarers';

interface Application {
  id: string;
  seafarer: string;
  job: string;
  days: number;
  score: number;
  state: Record<string, unknown>;
}

const slot = (days: number, hour: string) => `${dateInDays(days)} ${hour}`;

/** What the company's request for an interview writes. */
const request = (days: number) => ({
  initiatedBy: 'company',
  contactUnlocked: false,
  requestedAt: daysAgo(days),
  updatedAt: daysAgo(days),
  ttlExpiry: timeInDays(3 - days),
  reminderSent: false,
  applicationLocked: false,
  lockUntil: timeInDays(4),
  handshakeDetails: {
    type: 'online',
    location: 'https://gorusme.example/turkuaz',
    dates: [slot(4, '10:00'), slot(5, '14:30')],
    reviewer: 'Personel Müdürü',
    requirements: '',
  },
});

const STATES = {
  pending: () => ({ status: 'pending' }),
  viewed: () => ({
    status: 'pending',
    pipelineStage: 'incelendi',
    lastViewedNotifAt: daysAgo(2),
    updatedAt: daysAgo(2),
  }),
  requested: () => ({ status: 'interview_requested', ...request(1) }),
  accepted: () => ({
    status: 'candidate_accepted',
    ...request(2),
    acceptedAt: daysAgo(1),
    acceptedDate: slot(4, '10:00'),
    applicationLocked: true,
  }),
  confirmed: () => ({
    status: 'interview_confirmed',
    ...request(5),
    acceptedAt: daysAgo(4),
    companyConfirmedAt: daysAgo(3),
    acceptedDate: slot(4, '10:00'),
    agreedDate: slot(4, '10:00'),
  }),
  questions: () => ({
    status: 'async_interview',
    interviewTemplate: '',
    customQuestions: ['Son kontratında en zor yük operasyonu hangisiydi?', 'Ne zaman katılabilirsin?'],
    culturalMatrix: {
      dryShip: true,
      mixedCrew: false,
      longContract: true,
      nightShift: false,
      remoteRoutes: false,
    },
    interviewLaunchedAt: daysAgo(1),
  }),
  rejected: () => ({ status: 'rejected', updatedAt: daysAgo(3) }),
  joined: () => ({ status: 'joined', candidateJoined: true, joinedAt: daysAgo(6) }),
} satisfies Record<string, () => Record<string, unknown>>;

const APPLICATIONS: [
  seafarer: string,
  job: string,
  state: keyof typeof STATES,
  days: number,
  score: number,
][] = [
  ['adakiyi', 'turkuazpusulaJob4', 'requested', 3, 92],
  ['adakiyi', 'poyrazkapisiJob2', 'viewed', 4, 71],
  ['adakiyi', 'incifeneriJob3', 'pending', 1, 64],
  ['adakiyi', 'yakamozkiyiJob5', 'rejected', 12, 48],
  ['boracapa', 'turkuazpusulaJob1', 'confirmed', 9, 95],
  ['kaanfener', 'turkuazpusulaJob2', 'accepted', 4, 88],
  ['dorukpervane', 'turkuazpusulaJob2', 'pending', 2, 61],
  ['barispruva', 'turkuazpusulaJob3', 'questions', 5, 90],
  ['tunaguverte', 'turkuazpusulaJob3', 'pending', 1, 55],
  ['egehalat', 'turkuazpusulaJob3', 'joined', 20, 84],
  ['nehirsamandira', 'turkuazpusulaJob5', 'viewed', 7, 86],
  ['selinyelken', 'turkuazpusulaJob4', 'pending', 0, 67],
  ['gokceufuk', 'martiburnuJob4', 'pending', 1, 89],
  ['deryamercan', 'poyrazkapisiJob4', 'requested', 3, 93],
  ['yagmuriskele', 'incifeneriJob1', 'pending', 4, 77],
  ['meltemkoy', 'martiburnuJob1', 'pending', 8, 52],
];

const applications = (): Application[] =>
  APPLICATIONS.map(([seafarer, job, state, days, score]) => ({
    id: `${seafarer}${job}`,
    ...{ seafarer, job, days, score },
    state: STATES[state](),
  }));

export function applicationsOf(jobId: string): { count: number; latest?: Timestamp } {
  const days = APPLICATIONS.filter(([, job]) => job === jobId).map(([, , , age]) => age);
  return days.length ? { count: days.length, latest: daysAgo(Math.min(...days)) } : { count: 0 };
}

export const applicationDocuments = (): Document[] =>
  applications().map(({ id, seafarer, job: jobId, days, score, state }) => {
    const candidate = SEAFARERS.find(({ uid }) => uid === seafarer)!;
    const job = JOBS.find((post) => post.id === jobId)!;
    return [
      `applications/${id}`,
      {
        jobId,
        jobTitle: job.title,
        companyUid: job.companyUid,
        companyName: job.companyName,
        candidateUid: seafarer,
        candidateName: nameOf(candidate),
        appliedAt: daysAgo(days),
        matchScore: score,
        ...state,
      },
    ];
  });
