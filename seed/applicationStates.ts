import type { Application } from '@/services/applications/application';
import type { NewDocument } from '@/services/storedDocument';
import { dateInDays, daysAgo, timeInDays } from './dates';
import { asTyped, type Job } from './jobs';

type Fields = NewDocument<Application>;

const slot = (days: number, hour: string) => `${dateInDays(days)} ${hour}`;

/** What the company's request for an interview writes. */
const request = (days: number): Fields => ({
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
    location: 'https://gorusme.example/keldo',
    dates: [slot(4, '10:00'), slot(5, '14:30')],
    reviewer: 'Personel Müdürü',
    requirements: { seamanBook: true, passport: true, healthReport: false, stcw: true },
  },
});

const accepted = (days: number): Fields => ({
  ...request(days),
  acceptedAt: daysAgo(days - 1),
  acceptedDate: slot(4, '10:00'),
  applicationLocked: true,
});

const invitation = (job: Job): Fields => ({
  source: 'pool_invite',
  inviteNote: `${job.ship.name} için profilinizi çok beğendik. Kısa bir görüşme yapmak isteriz.`,
  initiatedBy: 'company',
  contactUnlocked: false,
  applicationLocked: false,
  reminderSent: false,
  requestedAt: daysAgo(1),
  ttlExpiry: timeInDays(2),
});

const questions: Fields = {
  interviewTemplate: '',
  customQuestions: [
    'Son kontratında en zor operasyon hangisiydi, nasıl çözdün?',
    'Fırtınalı havada vardiyada önceliğin ne olur?',
    'En erken ne zaman katılabilirsin?',
  ],
  culturalMatrix: {
    dryShip: true,
    mixedCrew: false,
    longContract: true,
    nightShift: false,
    remoteRoutes: false,
  },
  interviewLaunchedAt: daysAgo(1),
};

const joining = ({ ship }: Job): Fields => ({
  opShip: ship.name,
  opPort: 'Ambarlı',
  opDate: dateInDays(9),
  opContractUrl: '',
});

/** Every way in which an application can stand, with the fields that lead there. */
export const fieldsByState = (job: Job) =>
  ({
    pending: { status: 'pending' },
    viewed: {
      status: 'pending',
      pipelineStage: 'incelendi',
      lastViewedNotifAt: daysAgo(2),
      updatedAt: daysAgo(2),
    },
    stamped: {
      status: 'pending',
      candidateVisibleStamp: 'vessel_review',
      candidateVisibleStampAt: daysAgo(1),
      updatedAt: daysAgo(1),
    },
    requested: { status: 'interview_requested', ...request(1) },
    invited: { ...invitation(job), status: 'interview_requested' },
    invitationAccepted: {
      ...invitation(job),
      ...{ status: 'candidate_accepted', applicationLocked: true, acceptedAt: daysAgo(0.2) },
    },
    invitationSettled: {
      ...invitation(job),
      ...accepted(2),
      ...{ status: 'interview_confirmed', companyConfirmedAt: daysAgo(0.5), agreedDate: slot(4, '10:00') },
    },
    invitationDeclined: {
      ...invitation(job),
      ...{ status: 'rejected_by_candidate', rejectedAt: daysAgo(0.5) },
    },
    invitationLapsed: { ...invitation(job), status: 'timed_out', ttlExpiry: timeInDays(-1) },
    accepted: { status: 'candidate_accepted', ...accepted(2) },
    rescheduled: {
      status: 'reschedule_requested',
      ...request(2),
      suggestedDate: 'Pazartesi 16:00',
      suggestedAt: daysAgo(1),
    },
    confirmed: {
      status: 'interview_confirmed',
      ...accepted(5),
      companyConfirmedAt: daysAgo(3),
      agreedDate: slot(4, '10:00'),
    },
    questioned: { status: 'async_interview', ...questions },
    answered: {
      status: 'interview_submitted',
      ...questions,
      interviewAnswers: {
        q_0: 'Limanda vinç arızasıydı; yükü güverte vinciyle bölerek tamamladık.',
        q_1: 'Önce emniyet ve rota, sonra kaptana haber.',
        q_2: 'İki hafta içinde.',
      },
      answeredAt: daysAgo(0.5),
    },
    offered: {
      status: 'offer_sent',
      offerSalary: asTyped(job.opening.dollars),
      offerCurrency: 'USD',
      offerDuration: String(job.months),
      offerVessel: job.ship.name,
      offerNote: 'Katılış bileti ve vize işlemleri bize ait.',
    },
    agreed: { status: 'IN_PROCESS', offerAcceptedAt: daysAgo(1) },
    called: { status: 'approved', updatedAt: daysAgo(1), ...joining(job) },
    joined: {
      status: 'joined',
      candidateJoined: true,
      joinedAt: daysAgo(6),
      ...joining(job),
      opDate: dateInDays(-6),
    },
    refused: { status: 'rejected', updatedAt: daysAgo(3) },
    declined: { status: 'rejected_by_candidate', contactUnlocked: false, rejectedAt: daysAgo(2) },
    lapsed: { status: 'timed_out', ...request(6) },
    cancelled: { status: 'company_cancelled', ...request(5) },
    withdrawn: { status: 'withdrawn_by_candidate' },
  }) satisfies Record<string, Fields>;
export type State = keyof ReturnType<typeof fieldsByState>;
