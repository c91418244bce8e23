import { useRouter } from '@/router';

/** Back, or to `fallback` when nothing lies before this page. */
export function useGoBack(fallback: string) {
  const router = useRouter();
  return () => (router.canGoBack() ? router.back() : router.replace(fallback));
}
