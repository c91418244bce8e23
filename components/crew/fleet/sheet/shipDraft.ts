import type { Ship } from '@/services/ships/ship';
import { EMPTY_SHIP_FORM, type ShipForm } from '@/utils/ships/shipRecord';

/** What the ship sheet is filled with. */
export type ShipDraft = {
  /** The record as it was when its form opened; none for a new ship. */
  ship?: Ship;
  form: ShipForm;
  /** Chosen, not stored yet: goes before the form's own. */
  photo?: File;
};

export const NEW_SHIP: ShipDraft = { form: EMPTY_SHIP_FORM };

const FIELDS = Object.keys(EMPTY_SHIP_FORM) as (keyof ShipForm)[];

export const draftOf = (ship: Ship): ShipDraft => ({
  ship,
  form: Object.fromEntries(FIELDS.map((name) => [name, ship[name] ?? ''])) as ShipForm,
});
