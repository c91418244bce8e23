import { quietly } from '@/utils/quietly';

/**
 * Counts document reads per label. The recording calls stand at every read, so they cost nothing:
 * this product records none, and the snapshot says so.
 */
export type MeterEntry = {
  label: string;
  op: 'query' | 'listen' | 'point' | 'aggregate';
  units: number;
  docs: number;
  bytes: number;
  calls: number;
};
export type MeterSnapshot = {
  entries: MeterEntry[];
  totalUnits: number;
  totalDocs: number;
  totalBytes: number;
  aggregateCalls: number;
  startedAt: number;
};

const meterListeners = new Set<() => void>();
let startedAt = Date.now();

export function meterQuery(_label: string, _documents: readonly unknown[], _mode?: 'query' | 'listen') {}
export function meterPointRead(_label: string, _document: unknown) {}
export function meterAggregate(_label: string) {}

export const getMeterSnapshot = (): MeterSnapshot => ({
  entries: [],
  totalUnits: 0,
  totalDocs: 0,
  totalBytes: 0,
  aggregateCalls: 0,
  startedAt,
});
export const opsBetween = (_from: number, _to: number): MeterEntry[] => [];

export function resetMeter() {
  startedAt = Date.now();
  notifyAll(meterListeners);
}
export function subscribeMeter(listener: () => void) {
  meterListeners.add(listener);
  return () => void meterListeners.delete(listener);
}

export function notifyAll(listeners: Iterable<() => void>) {
  for (const listener of [...listeners]) {
    try {
      listener();
    } catch (error) {
      // One failing subscriber does not keep the others waiting.
      quietly(error);
    }
  }
}
