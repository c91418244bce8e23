import { aktifDil, type Dil, kayitliDiliOku } from '@/i18n/aktifDil';
import { dilTercihiniKaydet } from '@/i18n/dilTercihiniKaydet';
import { reloadPage } from '@/services/reloadPage';
import { quietly } from '@/utils/quietly';
import { waitAtMost } from '@/utils/waitAtMost';

const PATIENCE = 2_000;

/** Notes the language on a company or staff account. Never fails and never takes longer than two seconds. */
export async function dilSunucuyaYaz(uid: string, kod: Dil): Promise<void> {
  try {
    await waitAtMost(
      import('./accountStore').then((store) => store.writeLanguage(uid, kod)),
      PATIENCE,
    );
  } catch (error) {
    // The language guard writes it at the next start.
    quietly(error);
  }
}

/** Changes the language by loading the page again. Tells whether that has begun. */
export async function dilDegistir(kod: Dil, uid?: string): Promise<boolean> {
  if (kod === aktifDil()) return false;
  await dilTercihiniKaydet(kod);
  if (uid) await dilSunucuyaYaz(uid, kod);

  const isStored = kayitliDiliOku() === kod;
  const address = new URL(location.href);
  address.searchParams.delete('lang');
  address.searchParams.delete('dil');
  if (!isStored) address.searchParams.set('lang', kod);

  // Not location.replace: with a "#" in the address it would only scroll.
  history.replaceState(history.state, '', address);
  reloadPage();
  return true;
}
