import { createElement, Fragment, type ReactNode } from 'react';
import { tx } from './tx';

/** `tx` for texts that hold links or bold runs: elements stand where their `{name}` stands. */
export function txj(text: string, params: Readonly<Record<string, ReactNode>>): ReactNode {
  const plain: Record<string, string | number> = {};
  for (const [name, value] of Object.entries(params))
    if (typeof value === 'string' || typeof value === 'number') plain[name] = value;
  const pieces = tx(text, plain)
    .split(/(\{[A-Za-z0-9_]+\})/)
    .filter((piece) => piece !== '')
    .map((piece) => {
      const name = piece.slice(1, -1);
      return piece.startsWith('{') && Object.hasOwn(params, name) ? params[name] : piece;
    });
  return createElement(Fragment, null, ...pieces);
}
