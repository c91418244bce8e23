import type { AccountDocument } from '@/services/account/accountDocument';
import { watchAccount } from '@/services/account/accountStore';
import type { LiveSource } from '@/services/backend/useLive';
import { codeOf } from '@/utils/errorFields';
import { accountInShape } from '@/utils/profile/accountInShape';
import { quietly } from '@/utils/quietly';

/** The server opens an account to a company shortly after their link was written, or after several seconds if it slept. */
const PAUSES = [2500, 5000, 10_000];

/** The account of a linked crew member, live; null while the company may not read it. */
export const linkedAccountSource: LiveSource<{ account: AccountDocument | null }> = {
  start: () => ({ account: null }),
  load: async () => (userUid, publish) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const watch = ([pause, ...others]: readonly number[]): (() => void) =>
      watchAccount(
        userUid,
        ({ document }) => document && publish({ account: accountInShape(document) }),
        (error) => {
          if (!pause || codeOf(error) !== 'permission-denied') return quietly(error);
          timer = setTimeout(() => {
            close = watch(others);
          }, pause);
        },
      );
    let close = watch(PAUSES);
    return () => {
      clearTimeout(timer);
      close();
    };
  },
};
