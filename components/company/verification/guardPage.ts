import { tx } from '@/i18n/tx';
import { onReload } from '@/services/reloadPage';
import { quietly } from '@/utils/quietly';

/**
 * Has the browser ask before it closes or reloads the page; whoever goes all the same loses the account, unless
 * the registration `goesOn`: papers on their way, or another tab, say that it is wanted.
 */
export function guardPage(uid: string, goesOn: () => boolean) {
  let removeNow = () => {};
  import('@/services/company/lastRequest')
    .then(({ prepareRemoval }) => prepareRemoval(uid))
    .then(
      (removal) => {
        removeNow = removal;
      },
      quietly, // the account stays, and its owner can go on with it
    );
  const ask = (event: BeforeUnloadEvent) => {
    event.preventDefault();
    event.returnValue = tx('Kayıt işlemini tamamlamadan ayrılmak üzeresiniz. Kayıt tamamlanmayacaktır!');
  };
  const leave = ({ persisted }: PageTransitionEvent) => {
    if (!persisted && !goesOn()) removeNow();
  };
  addEventListener('beforeunload', ask);
  addEventListener('pagehide', leave);
  const stopHearing = onReload(end);
  function end() {
    stopHearing();
    removeEventListener('beforeunload', ask);
    removeEventListener('pagehide', leave);
  }
  return end;
}
