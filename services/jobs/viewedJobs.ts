const KEY = 'keldo_viewed_jobs';
const LIMIT = 500;

function readViewedJobs(): string[] {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(KEY) ?? '[]');
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}

/** Adds the job ids that the account has seen on other devices to those of this one; the newest 500 stay. */
export function syncCloudViewedJobs(jobIds: unknown) {
  if (!Array.isArray(jobIds)) return;
  const viewed = [...new Set([...readViewedJobs(), ...jobIds])].slice(-LIMIT);
  try {
    localStorage.setItem(KEY, JSON.stringify(viewed));
  } catch {
    // Seen jobs then only look new again.
  }
}
