import badgeUnlock from './sounds/badge_unlock.wav';
import epicHorn from './sounds/epic_horn.wav';
import levelUp from './sounds/level_up.wav';
import shipHorn from './sounds/ship_horn_short.wav';
import streakFire from './sounds/streak_fire.wav';
import successFanfare from './sounds/success_fanfare.wav';

const SOUNDS = {
  badge_unlock: badgeUnlock,
  level_up: levelUp,
  success_fanfare: successFanfare,
  ship_horn: shipHorn,
  epic_horn: epicHorn,
  streak_fire: streakFire,
};
export type SoundKey = keyof typeof SOUNDS;

const VOLUME = 0.8;
const loaded = new Map<SoundKey, HTMLAudioElement>();

/** A browser has an audio mode of its own: the one that a page could ask for would forbid it to record. */
export async function initSoundManager(): Promise<void> {}

/** Fetches a sound without playing it. Never fails: one that cannot be had stays silent. */
export async function preloadSound(key: SoundKey): Promise<void> {
  if (loaded.has(key)) return;
  await initSoundManager();
  const sound = new Audio();
  sound.volume = VOLUME;
  sound.preload = 'auto';
  const isReady = await new Promise<boolean>((resolve) => {
    sound.oncanplaythrough = () => resolve(true);
    sound.onerror = () => resolve(false);
    sound.src = SOUNDS[key];
  });
  if (isReady) loaded.set(key, sound);
}

/** Gives every file free, before the page goes. */
export async function unloadAllSounds(): Promise<void> {
  for (const sound of loaded.values()) sound.removeAttribute('src');
  loaded.clear();
}

type HapticKind = 'light' | 'medium' | 'heavy' | 'success';

// In a browser and in the desktop program rewards are seen, not heard or felt.
export async function playSound(_sound: SoundKey): Promise<void> {}
export async function triggerHaptic(_kind: HapticKind): Promise<void> {}

export async function playFeedback(sound: SoundKey, haptic: HapticKind): Promise<void> {
  await Promise.all([playSound(sound), triggerHaptic(haptic)]);
}

export const FeedbackPresets = {
  badgeUnlock: () => playFeedback('badge_unlock', 'success'),
  levelUp: () => playFeedback('level_up', 'success'),
  success: () => playFeedback('success_fanfare', 'success'),
  streakContinue: () => playFeedback('streak_fire', 'medium'),
  xpGain: () => triggerHaptic('light'),
  shipHorn: () => playFeedback('ship_horn', 'medium'),
  epicHorn: () => playFeedback('epic_horn', 'heavy'),
};
