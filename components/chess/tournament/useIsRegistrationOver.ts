import { useTimeUntil } from '@/components/chess/useTimeLeft';
import type { Tournament } from '@/services/chess/tournament';
import { readTime } from '@/utils/dates/readTime';

/** Nobody may join any more, though the tournament has not begun. */
export function useIsRegistrationOver({ status, registrationDeadline }: Tournament): boolean {
  const left = useTimeUntil(status === 'registration' ? readTime(registrationDeadline) : null);
  return left !== null && left <= 0;
}
