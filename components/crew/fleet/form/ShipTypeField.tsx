/*
 * Wraps a combo field for the type of a ship. Each option pairs the untranslated type as its value
 * with a translated label, so the value does not depend on the language shown.
 */
import type { ReactNode } from 'react';
import { Caption } from '@/components/ui/Caption';
import { ComboField } from '@/components/ui/fields/ComboField';
import { tx } from '@/i18n/tx';
import { SHIP_TYPE_OPTIONS } from '@/utils/ships/vesselTypes';

type ShipTypeFieldProps = {
  /**
   * Taken out of the rest, which is spread last and would otherwise replace the Caption.
   */
  label: string;
  placeholder?: string;
  value: string;
  onChange: (value: string) => void;
  error?: ReactNode;
  className?: string;
};

/** A standard type or any other text. */
export const ShipTypeField = ({ label, ...field }: ShipTypeFieldProps) => (
  <ComboField
    size="sm"
    label={<Caption>{label}</Caption>}
    options={SHIP_TYPE_OPTIONS.map((type) => ({ value: type, label: tx(type) }))}
    {...field}
  />
);
