import { useCallback, useState } from 'react';
import { isFreeMoment } from '@/components/core/isFreeMoment';
import { useTour } from '@/components/core/tour/useTour';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { useQuietMoment } from '@/components/core/useQuietMoment';
import { useOnline } from '@/components/ui/lists/useOnline';
import { useFocusEffect } from '@/router';
import { deviceStore } from '@/services/deviceStore';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';

export type FirstVisitPrompt = 'google-link' | 'availability';

/** "true" under its key says that a prompt had its answer on this device. */
const ANSWERED: Record<FirstVisitPrompt, string> = {
  'google-link': '@keldo_google_link_dismissed',
  availability: '@keldo_availability_explained',
};
const isOpenQuestion = (prompt: FirstVisitPrompt) => !deviceStore.read(ANSWERED[prompt]);
const dueAvailability = () => (isOpenQuestion('availability') ? 'availability' : null);
export const rememberAnswer = (prompt: FirstVisitPrompt) => deviceStore.write(ANSWERED[prompt], 'true');

/** Milliseconds between two looks whether the moment is a good one. */
const LOOK = 250;

/** Once per page, whoever signs in on it. */
let hasAsked = false;

/** The two things that a new seafarer is asked on the home, one after the other. `preload` fetches their window. */
export function useFirstVisitPrompts(preload: () => Promise<void>) {
  const profile = useOwnProfile();
  const { active: isTouring } = useTour();
  const isQuiet = useQuietMoment() && !isTouring;
  const isOnline = useOnline(); // without a connection no account can be linked
  const [prompt, setPrompt] = useState<FirstVisitPrompt | null>(null);
  const isSeafarer = profile !== null && !isCompanyRole(profile.role);
  const hasGoogle = profile?.providerData?.some(({ providerId }) => providerId === 'google.com');

  const askForAvailability = useCallback(() => setPrompt(dueAvailability()), []);
  const endPrompts = useCallback(() => setPrompt(null), []);
  useFocusEffect(() => {
    if (!isSeafarer || !isQuiet || !isOnline || hasAsked) return;
    const first = !hasGoogle && isOpenQuestion('google-link') ? 'google-link' : dueAvailability();
    if (!first) {
      hasAsked = true;
      return;
    }
    // A window that were still on its way at a free moment would come over whatever was opened meanwhile.
    let isHere = false;
    preload().then(
      () => (isHere = true),
      quietly, // without a connection it is for another visit
    );
    const timer = setInterval(() => {
      if (!isHere || !isFreeMoment()) return;
      clearInterval(timer);
      hasAsked = true;
      setPrompt(first);
    }, LOOK);
    return () => clearInterval(timer);
  }, [isSeafarer, isQuiet, isOnline, hasGoogle, preload]);
  // A hidden screen's dialog would lie over the next one.
  useFocusEffect(() => endPrompts, [endPrompts]);

  return { prompt, askForAvailability, endPrompts };
}
