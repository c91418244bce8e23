import type { BoardPerson } from './BoardCard';

export type BoardColumn = {
  id: string;
  title: string;
  /** Of the dot before the title. */
  dot: string;
  /** On phones the column has a colour of its own: its title, its ground in either scheme. */
  color: string;
  bg: string;
  darkBg: string;
  people: readonly BoardPerson[];
};
