import { appendFileSync } from 'node:fs';

// Captures what passes on the wire when WIRE=<file> is set; one JSON line each.
const file = process.env.WIRE;
export function wire(kind: string, detail: unknown): void {
  if (!file) return;
  appendFileSync(file, JSON.stringify([Date.now(), kind, detail]) + '\n');
}
