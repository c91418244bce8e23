import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { failureText } from '@/services/logging/failureText';
import type { Ship } from '@/services/ships/ship';
import { shipInPost } from '@/utils/ships/shipInPost';
import type { AssistantMessage } from './assistantMessage';

const TIME_LIMIT = 180_000;

type Wanted = {
  ship: Ship;
  /** One for each post. */
  positions: readonly string[];
  companyName: string;
};

/** Has posts written for a ship, to read, change and publish. */
export async function draftPosts({ ship, positions, companyName }: Wanted): Promise<AssistantMessage> {
  try {
    const { callFunction } = await import('@/services/backend/callFunction');
    const drafts = await callFunction<Partial<JobPost>[]>(
      'generateBatchJobAds',
      { missingPositions: positions, shipName: ship.name, shipType: ship.type, companyName },
      TIME_LIMIT,
    );
    return {
      sender: 'ai',
      type: 'job_cards',
      text: tx('{jobsWithPhotosSayisi} ilan oluşturuldu. Önizleyin ve onaylayın:', {
        jobsWithPhotosSayisi: drafts.length,
      }),
      jobCards: drafts.map((draft) => ({ ...draft, ...shipInPost(ship) })),
    };
  } catch (error) {
    const text = tx('İlan oluşturulamadı: {message}', { message: failureText(error) });
    return { sender: 'ai', type: 'text', text };
  }
}
