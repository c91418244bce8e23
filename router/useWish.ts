import { useEffectEvent } from 'react';
import { useFocusEffect } from './focus';
import { useRouter } from './router';
import { useParams } from './screen';

type Wish<Name extends string> = Record<Name, string>;

/**
 * What an address asks of its screen beyond showing it: "open this person", "create a post for that rank". `grant` is
 * called once at each arrival that names the first parameter, as soon as `isReady`. All of them are out of the address
 * then, so that neither a reload nor a return grants the wish again, and the next link with the same one works.
 */
export function useWish<Name extends string>(
  names: readonly [Name, ...Name[]],
  grant: (wish: Partial<Wish<Name>>) => void,
  isReady = true,
) {
  const router = useRouter();
  const asked = useParams<Wish<Name>>()[names[0]];
  const grantNow = useEffectEvent(() => {
    const { address, search, hash, params } = router.current.match;
    const query = new URLSearchParams(search);
    if (!query.has(names[0])) return;
    for (const name of names) query.delete(name);
    router.replace([address, query].filter(String).join('?') + hash);
    grant(params as Partial<Wish<Name>>);
  });
  useFocusEffect(() => {
    if (asked && isReady) grantNow();
  }, [asked, isReady]);
}
