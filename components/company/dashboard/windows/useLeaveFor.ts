import { useRouter } from '@/router';

/** Closes the window and goes on to another screen. */
export function useLeaveFor(close: () => void) {
  const router = useRouter();
  return (address: string) => {
    close();
    router.push(address);
  };
}
