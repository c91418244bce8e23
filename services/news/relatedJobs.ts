import { queryPlainly } from '@/services/backend/plainRequests';
import type { JobPost } from '@/services/jobs/jobPost';

/** The titles whose first word leads from a category to posts. */
const CATEGORY_JOB_KEYWORDS: Record<string, readonly string[]> = {
  Kaza: ['Emniyet Subayı', 'Güverte Zabiti', 'Kaptan'],
  Mevzuat: ['ISM Yöneticisi', 'Liman İdaresi', 'Güverte Zabiti'],
  'İş Piyasası': ['Kaptan', 'Makine Zabiti', 'Tayfa'],
  Teknoloji: ['Elektro Teknisyen', 'Makine Zabiti', 'ETO'],
  Çevre: ['Emniyet Subayı', 'Güverte Zabiti'],
};
const GENERAL = ['Kaptan', 'Güverte Zabiti', 'Makine Zabiti'];

const ASKED = 3;
const SHOWN = 2;

const postsFor = (category: string | undefined, posts: readonly JobPost[]) => {
  const words = (CATEGORY_JOB_KEYWORDS[category ?? ''] ?? GENERAL).map((title) =>
    title.split(' ', 1)[0]!.toLowerCase(),
  );
  const fits = ({ position, title }: JobPost) => {
    const text = (position || title || '').toLowerCase();
    return words.some((word) => text.includes(word));
  };
  return posts.filter(fits).slice(0, SHOWN);
};

async function readPublishedJobs(): Promise<JobPost[]> {
  try {
    return (await queryPlainly({
      collection: 'jobs',
      conditions: [['status', '==', 'active']],
      limit: ASKED,
    })) as JobPost[];
  } catch {
    return (await import('@/services/jobs/rememberedJobs')).readRememberedJobs(ASKED);
  }
}

/** Posts that have to do with an article; none when they cannot be read. */
export const readRelatedJobs = async (category: string | undefined) =>
  postsFor(category, await readPublishedJobs().catch(() => []));
