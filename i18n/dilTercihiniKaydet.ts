import { DEPO_ANAHTARI, type Dil } from './aktifDil';
import { writeLanguageFile } from './languageFile';

/** Remembers the choice on this device; failures are ignored. */
export async function dilTercihiniKaydet(kod: Dil): Promise<void> {
  try {
    localStorage.setItem(DEPO_ANAHTARI, kod);
  } catch {
    await writeLanguageFile(kod);
  }
}
