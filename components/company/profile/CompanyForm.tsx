import { Building2, Save } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { CompanyCard } from '@/services/company/profile/companyCard';
import { ProfileField } from './ProfileField';

type CompanyFormProps = {
  card: CompanyCard;
  change: (part: Partial<CompanyCard>) => void;
  onSubmit: () => void;
  busy: boolean;
};

/** Its button stands on the card beside it; on phones that card has scrolled away when the last field is filled. */
export function CompanyForm({ card, change, onSubmit, busy }: CompanyFormProps) {
  const field = (name: keyof CompanyCard) => ({
    value: card[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  return (
    <Panel icon={Building2} title={tx('Şirket Bilgileri')}>
      <form
        noValidate
        onSubmit={(event) => {
          event.preventDefault();
          onSubmit();
        }}
        className="grid grid-cols-1 gap-4 pt-1 lg:grid-cols-2"
      >
        <ProfileField className="lg:col-span-2" label={tx('Şirket Adı')} {...field('companyName')} />
        <ProfileField
          className="lg:col-span-2"
          label={tx('E-posta')}
          keyboardType="email"
          {...field('email')}
        />
        <ProfileField className="lg:col-span-2" label={tx('Adres')} multiline {...field('address')} />
        <ProfileField
          className="lg:col-span-2"
          label={tx('Web Sitesi')}
          keyboardType="url"
          {...field('website')}
        />
        <ProfileField label={tx('Sektör')} {...field('sector')} />
        <ProfileField label={tx('Kuruluş Yılı')} keyboardType="numeric" {...field('foundedYear')} />
        <ProfileField className="lg:col-span-2" label={tx('Açıklama')} multiline {...field('description')} />
        <Button type="submit" tone="accent" icon={Save} busy={busy} className="mt-1 lg:hidden">
          {tx('Kaydet')}
        </Button>
      </form>
    </Panel>
  );
}
