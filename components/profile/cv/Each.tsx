import { createElement, Fragment, type ReactNode } from 'react';

type EachProps<Item> = { of: readonly Item[] | undefined; children: (item: Item) => ReactNode };

/** For lists that never change while they are shown, and whose entries may be alike: they need no keys. */
export const Each = <Item,>({ of = [], children }: EachProps<Item>) =>
  createElement(Fragment, null, ...of.map((item) => children(item)));
