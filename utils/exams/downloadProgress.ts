export type DownloadProgress = {
  /** 0 to 100. */
  percent: number;
  /** "8 sn"; none while it cannot be told. */
  timeLeft?: string;
};

/** A rate measured over less than this says nothing. */
const SHORTEST = 500;

export function downloadProgress(received: number, total: number, elapsedMs: number): DownloadProgress {
  const percent = (received / total) * 100;
  if (elapsedMs <= SHORTEST || percent <= 0) return { percent };
  const seconds = Math.ceil((total - received) / (received / (elapsedMs / 1000)));
  return { percent, timeLeft: seconds < 60 ? `${seconds} sn` : `${Math.ceil(seconds / 60)} dk` };
}
