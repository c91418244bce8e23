import { type FormEvent, useEffect, useRef, useState } from 'react';
import { tellInBox } from '@/services/messageBox';
import { type AlertOptions, useAlert } from './alerts/AlertProvider';
import { useBusy } from './useBusy';

/** A field's name; for a row of a list with its place, "dates.0". */
export type FieldPath<Values> = (keyof Values & string) | `${keyof Values & string}.${number}`;

/** Why a form is not sent. */
export type Fault<Values> = {
  /** What our dialog says; a bare text is told by the browser's own box. */
  box: AlertOptions | string;
  /** The wrong fields: the message stays beneath them until they are changed. */
  fields: readonly FieldPath<Values>[];
  /** Beneath the fields, where the box says more than fits there. */
  note?: string;
};

type Mark = { note: string; value: unknown };
type Marks = ReadonlyMap<string, Mark>;
const NONE: Marks = new Map();

function valueAt<Values extends object>(values: Values, path: FieldPath<Values>): unknown {
  const [name, row] = path.split('.') as [keyof Values, string?];
  const value = values[name];
  return row === undefined ? value : (value as readonly unknown[])[Number(row)];
}

const WRONG = '[aria-invalid=true]';
const CONTROL = ':is(input, select, textarea, button):enabled:not([tabindex="-1"])';

/** A group of controls is marked as a whole and takes no focus itself. */
function focusFirstWrong(form: HTMLElement | null) {
  const wrong = form?.querySelector<HTMLElement>(WRONG);
  const control = wrong?.matches(CONTROL) ? wrong : wrong?.querySelector<HTMLElement>(CONTROL);
  control?.focus();
}

/**
 * What every form does: `field` ties its fields to the values, `submit` makes its `onSubmit`, `refuse` tells what is
 * wrong, and `run` sends, one press at a time. The values live where the screen wants them. Where nothing is submitted,
 * `form` is the `ref` of what holds the fields.
 */
export function useForm<Values extends object>(values: Values, change: (part: Partial<Values>) => void) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const [marks, setMarks] = useState(NONE);
  const form = useRef<HTMLElement>(null);
  // After the dialog has gone, which gives the focus back to the button.
  useEffect(() => {
    if (marks !== NONE) focusFirstWrong(form.current);
  }, [marks]);

  const errorOf = (path: FieldPath<Values>) => {
    const mark = marks.get(path);
    return mark && Object.is(mark.value, valueAt(values, path)) ? mark.note : undefined;
  };
  const field = <Name extends keyof Values & string>(name: Name) => ({
    value: values[name],
    onChange: (value: Values[Name]) => change({ [name]: value } as unknown as Partial<Values>),
    error: errorOf(name),
  });

  /** Tells the first fault, marks the fields of all and leads to the first of them. */
  const refuse = async (...faults: [Fault<Values>, ...Fault<Values>[]]) => {
    const [{ box }] = faults;
    if (typeof box === 'string') tellInBox(box);
    else await showAlert(box);
    const found = faults.flatMap(({ box, fields, note = typeof box === 'string' ? box : box.message }) =>
      fields.map((path): [string, Mark] => [path, { note, value: valueAt(values, path) }]),
    );
    setMarks(new Map(found.reverse())); // of two faults in one field the first stays
  };

  const submit = (send: () => Promise<void>) => (event?: FormEvent<HTMLFormElement>) => {
    event?.preventDefault();
    form.current = event?.currentTarget ?? form.current;
    setMarks(NONE);
    void send();
  };
  return { busy, run, form, field, errorOf, refuse, submit };
}
