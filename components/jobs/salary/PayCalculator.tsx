/*
 * Works out pay for a contract as it is typed and shows the result beside the form, in the
 * contract's currency and converted into others. The contract is held as text and goes through
 * payFor on each render, so the results follow the typing at once. Date errors come from a settled
 * copy and appear later. The result goes to PaySummary whole and to ExchangeCard as its total,
 * together with the chosen currency.
 */
import { Calendar, DollarSign } from 'lucide-react';
import { useState } from 'react';
import { Card } from '@/components/ui/Card';
import { Chip } from '@/components/ui/Chip';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { Select } from '@/components/ui/fields/Select';
import { TextField } from '@/components/ui/fields/TextField';
import { useSettled } from '@/components/ui/lists/useSettled';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { type Contract, dateFaultsOf, LEAVE_DAY_OPTIONS, payFor } from '@/services/salary/salaryPay';
import type { ParaBirimi } from '@/utils/text/formatSalary';
import { ExchangeCard } from './ExchangeCard';
import { CURRENCY_SIGNS } from './money';
import { PaySummary } from './PaySummary';
import type { Exchange } from './useRates';

/**
 * Typed by ParaBirimi, which is what makes the cast in the currency Select hold: its values come
 * from this list.
 */
const CURRENCIES: readonly { value: ParaBirimi; label: string }[] = [
  { value: 'USD', label: `USD (${CURRENCY_SIGNS.USD})` },
  { value: 'EUR', label: `EUR (${CURRENCY_SIGNS.EUR})` },
  { value: 'TRY', label: `TRY (${CURRENCY_SIGNS.TRY})` },
];

/**
 * The fields start filled with this, so there is a result to see before anything is typed. All
 * parts are text, leaveDays too, because the chips compare it with LEAVE_DAY_OPTIONS by ===; a
 * number 5 would select none of them.
 */
const EXAMPLE: Contract = { salary: '5000', joining: '2026-06-01', leaving: '2026-06-25', leaveDays: '5' };

/** Side by side only where a whole date can be read. */
const DATE = 'col-span-2 @min-[380px]:col-span-1';

/** What a part of a month and the leave earned in it are worth. */
export function PayCalculator({ exchange }: { exchange: Exchange }) {
  const [contract, setContract] = useState(EXAMPLE);
  // Kept apart from the contract because payFor does not take it. Going from USD to EUR leaves a
  // salary of 5000 at 5000 and changes the currency it is read in; converting is left to
  // ExchangeCard.
  const [currency, setCurrency] = useState<ParaBirimi>('USD');
  // Merges one changed field into the contract of this render. Two calls within one event would
  // both start from that same contract, and the second would drop the first one's change, so pass
  // related changes in a single call.
  const set = (change: Partial<Contract>) => setContract({ ...contract, ...change });
  // Runs on half-typed input as well, since it gets the live contract and not the settled one.
  const pay = payFor(contract);
  const faults = dateFaultsOf(useSettled(contract, 600)); // not while a date is being typed

  return (
    <div className="grid items-start gap-4 lg:grid-cols-2 lg:gap-5">
      <Card as="section" className="@container">
        <SectionHeader size="md" title="Kontrat & Maaş Bilgileri" />
        <div className="grid grid-cols-2 items-end gap-x-3 gap-y-5">
          <TextField
            label="Aylık Sözleşme Maaşı"
            icon={DollarSign}
            inputMode="decimal"
            autoComplete="off"
            placeholder="5000"
            value={contract.salary}
            onChange={(salary) => set({ salary })}
          />
          <Select
            label="Döviz"
            options={CURRENCIES}
            value={currency}
            onChange={(value) => setCurrency(value as ParaBirimi)}
          />
          <TextField
            className={DATE}
            label="Gemiye Katılış Tarihi"
            icon={Calendar}
            autoComplete="off"
            placeholder="YYYY-MM-DD"
            error={faults.joining}
            value={contract.joining}
            onChange={(joining) => set({ joining })}
          />
          <TextField
            className={DATE}
            label="Gemiden Ayrılış Tarihi"
            icon={Calendar}
            autoComplete="off"
            placeholder="YYYY-MM-DD"
            error={faults.leaving}
            value={contract.leaving}
            onChange={(leaving) => set({ leaving })}
          />
        </div>
        <div className="mt-5">
          <FieldGroup label="Aylık Kazanılan İzin Günü (Hakediş)">
            <div className="grid cramped:grid-cols-2 grid-cols-4 gap-2">
              {LEAVE_DAY_OPTIONS.map((leaveDays) => (
                <Chip
                  key={leaveDays}
                  selected={leaveDays === contract.leaveDays}
                  onClick={() => set({ leaveDays })}
                  className="justify-center px-0!"
                >
                  {leaveDays} Gün
                </Chip>
              ))}
            </div>
          </FieldGroup>
        </div>
      </Card>
      <div className="grid gap-4 lg:gap-5">
        <PaySummary pay={pay} currency={currency} />
        <ExchangeCard amount={pay.totalEarned} currency={currency} exchange={exchange} />
      </div>
    </div>
  );
}
