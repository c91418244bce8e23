import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Cv } from '@/services/cv/cv';
import type { JobPost } from '@/services/jobs/jobPost';
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import { cvWording } from '../assistants/writing/cvWording';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';
import { cvFacts, lacksPapers, missingIn } from './cvFacts';

const LIMIT = {
  action: 'generateCV',
  times: 40,
  per: DAY,
  message: 'Bugünkü CV oluşturma hakkınız doldu. Lütfen yarın tekrar deneyin.',
};

const MISSING_PAPERS = ['Gemiadamı cüzdanı', 'Yeterlilik belgesi', 'STCW sertifikaları'];

function readRequest(data: unknown) {
  const { userProfile, jobId } = (data ?? {}) as Record<string, unknown>;
  if (!userProfile || typeof userProfile !== 'object') throw invalid('Profil bilgisi eksik.');
  const isId = typeof jobId === 'string' && canBeDocumentId(jobId);
  return { profile: userProfile as Record<string, unknown>, jobId: isId ? jobId : null };
}

async function readPost(jobId: string | null) {
  const post = jobId && (await db.doc(`jobs/${jobId}`).get()).data();
  return (post || null) as JobPost | null;
}

/** Without name and contact data: the model needs neither. */
const toWord = (cv: Cv, { goal, bio }: AccountDocument) => ({
  rank: cv.cvTitle,
  goal,
  ownWords: [cv.personalInfo?.summary, bio],
  experience: cv.experience,
  seaService: cv.seaService,
  competences: cv.competencyDocuments?.map((competency) => competency.function || competency.stcwRule),
  certificates: cv.approvedTrainingCertificates?.map(({ name }) => name),
  education: cv.education,
  skills: cv.skills,
});

const aboutPost = ({ title, position, vesselType, voyageRegion, description, requirements }: JobPost) => ({
  title,
  position,
  vesselType,
  voyageRegion,
  description,
  requirements,
});

/** Writes the caller's CV, for one post if wanted. The facts are the caller's own; a model only adds words. */
export const generateCV = callable(readRequest, async ({ profile, jobId }, caller): Promise<Cv> => {
  if (caller.role !== 'candidate')
    throw new HttpsError('permission-denied', 'CV oluşturma yalnızca denizci hesapları içindir.');
  if (lacksPapers(profile, caller.account)) return { requiresGemiadami: true, missingFields: MISSING_PAPERS };
  await countUse(LIMIT, caller.uid);

  const post = await readPost(jobId);
  const facts = cvFacts(profile, caller.account);
  const wording = await cvWording(toWord(facts, caller.account), post && aboutPost(post));
  const cv = wording ? withWords(facts, wording) : facts;
  const targetPosition = post?.position || post?.title;
  return { ...cv, ...(targetPosition && { targetPosition }), missingFields: missingIn(cv) };
});

type Wording = NonNullable<Awaited<ReturnType<typeof cvWording>>>;

const withWords = (cv: Cv, { summary, responsibilities, softSkills }: Wording): Cv => ({
  ...cv,
  personalInfo: { ...cv.personalInfo, summary: summary || cv.personalInfo?.summary },
  experience: cv.experience?.map((job, index) => ({ ...job, responsibilities: responsibilities[index] })),
  skills: softSkills.length ? { ...cv.skills, soft: softSkills } : cv.skills,
});
