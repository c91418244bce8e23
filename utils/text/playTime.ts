/** "1:05": how long a recording is or how far it has been played. */
export function playTime(seconds: number): string {
  const whole = Number.isFinite(seconds) ? Math.floor(seconds) : 0; // players tell a length before they know it
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
