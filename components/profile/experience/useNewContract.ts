import { useDraft } from '@/components/core/useDraft';
import type { ExperienceEntry } from '@/utils/profile/experience';
import { digitsOf } from '@/utils/text/digitsOf';
import { joinFilled } from '@/utils/text/joinFilled';

const EMPTY = {
  company: '',
  vesselName: '',
  position: '',
  vesselType: '',
  vesselGT: '',
  engineKW: '',
  duration: '',
};
export type ContractDraft = typeof EMPTY;

/** The rest may stay empty. */
const NEEDED = { company: 'şirket', position: 'pozisyon', duration: 'süre' } as const;

/** The contract that is being typed: it waits in its fields, on whichever screen they stand. */
export const useNewContract = () => useDraft('contract', EMPTY, { lasting: true });

export const contractOf = (draft: ContractDraft): ExperienceEntry =>
  Object.fromEntries(
    Object.entries({ ...draft, duration: digitsOf(draft.duration) }).flatMap(([field, text]) =>
      text.trim() ? [[field, text.trim()]] : [],
    ),
  );

export const missingIn = (entry: ExperienceEntry) =>
  (Object.keys(NEEDED) as (keyof typeof NEEDED)[]).filter((field) => !entry[field]);

export const namesOfMissing = (entry: ExperienceEntry) =>
  joinFilled(
    missingIn(entry).map((field) => NEEDED[field]),
    ', ',
  );

/** What is asked about before it goes. */
export const nameOfContract = ({ position, vesselName, company, lastCompany }: ExperienceEntry) =>
  joinFilled([position, vesselName, company || lastCompany], ' · ');
