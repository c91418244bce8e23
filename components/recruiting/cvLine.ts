/*
 * Turns the four lists of a CV extract into one line of counts. Each list that has entries gives
 * one translated part, and empty lists drop out instead of showing a zero.
 */
import { tx } from '@/i18n/tx';
import type { CvExtract } from '@/services/documents/accountFields';
import { joinFilled } from '@/utils/text/joinFilled';

/** What the stored CV tells, in figures; empty when that is nothing. */
export function cvLine({ cvExtract }: { cvExtract?: Partial<CvExtract> | null }): string {
  // A null or missing extract becomes an empty object, and a list it leaves out becomes [], so the
  // lengths below can be read.
  const { denizDeneyimi = [], karaDeneyimi = [], egitim = [], sertifikalar = [] } = cvExtract ?? {};
  return joinFilled(
    [
      denizDeneyimi.length > 0 && tx('{n} deniz deneyimi', { n: denizDeneyimi.length }),
      karaDeneyimi.length > 0 && tx('{n} kara deneyimi', { n: karaDeneyimi.length }),
      egitim.length > 0 && tx('{listeSayisi} eğitim', { listeSayisi: egitim.length }),
      sertifikalar.length > 0 && tx('{n} sertifika', { n: sertifikalar.length }),
    ],
    ' · ',
  );
}
