import { useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/Listeners';

/**
 * Raised while a screen signs an account in, checks it and may sign it out again. Meanwhile nobody else acts
 * on that account: the provider holds its reports back and the redirect rules stand still.
 */
let inProgress = false;
const listeners = new Listeners();

export function setLoginFlowInProgress(value: boolean) {
  if (value === inProgress) return;
  inProgress = value;
  listeners.tell();
}

export const isLoginFlowInProgress = () => inProgress;

export const subscribeLoginFlow = listeners.subscribe;

export const useLoginFlowInProgress = () =>
  useSyncExternalStore(subscribeLoginFlow, isLoginFlowInProgress, () => false);
