import { onValue, ref } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { watchdogVerdict } from './answerRules';

const FULL_WAIT_MS = 120_000;
const SHORT_WAIT_MS = 15_000;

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
