/*
 * Draws one switch per ship condition from a fixed table and reports each change as a whole new
 * set of conditions. The values are held by the caller; nothing is stored here.
 */
import { FormSection } from '@/components/ui/fields/FormSection';
import { Switch } from '@/components/ui/fields/Switch';
import { tx, txk } from '@/i18n/tx';
import type { CulturalMatrix } from '@/services/applications/application';

/**
 * Key, label, detail; the rows show in this order. `as const` keeps the keys as literals, so a key
 * that is not in the matrix fails type checking where conditions is read.
 */
const CULTURAL_MATRIX_FIELDS = [
  ['dryShip', txk('Alkolsüz (Dry) Gemi'), txk('Gemide alkol yasak')],
  ['mixedCrew', txk('Karma Milliyet Yapısı'), txk('Farklı uluslardan personel')],
  ['longContract', txk('Uzun Kontrat (+6 ay)'), txk('Uzun süreli kontrat')],
  ['nightShift', txk('Gece Vardiyası'), txk('Sürekli gece vardiyası')],
  ['remoteRoutes', txk('Uzak Rotalar'), txk('Açık deniz / nadir liman')],
] as const;

/**
 * Required means the caller settles all conditions beforehand, so no switch starts without a
 * value.
 */
type Conditions = Required<CulturalMatrix>;
/**
 * onChange gets the full object, the other conditions carried over by the spread, so the caller
 * can replace its state without merging.
 */
type ShipConditionsProps = { conditions: Conditions; onChange: (conditions: Conditions) => void };

/** What awaits the seafarer on board. */
export function ShipConditions({ conditions, onChange }: ShipConditionsProps) {
  return (
    <FormSection
      title={tx('Kültürel Uyum Matrisi')}
      detail={tx('Bu gemi koşullarını aday profilinizle eşleştirin (0/1 binary değişkenler):')}
    >
      <div className="space-y-1">
        {CULTURAL_MATRIX_FIELDS.map(([condition, label, detail]) => (
          <Switch
            key={condition}
            checked={conditions[condition]}
            onChange={(isMet) => onChange({ ...conditions, [condition]: isMet })}
            detail={tx(detail)}
            className={`-mx-3 rounded-xl px-3 py-2.5 transition-colors ${conditions[condition] ? 'bg-ok-soft' : ''}`}
          >
            {tx(label)}
          </Switch>
        ))}
      </div>
    </FormSection>
  );
}
