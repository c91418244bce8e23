import { Building2 } from 'lucide-react';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { CompanyCard } from '@/services/company/profile/companyCard';
import { ProfileField } from './ProfileField';

type CompanyFormProps = {
  card: CompanyCard;
  change: (part: Partial<CompanyCard>) => void;
  onSubmit: () => void;
};

/** Its button stands on the card beside it; Enter in a field saves too. */
export function CompanyForm({ card, change, onSubmit }: CompanyFormProps) {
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
        <button type="submit" hidden />
      </form>
    </Panel>
  );
}
