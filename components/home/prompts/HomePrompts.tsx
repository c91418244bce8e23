import { useTour } from '@/components/core/tour/useTour';
import { onDemand } from '@/components/ui/onDemand';
import type { Profile, SessionUser } from '@/services/account/accountDocument';
import { quietly } from '@/utils/quietly';
import type { FirstVisitDialogProps } from './FirstVisitDialog';
import { useFirstVisitPrompts } from './useFirstVisitPrompts';

const FirstVisitDialog = onDemand<FirstVisitDialogProps>(() => import('./FirstVisitDialog'));
const ReviewPrompt = onDemand(() => import('@/components/core/review/ReviewPrompt'));

/** Nobody is asked for a review in the first days. */
const ACQUAINTANCE = 3 * 86_400_000;

/** What the device remembers of an account, before the sign-in is confirmed, does not tell when it was made. */
function isAcquainted(user: SessionUser | null) {
  const createdAt = user && 'metadata' in user && user.metadata.creationTime;
  return Boolean(createdAt) && Date.now() - Date.parse(createdAt as string) > ACQUAINTANCE;
}

export type HomePromptsProps = { user: SessionUser | null; account: Profile | null };

/** What the home asks by itself: two questions on the first visit, later one for a review. */
export default function HomePrompts({ user, account }: HomePromptsProps) {
  const { prompt, askForAvailability, endPrompts } = useFirstVisitPrompts(FirstVisitDialog.preload);
  const { active: isTouring } = useTour();

  const setAvailability = async (isAvailable: boolean) => {
    if (!account || isAvailable === (account.availableForWork !== false)) return;
    const { changeAvailability } = await import('@/services/profile/changeAvailability');
    await changeAvailability(account.uid, isAvailable);
  };
  return (
    <>
      {prompt && (
        <FirstVisitDialog
          open
          onClose={endPrompts}
          prompt={prompt}
          onNext={askForAvailability}
          onAvailability={(isAvailable) => setAvailability(isAvailable).catch(quietly)}
        />
      )}
      <ReviewPrompt
        eligible={isAcquainted(user)}
        blocked={prompt !== null || isTouring}
        userId={user?.uid}
        userData={account}
      />
    </>
  );
}
