import type { AccountDocument } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { basvuruEksikleri } from '@/utils/applications/basvuruEksikleri';

/** Apply all the same, complete the profile first, or leave it. */
export type EksikKarari = 'yinede' | 'profil' | 'vazgec';
export type EksikSorusu = { job: Pick<JobPost, 'position'>; matchScore: number };

type Request = EksikSorusu & {
  user: AccountDocument;
  sor: (question: EksikSorusu) => Promise<EksikKarari>;
  profileGit: () => void;
};

/** Whether to go on with an application. Asks only when something is missing from the profile. */
export async function basvuruyaDevamEdilsinMi({ user, job, matchScore, sor, profileGit }: Request) {
  if (basvuruEksikleri(user, job, matchScore).length === 0) return true;
  const answer = await sor({ job, matchScore });
  if (answer === 'profil') profileGit();
  return answer === 'yinede';
}
