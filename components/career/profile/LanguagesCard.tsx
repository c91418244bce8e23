import { Languages, Plus } from 'lucide-react';
import { type FormEvent, memo, useEffect } from 'react';
import { Badge } from '@/components/ui/Badge';
import { FormCard } from '@/components/ui/fields/FormCard';
import { Picker } from '@/components/ui/fields/Picker';
import { IconButton } from '@/components/ui/IconButton';
import { StoredRow } from '@/components/ui/StoredRow';
import type { CareerProfile } from '@/services/profile/careerProfile';
import { FOREIGN_LANGUAGES, LANGUAGE_LEVELS } from './options';
import { useNewLanguage } from './useNewEntries';
import type { StoreList } from './useProfileStoring';

type LanguagesCardProps = { languages: CareerProfile['languages']; store: StoreList };

export const LanguagesCard = memo(({ languages, store }: LanguagesCardProps) => {
  const { draft: chosen, change, forget, putBack } = useNewLanguage();
  useEffect(() => {
    // Chosen and left here, then added somewhere else: the next save would add it once more.
    if (languages.some(({ name }) => name === chosen.name)) forget();
  });
  const others = FOREIGN_LANGUAGES.filter(({ value }) => !languages.some(({ name }) => name === value));
  const add = async (event: FormEvent) => {
    event.preventDefault();
    if (!chosen.name) return;
    forget();
    if (!(await store('languages', [...languages, chosen]))) putBack(chosen);
  };
  return (
    <FormCard
      icon={Languages}
      title="Yabancı Diller"
      end={languages.length > 1 && <Badge tone="ok">✓ Çok Dilli</Badge>}
    >
      {languages.length > 0 && (
        <ul className="mb-3 space-y-2">
          {languages.map(({ name = '', level }, at) => (
            <StoredRow
              // biome-ignore lint/suspicious/noArrayIndexKey: a double press on the cross must find the same row
              key={at}
              name={name}
              onRemove={() => void store('languages', languages.toSpliced(at, 1))}
            >
              <p className="flex items-center justify-between font-semibold">
                {name}
                <Badge tone="blue" tag>
                  {level}
                </Badge>
              </p>
            </StoredRow>
          ))}
        </ul>
      )}
      {others.length > 0 ? (
        <form onSubmit={add} className="grid grid-cols-[minmax(0,1fr)_96px_auto] gap-2.5">
          <Picker
            size="sm"
            aria-label="Dil"
            title="Dil Seç"
            placeholder="Dil seç..."
            options={others}
            value={chosen.name}
            onChange={(name) => change({ name })}
          />
          <Picker
            size="sm"
            aria-label="Seviye"
            title="Seviye Seç"
            options={LANGUAGE_LEVELS}
            value={chosen.level}
            onChange={(level) => change({ level })}
          />
          <IconButton type="submit" icon={Plus} label="Dil ekle" tone="soft" disabled={!chosen.name} />
        </form>
      ) : (
        <p className="text-center text-ink-sub text-sm">Tüm diller eklendi</p>
      )}
    </FormCard>
  );
});
