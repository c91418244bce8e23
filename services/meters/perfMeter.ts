import { notifyAll } from './readMeter';

/** Counts renders, timed steps and frames. Like the read meter it records nothing in this product. */
export type PerfSnapshot = {
  fps: number;
  yenilemeHz: number;
  enKotuKareMs: number;
  jank: number;
  donma: number;
  kare: number;
  sureSn: number;
  renderlar: { label: string; count: number }[];
  olaylar: unknown[];
  ekranlar: { ekran: string; enKotuMs: number }[];
  isler: { label: string; enUzunMs: number }[];
  calisiyor: boolean;
};

const perfListeners = new Set<() => void>();
let resetAt: number | undefined;

export const startPerfMeter = () => () => {};
export function setPerfRoute(_path: string) {}
export function countRender(_label: string) {}
export const perfSpan = <Result>(_label: string, step: () => Result): Result => step();
export const perfSpanAsync = async <Result>(_label: string, step: () => Promise<Result>): Promise<Result> =>
  step();

export const getPerfSnapshot = (): PerfSnapshot => ({
  fps: 0,
  yenilemeHz: 0,
  enKotuKareMs: 0,
  jank: 0,
  donma: 0,
  kare: 0,
  sureSn: resetAt === undefined ? 0 : Math.max(1, Math.floor((Date.now() - resetAt) / 1000)),
  renderlar: [],
  olaylar: [],
  ekranlar: [],
  isler: [],
  calisiyor: false,
});

export function resetPerfMeter() {
  resetAt = Date.now();
  notifyAll(perfListeners);
}
export function subscribePerf(listener: () => void) {
  perfListeners.add(listener);
  return () => void perfListeners.delete(listener);
}
