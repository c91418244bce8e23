import { CalendarDays } from 'lucide-react';
import { useRef } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';
import { toIsoDay } from '@/utils/dates/isoDay';
import { MaskedField, type MaskedFieldProps } from './MaskedField';

type DateTimeFieldProps = Omit<MaskedFieldProps, 'trailing'> & {
  /** The calendar offers nothing before the current minute; what is typed has to be checked all the same. */
  fromNow?: boolean;
};

const toIso = (text: string) => text.replace(/^(\d\d)\.(\d\d)\.(\d{4}) (\d\d:\d\d)$/, '$3-$2-$1T$4');
const fromIso = (iso: string) => iso.replace(/^(\d{4})-(\d\d)-(\d\d)T(\d\d:\d\d).*$/, '$3.$2.$1 $4');

const thisMinute = () => {
  const now = new Date();
  return `${toIsoDay(now)}T${now.toTimeString().slice(0, 5)}`;
};

/** "DD.MM.YYYY HH:MM", typed or picked from the device's own calendar. */
export function DateTimeField({ value, onChange, fromNow, ...field }: DateTimeFieldProps) {
  const calendar = useRef<HTMLInputElement>(null);
  const openCalendar = () => {
    const input = calendar.current;
    if (!input) return;
    input.min = fromNow ? thisMinute() : '';
    input.value = toIso(value); // what is only half typed leaves it empty
    input.showPicker();
  };
  return (
    <MaskedField
      mask="moment"
      placeholder={tx('GG.AA.YYYY SS:DD')}
      {...field}
      value={value}
      onChange={onChange}
      trailing={
        <>
          <IconButton icon={CalendarDays} label={tx('Takvimden seç')} onClick={openCalendar} />
          {/* Only its calendar is wanted, which opens where it lies. */}
          <input
            ref={calendar}
            type="datetime-local"
            tabIndex={-1}
            aria-hidden
            onChange={(event) => event.target.value && onChange(fromIso(event.target.value))}
            className="pointer-events-none absolute right-0 bottom-0 size-px opacity-0"
          />
        </>
      }
    />
  );
}
