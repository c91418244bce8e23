import { mayEnter } from '@/components/core/companyPlaces';
import { useAuthData } from '@/components/core/useAuth';
import { useRouter } from '@/router';

/** What a press on the way to that screen does; undefined when the account may not enter it. */
export type LeaveFor = (address: string) => (() => void) | undefined;

/** Closes the window and goes on to another screen. */
export function useLeaveFor(close: () => void): LeaveFor {
  const router = useRouter();
  const { userData } = useAuthData();
  return (address) => {
    if (!userData || !mayEnter(userData, address)) return;
    return () => {
      close();
      router.push(address);
    };
  };
}
