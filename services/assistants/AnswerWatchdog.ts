import { onValue, ref } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';

/** A timer that fires later than this says that the device slept, not that the answer is lost. */
export const SAYAC_GECIKME_TOLERANSI_MS = 5_000;
const FULL_WAIT_MS = 120_000;
const SHORT_WAIT_MS = 15_000;

type Fired = { armedAt: number; now: number; timeoutMs: number; connected: boolean };

/** What it means that an answer's timer has fired: look again soon, wait anew, or give up. */
export function watchdogVerdict({ armedAt, now, timeoutMs, connected }: Fired) {
  if (!connected) return 'recheck';
  return now - armedAt - timeoutMs > SAYAC_GECIKME_TOLERANSI_MS ? 'restart' : 'decide';
}

/** Gives an answer up after two minutes of silence, but not because the connection or the device was asleep. */
export class AnswerWatchdog {
  private timer?: ReturnType<typeof setTimeout>;
  private connected = true;
  private isOver = false;
  private readonly leaveConnection: () => void;

  /** `giveUp` tells whether that is settled; else it is asked again a little later. */
  constructor(private readonly giveUp: () => Promise<boolean>) {
    this.leaveConnection = onValue(ref(rtdb, '.info/connected'), (snapshot) => {
      const wasConnected = this.connected;
      this.connected = snapshot.val() === true;
      if (this.connected && !wasConnected) this.arm();
    });
  }

  arm(timeoutMs = FULL_WAIT_MS): void {
    clearTimeout(this.timer);
    if (this.isOver) return;
    const armedAt = Date.now();
    this.timer = setTimeout(() => this.fire(armedAt, timeoutMs), timeoutMs);
  }

  end(): void {
    this.isOver = true;
    clearTimeout(this.timer);
    this.leaveConnection();
  }

  private async fire(armedAt: number, timeoutMs: number): Promise<void> {
    const verdict = watchdogVerdict({ armedAt, now: Date.now(), timeoutMs, connected: this.connected });
    if (verdict === 'restart') return this.arm();
    if (verdict === 'decide' && (await this.giveUp())) return;
    this.arm(SHORT_WAIT_MS);
  }
}
