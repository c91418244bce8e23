/** Where a seafarer's profile is filled in. */
export const PROFILE = '/(app)/profile';
export const CV_EDITOR = '/(app)/career?tab=edit';

/** Cards of the editor that an address may bring into view. */
export type CvCard = 'registry' | 'certificates' | 'experience' | 'education' | 'goal' | 'skills';
export const cvCardAddress = (card: CvCard) => `${CV_EDITOR}&card=${card}`;
