/*
 * Keeps what is typed for new list entries in lasting drafts and, on request, moves the complete
 * ones into the profile's lists. useNewEntries returns a function that takes the current lists and
 * gives back the extended ones, a text on what was left out, and a way to undo the clearing. It
 * stores nothing itself: the caller saves lists and calls putBack if the drafts should return.
 */
import { useDraft } from '@/components/core/useDraft';
import { contractOf, namesOfMissing, useNewContract } from '@/components/profile/experience/useNewContract';
import type { CareerForm } from '@/services/profile/careerProfile';
import { joinFilled } from '@/utils/text/joinFilled';

const NO_SKILL = { text: '' };
/**
 * The level is preset, so the name alone tells whether a language has been entered.
 */
const NO_LANGUAGE = { name: '', level: 'B1' };
const NO_CERTIFICATE = { name: '', url: '' };

/** They wait in their fields until they are added. */
export const useNewSkill = () => useDraft('skill', NO_SKILL, { lasting: true });
export const useNewLanguage = () => useDraft('language', NO_LANGUAGE, { lasting: true });
export const useNewCertificate = () => useDraft('certificate', NO_CERTIFICATE, { lasting: true });

type Lists = Pick<CareerForm, 'experience' | 'skills' | 'languages' | 'certificates'>;

/** What stands in the fields of the lists and has not been added to them. */
export function useNewEntries() {
  const drafts = {
    experience: useNewContract(),
    skills: useNewSkill(),
    languages: useNewLanguage(),
    certificates: useNewCertificate(),
  };

  /** Takes what is complete into the lists. The rest stays in its fields; `left` tells what it lacks. */
  return (form: Lists) => {
    // Holds just the fields that gained an entry; the others stay absent, so a caller can tell
    // which lists changed.
    const lists: Partial<Lists> = {};
    const left: string[] = [];
    const putBack: (() => void)[] = [];
    const take = <Field extends keyof Lists>(field: Field, entry: Lists[Field][number]) => {
      // The draft is taken out before forget empties it, as putBack needs the old content.
      const { draft, ...fields } = drafts[field] as ReturnType<typeof useDraft<object>>;
      // A new array is built, so the form's list is not altered: ['a'] with the entry 'b' gives
      // ['a', 'b'].
      lists[field] = [...form[field], entry] as Lists[Field];
      fields.forget();
      putBack.push(() => fields.putBack(draft));
    };

    const contract = contractOf(drafts.experience.draft);
    const missing = namesOfMissing(contract);
    // A contract with no details at all is passed over silently; one that is begun but incomplete
    // is named in left.
    if (!missing) take('experience', contract);
    else if (Object.keys(contract).length > 0) left.push(`İş deneyimi eklenmedi, eksik: ${missing}.`);

    const skill = drafts.skills.draft.text.trim();
    if (skill) take('skills', skill);

    const language = drafts.languages.draft;
    if (language.name) take('languages', language);

    const { name, url } = drafts.certificates.draft;
    // A name without a file reports "belgesi", a file without a name "adı", and with neither
    // nothing is said.
    if (name.trim() && url) take('certificates', { name, url });
    else if (name.trim() || url) left.push(`Sertifika eklenmedi, eksik: ${url ? 'adı' : 'belgesi'}.`);

    return {
      lists,
      left: joinFilled(left, ' '),
      putBack: () => {
        for (const back of putBack) back();
      },
    };
  };
}
