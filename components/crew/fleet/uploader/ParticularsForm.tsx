import { Caption } from '@/components/ui/Caption';
import { TextField } from '@/components/ui/fields/TextField';
import { tx } from '@/i18n/tx';
import type { Particular, ShipParticulars } from '@/utils/ships/shipParticulars';
import { ShipTypeField } from '../form/ShipTypeField';
import { PARTICULARS_GROUPS } from './particularsGroups';

type ParticularsFormProps = {
  data: ShipParticulars;
  onChange: (name: Particular, value: string) => void;
};

/** Too long for half a phone. */
const LONG: readonly Particular[] = ['shipName', 'owner', 'operator', 'mainEngine'];

export const ParticularsForm = ({ data, onChange }: ParticularsFormProps) =>
  PARTICULARS_GROUPS.map(({ title, fields }) => (
    <section key={title} className="@container mt-7">
      <h4 className="mb-3 font-bold text-[15px]/5">{tx(title)}</h4>
      <div className="grid cramped:grid-cols-1 grid-cols-2 gap-3.5 @min-[560px]:grid-cols-3">
        {fields.map(([name, label]) => {
          const field = {
            value: data[name] ?? '',
            onChange: (value: string) => onChange(name, value),
            placeholder: '...',
          };
          return name === 'vesselType' ? (
            <ShipTypeField key={name} label={tx(label)} {...field} />
          ) : (
            <TextField
              key={name}
              size="sm"
              label={<Caption>{tx(label)}</Caption>}
              autoComplete="off"
              className={LONG.includes(name) ? 'cramped:col-span-1 col-span-2 @min-[560px]:col-span-1' : ''}
              {...field}
            />
          );
        })}
      </div>
    </section>
  ));
