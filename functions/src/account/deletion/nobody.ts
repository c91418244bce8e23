import { NOBODY } from '@/utils/nobody';

/** What else is known of a player or a member wherever one is shown. */
const PERSONAL = new Set(['photoURL', 'rank', 'vessel', 'companyUid', 'companyName']);

const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/**
 * The same data without the person: cards such as `{ uid, name, photoURL }` and pairs such as `whiteUid` and `whiteName`
 * become nobody's, wherever they stand.
 */
export function withoutPerson<Data>(data: Data, uid: string): Data {
  const forget = (value: unknown): unknown => {
    if (value === uid) return NOBODY.uid;
    if (Array.isArray(value)) return value.map(forget);
    if (!isPlainObject(value)) return value;
    const isOwnCard = value.uid === uid;
    return Object.fromEntries(
      Object.entries(value).map(([field, content]) => {
        const owner = /^(.+)Name$/.exec(field)?.[1];
        if (field === 'name' ? isOwnCard : owner && value[`${owner}Uid`] === uid) return [field, NOBODY.name];
        return [field, isOwnCard && PERSONAL.has(field) ? null : forget(content)];
      }),
    );
  };
  return forget(data) as Data;
}
