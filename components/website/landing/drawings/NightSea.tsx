import { NightShip } from './NightShip';

/** Where the voyage begins: a dark sea, the first light on the horizon, and a ship that makes for it. */
export const NightSea = () => (
  <div aria-hidden className="landing-sea pointer-events-none absolute inset-x-0 -z-10 overflow-hidden">
    <div className="landing-sky absolute inset-x-0 top-0" />
    <div className="landing-water absolute inset-x-0 bottom-0">
      <svg viewBox="-300 0 600 240" className="landing-glitter" aria-hidden="true">
        <path d={GLITTER.near} stroke="#fdba74" strokeOpacity=".75" strokeWidth="2" />
        <path d={GLITTER.far} stroke="#7dd3fc" strokeOpacity=".28" strokeWidth="1.500" />
      </svg>
    </div>
    <div className="landing-passage absolute">
      <NightShip className="landing-ship w-full" />
    </div>
  </div>
);

/** Light on the water: short strokes, closer together and longer the nearer they lie to the shore we stand on. */
const GLITTER = { near: strokes(34, 30, 1), far: strokes(70, 290, 5) };

function strokes(count: number, reach: number, seed: number) {
  let path = '';
  for (let i = 0; i < count; i++) {
    const depth = (i + 0.5) / count;
    const y = Math.round(3 + depth * depth * 215);
    const sway = Math.sin(i * 12.9898 + seed * 78.233) * 43758.5453;
    const side = (sway - Math.floor(sway)) * 2 - 1;
    const length = Math.round(8 + depth * 30);
    path += `M${Math.round(side * reach * (0.35 + depth * 0.65)) - length / 2} ${y}h${length}`;
  }
  return path;
}
