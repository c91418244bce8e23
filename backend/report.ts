const QUIET_MS = 10 * 60_000;
let toldAt = Number.NEGATIVE_INFINITY;

const isDiskFull = (error: unknown) =>
  /^(SQLITE_FULL|ENOSPC|EDQUOT)$/.test(String((error as { code?: unknown } | null)?.code));

/** Puts a fault of the backend into its log. On a full disk every write fails: that is told once, as what it is. */
export function report(error: unknown): void {
  if (!isDiskFull(error)) {
    console.error(error);
    return;
  }
  if (performance.now() - toldAt < QUIET_MS) return;
  toldAt = performance.now();
  console.error(
    'The disk is full: nothing can be saved until there is room again. What is stored stays whole.',
  );
}
