import type { HapticType } from './theme/scales';

const MILLISECONDS: Record<keyof typeof HapticType, VibratePattern> = {
  light: 10,
  medium: 20,
  heavy: 35,
  success: [10, 60, 20],
  warning: [20, 60, 20],
  error: [20, 40, 20, 40, 20],
};

/** A short knock in the hand, where the device can. */
export function haptic(type: keyof typeof HapticType) {
  // Browsers report a vibration on a page that nobody has touched as an error.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(MILLISECONDS[type]);
}
