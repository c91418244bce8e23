import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { shipsIn } from '@/utils/ships/shipNames';
import { type ApplicantGroup, INACTIVE_JOB_STATUSES } from './applicantGroups';
import { type Answer, askKeldoAssistant, messageOf } from './askKeldoAssistant';
import { type ActionData, type AssistantMessage, opensJobForm } from './assistantMessage';
import { buildApplicantsContext } from './buildApplicantsContext';
import { buildCompanyContext } from './companyContext';
import type { FleetView } from './fleetView';
import { asksForRanking } from './localReply';
import type { Work } from './StaffTalk';

/** For whom the assistant answers, as it stands at the moment of the question. */
export type Office = {
  /** Of the account that asks. */
  uid: string;
  companyUid: string;
  companyName: string;
  fleet: FleetView;
  /** As far as they are loaded. */
  jobs: readonly JobPost[];
  /** Opens the form for a new post. */
  openJobForm: (proposal: ActionData) => void;
};

export type Asked = {
  text: string;
  command: string;
  /** What stood before it. */
  said: readonly AssistantMessage[];
  answerId: string;
};

function jobPicker(groups: readonly ApplicantGroup[]): AssistantMessage {
  const jobs = groups.map(({ jobId, position, vessel, applicants }) => ({
    ...{ jobId, position, vessel },
    applicantCount: applicants.length,
  }));
  return {
    sender: 'ai',
    type: 'action_card',
    text: tx(
      'Sayın Yöneticim, {applicantsListSayisi} aktif ilanınızda toplam {totalApplicants} değerlendirilebilir başvuru var. Hangi pozisyon için aday değerlendirmesi istersiniz?',
      {
        applicantsListSayisi: jobs.length,
        totalApplicants: jobs.reduce((sum, { applicantCount }) => sum + applicantCount, 0),
      },
    ),
    actionData: { type: 'select_job_for_candidates', jobs },
  };
}

const contextOf = ({ companyName, fleet }: Office, applicantsList: readonly ApplicantGroup[]) => ({
  ...buildCompanyContext(companyName, fleet),
  applicantsList,
});

/** Who asks about one ship does not choose among the posts of all. */
function ofShipsIn(text: string, groups: readonly ApplicantGroup[]): readonly ApplicantGroup[] {
  const { ships } = shipsIn(
    text,
    groups.map(({ vessel }) => vessel),
  );
  return ships.length ? groups.filter(({ vessel }) => ships.includes(vessel)) : groups;
}

/** Answers what the device itself cannot. */
export async function answerCommand(
  { text, command, said, answerId }: Asked,
  office: Office,
  work: Work,
): Promise<AssistantMessage> {
  const groups = asksForRanking(command) ? ofShipsIn(text, await buildApplicantsContext(office)) : [];
  if (groups.length > 1) return jobPicker(groups);
  const question = { message: text, said, companyContext: contextOf(office, groups) };
  const answer = await askKeldoAssistant(question, { uid: office.uid, answerId, work });
  if (opensJobForm(answer) && !work.signal.aborted) office.openJobForm(answer.actionData!);
  return messageOf(answer);
}

function rankingOf({ text, actionData }: Answer): AssistantMessage {
  if (actionData?.type !== 'candidate_ranking')
    return { sender: 'ai', type: 'text', text: text || tx('Değerlendirme tamamlandı.') };
  return {
    ...{ sender: 'ai', type: 'action_card', actionData },
    text: text || actionData.shortText || tx('Aday değerlendirmesi hazır.'),
  };
}

/** Compares the applicants of one post; `withDecided`, also those about whom the company has decided. */
export async function answerAboutJob(
  { jobId, withDecided }: { jobId: string; withDecided: boolean },
  said: readonly AssistantMessage[],
  office: Office,
): Promise<AssistantMessage> {
  const job = office.jobs.find(({ id }) => id === jobId);
  const groups = await buildApplicantsContext({ ...office, jobId, withDecided });
  const group = groups.find((one) => one.jobId === jobId);
  if (!group) {
    const label = tx(job?.position || job?.title || 'Bu ilan');
    return {
      ...{ sender: 'ai', type: 'text' },
      text: tx('{label} ilanına henüz başvuru yok — değerlendirilecek aday bulunamadı.', { label }),
    };
  }
  const title = `${group.position}${group.vessel && ` — ${group.vessel}`}`;
  const state = INACTIVE_JOB_STATUSES.has(job?.status ?? '') ? ' (kapalı ilan)' : '';
  const message = `"${title}"${state} ilanı için ${group.applicants.length} başvuranı değerlendir ve en iyi adayları sırala.`;
  return rankingOf(await askKeldoAssistant({ message, said, companyContext: contextOf(office, [group]) }));
}
