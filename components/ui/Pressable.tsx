import type { AnchorHTMLAttributes, ComponentPropsWithRef } from 'react';
import { Link } from '@/router';

export type PressableProps = ComponentPropsWithRef<'button'> & {
  /** Makes it a link: an address of ours, or a whole one ("https:", "mailto:", "tel:"). */
  href?: string;
  /** At work: keeps the keyboard's place but answers no press. */
  busy?: boolean;
};

const WHOLE_ADDRESS = /^[a-z]+:/i;

/** A button or a link, bare. What can be pressed is built on it, so that busy and disabled mean the same everywhere. */
export function Pressable({ href, busy, disabled, type = 'button', onClick, ...rest }: PressableProps) {
  if (href && !busy && !disabled) {
    const link = { ...rest, onClick } as AnchorHTMLAttributes<HTMLAnchorElement>;
    if (!WHOLE_ADDRESS.test(href)) return <Link href={href} {...link} />;
    const newTab = href.startsWith('http') ? { target: '_blank', rel: 'noopener' } : undefined;
    return <a href={href} {...newTab} {...link} />;
  }
  return (
    <button
      type={type}
      disabled={disabled}
      aria-busy={busy || undefined}
      aria-disabled={busy || undefined}
      // A busy submit button must not send the form again, by Enter neither.
      onClick={busy ? (e) => e.preventDefault() : onClick}
      {...rest}
    />
  );
}
