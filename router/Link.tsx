import type { AnchorHTMLAttributes, MouseEvent } from 'react';
import { useFocusEffect } from './focus';
import { preload } from './modules';
import { useRouter } from './router';

type LinkProps = { href: string } & Omit<AnchorHTMLAttributes<HTMLAnchorElement>, 'href'>;

/** An ordinary link to a screen of this interface; its code is fetched as soon as the pointer is over it. */
export function Link({ href, onClick, ...rest }: LinkProps) {
  const router = useRouter();
  const open = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event);
    const elsewhere = event.metaKey || event.ctrlKey || event.shiftKey || event.altKey || event.button !== 0;
    if (event.defaultPrevented || elsewhere) return;
    event.preventDefault();
    router.push(href);
  };
  return <a {...rest} href={href} onPointerEnter={() => preload(href).catch(() => {})} onClick={open} />;
}

export function Redirect({ href }: { href: string }) {
  const router = useRouter();
  // Not once the visitor has gone on from here.
  useFocusEffect(() => void router.replace(href), [router, href]);
  return null;
}
