import { useSyncExternalStore } from 'react';

/**
 * Raised while a screen signs an account in, checks it and may sign it out again. Meanwhile nobody else acts
 * on that account: the provider holds its reports back and the redirect rules stand still.
 */
let inProgress = false;
const listeners = new Set<() => void>();

export function setLoginFlowInProgress(value: boolean) {
  if (value === inProgress) return;
  inProgress = value;
  for (const listener of [...listeners]) listener();
}

export const isLoginFlowInProgress = () => inProgress;

export function subscribeLoginFlow(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useLoginFlowInProgress = () =>
  useSyncExternalStore(subscribeLoginFlow, isLoginFlowInProgress, () => false);
