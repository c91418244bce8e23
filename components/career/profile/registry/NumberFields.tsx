/*
 * Draws the two inputs that a registry lookup needs, for both the first query and the renewal.
 * Typing goes straight into the shared profile form through edit, so the callers read the numbers
 * from there. The wallet label and the note differ by caller and come in as props.
 */
import { TextField } from '@/components/ui/fields/TextField';
import { digitsOf } from '@/utils/text/digitsOf';
import type { CareerProfileState } from '../useCareerProfile';

/**
 * Must agree with the eleven digits that useRegistryQuery demands before it sends anything.
 */
const IDENTITY_LENGTH = 11;

type NumberFieldsProps = { profile: CareerProfileState; wallet: string; note: string };

/** What the registry is asked with. */
export const NumberFields = ({ profile: { form, edit }, wallet, note }: NumberFieldsProps) => (
  <div className="space-y-2.5">
    <TextField
      size="sm"
      label="TC Kimlik No"
      placeholder="11 hane"
      inputMode="numeric"
      autoComplete="off"
      value={form.identityNumber}
      onChange={(typed) => edit({ identityNumber: digitsOf(typed, IDENTITY_LENGTH) })}
    />
    <TextField
      size="sm"
      label={wallet}
      autoComplete="off"
      autoCapitalize="characters"
      value={form.walletNumber}
      onChange={(walletNumber) => edit({ walletNumber })}
    />
    <p className="mt-2 text-[12.5px]/4.5 text-ink-sub">{note}</p>
  </div>
);
