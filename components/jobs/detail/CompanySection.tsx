/*
 * Presents the company behind a post with its logo, name and a text about it, as one of the
 * chapters in `JobView`.
 */
import { BadgeCheck } from 'lucide-react';
import { Logo } from '@/components/ui/Logo';
import { tx } from '@/i18n/tx';

type CompanySectionProps = { name: string; logo?: string; text?: string };

/**
 * An empty `text` counts as a missing one because of `||`, and a general sentence with the
 * company's name filled in takes its place. Line breaks in a given text are kept.
 */
export const CompanySection = ({ name, logo, text }: CompanySectionProps) => (
  <section className="border-line border-t pt-6">
    <header className="flex items-center gap-3.5">
      <Logo src={logo} size="md" />
      <div className="min-w-0">
        <h2 className="wrap-break-word font-bold text-h4">{name}</h2>
        <p className="flex items-center gap-1.5 text-ink-sub text-sm">
          <BadgeCheck aria-hidden className="size-4 shrink-0 text-blue-600 dark:text-blue-400" />
          {tx('Keldo Doğrulanmış İş Ortağı')}
        </p>
      </div>
    </header>
    <p className="wrap-break-word mt-3 whitespace-pre-line text-[15px]/6 text-ink-sub">
      {text ||
        tx(
          '{v1} denizcilik sektöründe profesyonel hizmet sunan ve çalışan memnuniyetini önceliklendiren bir firmadır.',
          { v1: name },
        )}
    </p>
  </section>
);
