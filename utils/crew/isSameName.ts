import { foldTurkish } from '../text/foldTurkish';

type Named = { name?: string };

const nameKey = ({ name = '' }: Named) => foldTurkish(name).trim().replace(/\s+/g, ' ');

/** As a reader would tell: whatever the case, the Turkish letters and the blanks. */
export const isSameName = (one: Named, other: Named) => nameKey(one) === nameKey(other);
