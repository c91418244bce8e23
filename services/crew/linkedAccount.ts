import type { AccountDocument } from '@/services/account/accountDocument';
import { watchAccount } from '@/services/account/accountStore';
import type { LiveSource } from '@/services/backend/useLive';
import { codeOf } from '@/utils/errorFields';
import { accountInShape } from '@/utils/profile/accountInShape';
import { quietly } from '@/utils/quietly';

/** The server opens an account to a company shortly after their link was written. */
const GRANTED_WITHIN = 2500;

/** The account of a linked crew member, live; null while the company may not read it. */
export const linkedAccountSource: LiveSource<{ account: AccountDocument | null }> = {
  start: () => ({ account: null }),
  load: async () => (userUid, publish) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const watch = (fail: (error: Error) => void) =>
      watchAccount(
        userUid,
        ({ document }) => document && publish({ account: accountInShape(document) }),
        fail,
      );
    let close = watch((error) => {
      if (codeOf(error) !== 'permission-denied') return;
      timer = setTimeout(() => {
        close = watch(quietly);
      }, GRANTED_WITHIN);
    });
    return () => {
      clearTimeout(timer);
      close();
    };
  },
};
