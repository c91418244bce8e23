/*
 * Picks the wizard steps for the missing keys and hands them to a sheet whose code is loaded on
 * demand.
 */
import { onDemand } from '@/components/ui/onDemand';
import { PROFILE_FIELDS } from '@/utils/profile/calculateProfileCompletion';
import type { ProfileWizardSheetProps } from './ProfileWizardSheet';

const ProfileWizardSheet = onDemand<ProfileWizardSheetProps>(() => import('./ProfileWizardSheet'));

type ProfileWizardProps = {
  visible: boolean;
  /** Of `calculateProfileCompletion`. */
  missingKeys: readonly string[];
  onClose: () => void;
};

/** Walks through what the profile still lacks, one thing at a time. */
export function ProfileWizard({ visible, missingKeys, onClose }: ProfileWizardProps) {
  // Filtering the table instead of the keys keeps the table's order and ignores unknown keys.
  const steps = PROFILE_FIELDS.filter(({ key }) => missingKeys.includes(key));
  // With nothing missing, the sheet stays closed.
  return <ProfileWizardSheet open={visible && steps.length > 0} steps={steps} onClose={onClose} />;
}
