/*
 * Lays out the contact and business facts of a company as a grid, with its description in a box
 * below. A missing fact keeps its place and shows '-', while a missing description takes its box
 * away.
 */
import { Building2, Globe, Mail, MapPin, Phone } from 'lucide-react';
import { Panel } from '@/components/ui/figures/Panel';
import type { Icon } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { CompanyCard } from '@/services/company/profile/companyCard';

/**
 * The order here is the order on screen. In two columns e-mail and phone share the first row, the
 * address takes the second, and website and sector the third. Typing field as a key of CompanyCard
 * stops a misspelt name from compiling.
 */
const FACTS: readonly (readonly [icon: Icon, label: string, field: keyof CompanyCard])[] = [
  [Mail, txk('E-posta'), 'email'],
  [Phone, txk('Telefon'), 'phone'],
  [MapPin, txk('Adres'), 'address'],
  [Globe, txk('Web Sitesi'), 'website'],
  [Building2, txk('Sektör'), 'sector'],
  [Building2, txk('Kuruluş'), 'foundedYear'],
];
/**
 * Shared by the fact labels and the description heading, which keeps them alike.
 */
const LABEL = 'font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]';

/** The address takes a whole line; what follows fills the gap beside the first fact. */
export const CompanyFacts = (card: CompanyCard) => (
  <Panel icon={Building2} title={tx('Şirket Bilgileri')} className="@container">
    <dl className="grid grid-flow-dense grid-cols-1 gap-x-6 gap-y-5 pt-1 lg:@min-[520px]:grid-cols-2">
      {FACTS.map(([Glyph, label, field]) => (
        <div key={field} className={`relative min-w-0 pl-8 ${field === 'address' ? 'col-span-full' : ''}`}>
          <dt className={LABEL}>
            <Glyph aria-hidden className="absolute top-0.5 left-0 size-5" />
            {tx(label)}
          </dt>
          <dd className="wrap-anywhere mt-0.5 whitespace-pre-line font-medium text-[15px]/6">
            {card[field] || '-'}
          </dd>
        </div>
      ))}
    </dl>
    {card.description && (
      <div className="mt-5 rounded-xl bg-surface-hover p-4">
        <h3 className={LABEL}>{tx('Açıklama')}</h3>
        <p className="wrap-break-word mt-1 whitespace-pre-line text-[15px]/6">{card.description}</p>
      </div>
    )}
  </Panel>
);
