/*
 * Shows the two long texts of a post side by side, or one below the other when there is little
 * room. Both are bound by name to the shared form, which is also how a fault that faultOf reports
 * for them reaches its field.
 */
import type { useForm } from '@/components/core/useForm';
import { Caption } from '@/components/ui/Caption';
import { TextArea } from '@/components/ui/fields/TextArea';
import { tx } from '@/i18n/tx';
import type { JobForm } from './jobForm';

type PostTextsProps = { form: ReturnType<typeof useForm<JobForm>> };

export const PostTexts = ({ form }: PostTextsProps) => (
  <section className="grid grid-cols-1 gap-x-6 gap-y-5 @min-[640px]:grid-cols-2">
    <TextArea
      rows={5}
      label={<Caption>{tx('Açıklama')}</Caption>}
      placeholder={tx('İlan açıklaması...')}
      {...form.field('description')}
    />
    <TextArea
      rows={5}
      label={<Caption>{tx('Gereksinimler')}</Caption>}
      placeholder={tx('Aranan özellikler...')}
      {...form.field('requirements')}
    />
  </section>
);
