/** How far the anchor has come: on the seabed, on its way, at the ship. */
export type Phase = 'seabed' | 'weighing' | 'surface';

/** From this part of the way on the anchor goes up by itself. */
const NEAR_SHIP = 0.85;

export const phaseAt = (progress: number): Phase =>
  progress < 0.05 ? 'seabed' : progress < NEAR_SHIP ? 'weighing' : 'surface';

/** Where something is after `time` seconds, and when it has come to rest. */
export type Course = { at: (time: number) => number; end: number; lasts: number };

export const runUp = (from: number, end: number): Course => ({
  at: (time) => end - (end - from) * 2 ** (-10 * time),
  end,
  lasts: 1,
});

// A spring of damping 10 and stiffness 50: both its decay and its swing are 5 a second.
const sinkBack = (from: number): Course => ({
  at: (time) => from * Math.exp(-5 * time) * (Math.cos(5 * time) + Math.sin(5 * time)),
  end: 0,
  lasts: 1.6,
});

/** What an anchor does that is let go. */
export const courseAfterRelease = (position: number, distance: number): Course =>
  position > distance * NEAR_SHIP ? runUp(position, distance) : sinkBack(position);
