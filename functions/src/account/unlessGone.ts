import { codeOf } from '@/utils/errorFields';

/** For a step on a sign-in record that may have been deleted meanwhile. */
export const unlessGone = (error: unknown): undefined => {
  if (codeOf(error) !== 'auth/user-not-found') throw error;
};
