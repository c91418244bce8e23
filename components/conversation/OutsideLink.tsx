import type { ComponentPropsWithRef } from 'react';
import { openExternal } from '@/services/openExternal';

/** A link whose address comes from outside: it opens beside the interface, and only when it is a web page. */
export const OutsideLink = ({ href, ...rest }: ComponentPropsWithRef<'a'>) => (
  <a
    href={href}
    onClick={(event) => {
      event.preventDefault();
      openExternal(href);
    }}
    {...rest}
  />
);
