/** Where a seafarer's profile is filled in. */
export const PROFILE = '/(app)/profile';
export const CV_EDITOR = '/(app)/career?tab=edit';
