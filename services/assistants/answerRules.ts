import { codeOf } from '@/utils/errorFields';

/** When an assistant's answer may still come, and when it is lost. */

/** A timer that fires later than this says that the device slept, not that the answer is lost. */
export const SAYAC_GECIKME_TOLERANSI_MS = 5_000;

type Fired = { armedAt: number; now: number; timeoutMs: number; connected: boolean };

/** What it means that an answer's timer has fired: look again soon, wait anew, or give up. */
export function watchdogVerdict({ armedAt, now, timeoutMs, connected }: Fired) {
  if (!connected) return 'recheck';
  return now - armedAt - timeoutMs > SAYAC_GECIKME_TOLERANSI_MS ? 'restart' : 'decide';
}

const UNDECIDED = ['internal', 'unavailable', 'cancelled', 'unknown'].map((code) => `functions/${code}`);

/** The request has failed, but the server may be at work all the same. */
export const isIndeterminateCallableError = (error: unknown) => UNDECIDED.includes(codeOf(error) ?? '');

type Stored = { isStreaming?: boolean };

/** The progress tells more than the message, until the server has ended it. */
export const shouldUseLiveStream = ({ isStreaming }: Stored) => isStreaming !== false;

/** Only then may a reader still end the message. */
export const isStillStreamingOnServer = ({ isStreaming }: Stored) => isStreaming === true;
