import { readTime } from './dates/readTime';
import { turkishDay } from './dates/turkishDay';

/**
 * What others have stored may be anything: their programs are not ours. A shape says what a value is where it fits, and
 * undefined where not. A document is brought into its shape once, where it enters, so that no screen has to doubt it.
 */
export type Shape = (stored: unknown) => unknown;

type Fields = { readonly [field: string]: unknown };

/** Neither a list nor something of the database's own. */
const isMap = (stored: unknown): stored is Fields =>
  typeof stored === 'object' && stored !== null && Object.getPrototypeOf(stored) === Object.prototype;

/** What fits in a map or list; the rest is dropped. */
const entriesIn = (stored: Fields, shapeOf: (field: string) => Shape) =>
  Object.fromEntries(
    Object.entries(stored).flatMap(([field, value]) => {
      const fitting = shapeOf(field)(value);
      return fitting === undefined ? [] : [[field, fitting]];
    }),
  );

export const asStored: Shape = (stored) => stored;

/** As a count, a length of time. */
export const asFigure: Shape = (stored) => (Number.isFinite(stored) ? stored : undefined);

export const asFlag: Shape = (stored) => (typeof stored === 'boolean' ? stored : undefined);

/** Figures as well, and of a moment its day. */
export const asText: Shape = (stored) => {
  if (typeof stored === 'string') return stored;
  if (typeof stored === 'number') return Number.isFinite(stored) ? String(stored) : undefined;
  const time = readTime(stored);
  return time === null ? undefined : turkishDay(time);
};

export const asList =
  (of: Shape): Shape =>
  (stored) =>
    Array.isArray(stored) ? stored.map(of).filter((one) => one !== undefined) : undefined;

/** Under whatever names. */
export const asMap =
  (of: Shape): Shape =>
  (stored) =>
    isMap(stored) ? entriesIn(stored, () => of) : undefined;

/** Texts but for the named fields. */
export const asFields =
  (named: { readonly [field: string]: Shape } = {}, rest = asText): Shape =>
  (stored) =>
    isMap(stored)
      ? entriesIn(stored, (field) => (Object.hasOwn(named, field) ? named[field]! : rest))
      : undefined;

/**
 * Whether these fields of an entry can be shown. For who writes a list back, and so must not lose what a shape would
 * leave out.
 */
export const hasPlain =
  (...fields: string[]) =>
  (entry: unknown) =>
    isMap(entry) && fields.every((field) => typeof (entry[field] ?? '') !== 'object');

type StoredDocument = { data(options?: object): object };

/** For `withConverter`, in the interface and on the server: the documents of a list come in this shape. */
export const arrivingAs = <Document extends object>(shape: Shape) => ({
  toFirestore: (document: Document) => document,
  fromFirestore: (stored: StoredDocument, options?: object) => shape(stored.data(options)) as Document,
});
