/*
 * Draws the company's details as a controlled form that keeps no state of its own. Each field
 * shows its text from `card`, and typing hands `change` a part with just that one key. Submitting
 * ends in `onSubmit`, whether it comes from the small-screen button or from the Enter key in a
 * one-line field.
 */
import { Building2, Save } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { CompanyCard } from '@/services/company/profile/companyCard';
import { CARD_LABELS } from './cardLabels';
import { ProfileField } from './ProfileField';

type CompanyFormProps = {
  card: CompanyCard;
  change: (part: Partial<CompanyCard>) => void;
  onSubmit: () => void;
  busy: boolean;
};

/** Its button stands on the card beside it; on phones that card has scrolled away when the last field is filled. */
export function CompanyForm({ card, change, onSubmit, busy }: CompanyFormProps) {
  // Takes only keys that have a label, so `photoURL` cannot become a text field here. For 'email'
  // it gives the translated label, `card.email` and a handler that sends `{ email: text }`.
  const field = (name: keyof typeof CARD_LABELS) => ({
    label: tx(CARD_LABELS[name]),
    value: card[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  // `noValidate` turns off the browser's own checks, so a half-written e-mail address still
  // reaches `onSubmit`.
  return (
    <Panel icon={Building2} title={tx('Şirket Bilgileri')}>
      <form
        noValidate
        onSubmit={(event) => {
          // Without this the browser would send the form itself and load the page anew.
          event.preventDefault();
          onSubmit();
        }}
        className="grid grid-cols-1 gap-4 pt-1 lg:grid-cols-2"
      >
        <ProfileField className="lg:col-span-2" {...field('companyName')} />
        <ProfileField className="lg:col-span-2" keyboardType="email" {...field('email')} />
        <ProfileField className="lg:col-span-2" keyboardType="phone" {...field('phone')} />
        <ProfileField className="lg:col-span-2" multiline {...field('address')} />
        <ProfileField className="lg:col-span-2" keyboardType="url" {...field('website')} />
        <ProfileField {...field('sector')} />
        <ProfileField keyboardType="numeric" {...field('foundedYear')} />
        <ProfileField className="lg:col-span-2" multiline {...field('description')} />
        <Button type="submit" tone="accent" icon={Save} busy={busy} className="mt-1 lg:hidden">
          {tx('Kaydet')}
        </Button>
      </form>
    </Panel>
  );
}
