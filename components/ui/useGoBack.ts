import { useRouter } from '@/router';

/** To a page that this one may have been opened from: back where it lies right below, else in this one's place. */
export function useReturnTo() {
  const router = useRouter();
  return (path: string) => {
    const { entries, current } = router;
    const below = entries.at(-2);
    const liesBelow = below?.match.pathname === path && below.index === current.index - 1;
    return liesBelow ? router.back() : router.replace(path);
  };
}

/** Back, or to `fallback` when nothing lies before this page. */
export function useGoBack(fallback: string) {
  const router = useRouter();
  return () => (router.canGoBack() ? router.back() : router.replace(fallback));
}
