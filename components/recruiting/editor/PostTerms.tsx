/*
 * Shows the fields for rank, region, ship, pay, duration and place. Plain fields are bound through
 * form.field, which gives them value, change and error together. Where a value has to be converted
 * first, or one choice fills several fields, the part goes to onChange directly. Both ways end in
 * the same post, which PostEditor owns.
 */
import { Anchor, Compass, Globe } from 'lucide-react';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import type { useForm } from '@/components/core/useForm';
import { RankPicker } from '@/components/crew/form/RankPicker';
import { Caption } from '@/components/ui/Caption';
import { ComboField } from '@/components/ui/fields/ComboField';
import { Picker } from '@/components/ui/fields/Picker';
import { TextField } from '@/components/ui/fields/TextField';
import { EmptyText } from '@/components/ui/lists/EmptyText';
import { Segments } from '@/components/ui/Segments';
import { tx, txk } from '@/i18n/tx';
import { shipInPost } from '@/utils/ships/shipInPost';
import { SHIP_TYPE_OPTIONS } from '@/utils/ships/vesselTypes';
import { digitsOf } from '@/utils/text/digitsOf';
import { joinFilled } from '@/utils/text/joinFilled';
import { CurrencyField } from './CurrencyField';
import type { JobForm } from './jobForm';

/**
 * The texts are keys for tx, translated at render because this list is built only once. With "as
 * const" the values keep their literal types, which onChange needs for voyageRegion. A post
 * without a region shows 'uzakyol' as selected, though nothing is written until somebody picks.
 */
const REGIONS = [
  {
    value: 'uzakyol',
    label: txk('Uzak Yol'),
    detail: txk('Sınırsız / Uluslararası'),
    icon: Globe,
  },
  { value: 'yakinyol', label: txk('Yakın Yol'), detail: txk('Yakın Yol Limitli'), icon: Compass },
  { value: 'kabotaj', label: txk('Kabotaj'), detail: txk('Karasuları / Yerli'), icon: Anchor },
] as const;

type PostTermsProps = {
  /**
   * The same state that form works on, passed in separately for the fields that are not bound by
   * name.
   */
  post: JobForm;
  onChange: (part: Partial<JobForm>) => void;
  form: ReturnType<typeof useForm<JobForm>>;
};

/** Who is sought, for which ship, on what terms. */
export function PostTerms({ post, onChange, form }: PostTermsProps) {
  const list = useCompanyShips();
  const ships = list.items;
  // The value stays the untranslated type while the label follows the language, so the stored post
  // does not depend on who wrote it.
  const types = SHIP_TYPE_OPTIONS.map((type) => ({ value: type, label: tx(type) }));
  // Older posts know their ship by its name alone, and the ship of some has left the fleet.
  const chosen = ships.find(({ id, name }) =>
    post.vesselId ? id === post.vesselId : name === post.vesselName,
  );
  // Ships without a name are left out, as there would be nothing to show. A tanker with the IMO
  // number 1234567 gets the detail "Tanker · IMO 1234567"; without a number only the type remains.
  const fleet = ships.flatMap(({ id, name, type, imo }) =>
    name ? { value: id, label: name, detail: joinFilled([tx(type), imo && `IMO ${imo}`], ' · ') } : [],
  );
  // Keeps the name visible when no ship of the fleet matches. The entry has the name as its value,
  // which is also what the picker falls back to when chosen is undefined.
  if (!chosen && post.vesselName) fleet.push({ value: post.vesselName, label: post.vesselName, detail: '' });
  return (
    <section className="grid grid-cols-1 gap-x-6 gap-y-5 @min-[640px]:grid-cols-2">
      <RankPicker label={tx('Pozisyon *')} placeholder={tx('Pozisyon Seç...')} {...form.field('position')} />
      <Segments
        label={<Caption>{tx('Sefer Bölgesi *')}</Caption>}
        options={REGIONS.map(({ label, detail, ...region }) => ({
          ...region,
          label: tx(label),
          detail: tx(detail),
        }))}
        value={post.voyageRegion || 'uzakyol'}
        onChange={(voyageRegion) => onChange({ voyageRegion })}
      />
      <ComboField
        label={<Caption>{tx('Gemi Tipi')}</Caption>}
        placeholder={tx('Bulk Carrier, Tanker vb.')}
        options={types}
        {...form.field('vesselType')}
      />
      <div className="relative">
        <Picker
          label={<Caption>{`${tx('Gemi Adı')} *`}</Caption>}
          placeholder={tx('Filodan Gemi Seç...')}
          empty={
            <>
              <EmptyText list={list} nothing={tx('Filoda gemi bulunmuyor')} />
              {list.status === 'ready' && (
                <span className="block text-section">{tx('Önce filo yöneticisinden gemi ekleyin.')}</span>
              )}
            </>
          }
          options={fleet}
          value={chosen?.id ?? post.vesselName}
          invalid={!post.vesselName}
          error={form.errorOf('vesselName')}
          onChange={(id) => {
            // The added entry carries a name instead of an id, so it finds no ship and picking it
            // leaves the post unchanged.
            const ship = ships.find((one) => one.id === id);
            // What shipInPost takes from the ship goes in as one change, so the ship's fields in
            // the post do not come from two different ships.
            if (ship) onChange(shipInPost(ship));
          }}
        />
        {!post.vesselName && (
          <span className="absolute top-0 right-0 rounded-md bg-danger-soft px-1.5 font-bold text-[11px]/5 text-danger">
            {tx('Zorunlu')}
          </span>
        )}
      </div>
      <div className="col-span-full grid grid-cols-2 cramped:grid-cols-1 gap-x-4 gap-y-5 @min-[640px]:grid-cols-3 @min-[640px]:gap-x-6">
        <TextField
          className="col-span-full @min-[640px]:col-span-1"
          label={<Caption>{tx('Maaş')}</Caption>}
          placeholder="5000"
          inputMode="numeric"
          value={post.salary}
          onChange={(salary) => onChange({ salary: digitsOf(salary) })}
        />
        <CurrencyField
          label={tx('PARA BİRİMİ')}
          value={post.currency}
          onChange={(currency) => onChange({ currency })}
        />
        <TextField
          label={<Caption>{tx('Süre (Ay)')}</Caption>}
          placeholder="6"
          inputMode="numeric"
          {...form.field('duration')}
        />
      </div>
      <TextField
        className="col-span-full"
        label={<Caption>{tx('Lokasyon')}</Caption>}
        placeholder={tx('Örn:Karadeniz, Akdeniz, Pasifik vb.')}
        {...form.field('location')}
      />
    </section>
  );
}
