import { FilePicker } from '@/components/ui/fields/FilePicker';
import { tx } from '@/i18n/tx';

type PaperFieldProps = Pick<
  Parameters<typeof FilePicker>[0],
  'file' | 'error' | 'onFiles' | 'disabled' | 'tone'
> & { title: string; need: string; hint: string };

/** One paper: what it is for, and a field that takes it. Beside another one, both fields stand on one line. */
export const PaperField = ({ title, need, hint, tone, ...field }: PaperFieldProps) => (
  <section className="grid grid-rows-[auto_1fr] gap-4 md:row-span-2 md:grid-rows-subgrid">
    <div>
      <h2 className="font-bold text-[17px]/6">{title}</h2>
      <p
        className={`font-semibold text-[13px]/5 ${tone === 'orange' ? 'text-orange-700 dark:text-orange-300' : 'text-ink-sub'}`}
      >
        {need}
      </p>
      <p className="mt-1.5 text-ink-sub text-sm">{hint}</p>
    </div>
    <FilePicker
      accept="application/pdf,image/jpeg,image/jpg"
      takesAll
      upright
      aria-label={title}
      prompt={tx('Dosya Yüklemek İçin Dokunun')}
      tone={tone}
      {...field}
    />
  </section>
);
