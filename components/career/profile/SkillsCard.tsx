import { Plus, Wrench, X } from 'lucide-react';
import { type FormEvent, memo } from 'react';
import { FormCard } from '@/components/ui/fields/FormCard';
import { TextField } from '@/components/ui/fields/TextField';
import { IconButton } from '@/components/ui/IconButton';
import { Pressable } from '@/components/ui/Pressable';
import { useFirstPress } from '@/components/ui/useFirstPress';
import { useNewSkill } from './useNewEntries';
import type { StoreList } from './useProfileStoring';

type SkillsCardProps = { skills: string[]; store: StoreList };

export const SkillsCard = memo(({ skills, store }: SkillsCardProps) => {
  const { draft, change, forget, putBack } = useNewSkill();
  const firstPress = useFirstPress();
  const add = async (event: FormEvent) => {
    event.preventDefault();
    const skill = draft.text.trim();
    if (!skill) return;
    forget();
    if (!(await store('skills', [...skills, skill]))) putBack(draft);
  };
  return (
    <FormCard icon={Wrench} title="Yetenekler">
      {skills.length > 0 && (
        <ul className="mb-3 flex flex-wrap gap-2">
          {skills.map((skill, at) => (
            <li
              // biome-ignore lint/suspicious/noArrayIndexKey: the same skill may stand there twice
              key={at}
              className="flex min-h-9 max-w-full items-center rounded-full bg-surface-hover pl-3.5 font-medium text-[13.5px]/4.5"
            >
              <span className="wrap-anywhere min-w-0 py-1.5">{skill}</span>
              <Pressable
                aria-label={`Kaldır: ${skill}`}
                onClick={firstPress(() => void store('skills', skills.toSpliced(at, 1)))}
                className="touch grid size-8 shrink-0 place-items-center rounded-full text-ink-sub hover:text-danger"
              >
                <X aria-hidden className="size-3.5" />
              </Pressable>
            </li>
          ))}
        </ul>
      )}
      <form noValidate onSubmit={add} className="flex gap-2.5">
        <TextField
          size="sm"
          aria-label="Yetenek"
          placeholder="Yetenek ekle..."
          className="min-w-0 flex-1"
          value={draft.text}
          onChange={(text) => change({ text })}
        />
        <IconButton type="submit" icon={Plus} label="Yetenek ekle" tone="soft" />
      </form>
    </FormCard>
  );
});
