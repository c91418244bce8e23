import { Anchor } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useEntryRemoval } from '@/components/core/useEntryRemoval';
import { FormCard } from '@/components/ui/fields/FormCard';
import { storeProfileList } from '@/services/profile/storeProfileList';
import { type ExperienceEntry, readExperience } from '@/utils/profile/experience';
import { ExperienceForm } from './ExperienceForm';
import { ExperienceRow } from './ExperienceRow';
import { nameOfContract } from './useNewContract';

type WorkExperienceEditorProps = {
  uid?: string;
  /** Of the live account document: the list that is shown and written anew. */
  experience?: unknown;
  /** After each change. */
  onChanged?: () => void;
};

/** The contracts of a seafarer: add one at a time, remove. */
export function WorkExperienceEditor({ uid, experience, onChanged }: WorkExperienceEditorProps) {
  const entries = readExperience(experience);
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();

  const store = async (changed: ExperienceEntry[], failure: string) => {
    let isStored = false;
    await run(async () => {
      if (!uid) return;
      try {
        await storeProfileList(uid, { experience: changed }, { experience: entries });
        isStored = true;
      } catch {
        void showAlert({ type: 'error', title: 'Hata', message: failure });
      }
    });
    if (isStored) onChanged?.();
    return isStored;
  };
  const remove = useEntryRemoval(entries, (left) => store(left, 'Kayıt silinemedi.'));

  return (
    <FormCard icon={Anchor} title="İş Deneyimi">
      {entries.length > 0 && (
        <ul className="mb-4 space-y-2">
          {entries.map((entry, at) => (
            <ExperienceRow
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id and may be equal
              key={at}
              entry={entry}
              onRemove={() => uid && remove(entry, nameOfContract(entry))}
            />
          ))}
        </ul>
      )}
      <ExperienceForm
        idle={!uid}
        busy={busy}
        missing="Şirket, pozisyon ve süre zorunlu. Gemi adı, gemi tipi, GT ve makine gücü istersen boş kalabilir."
        onAdd={(entry) => store([...entries, entry], 'Deneyim eklenemedi. Lütfen tekrar dene.')}
      />
      <p className="mt-2.5 text-caption text-ink-sub">
        Her sözleşmeyi ayrı ekle. Firmaların ilk sorduğu şey hangi gemide kaç ay çalıştığın.
      </p>
    </FormCard>
  );
}
