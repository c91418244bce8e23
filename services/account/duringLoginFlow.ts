import { setLoginFlowInProgress } from './loginFlow';

/** Keeps provider and redirect rules still until the account is checked, and lets them act on what is left then. */
export async function duringLoginFlow<Result>(flow: () => Promise<Result>): Promise<Result> {
  setLoginFlowInProgress(true);
  try {
    return await flow();
  } finally {
    setLoginFlowInProgress(false);
  }
}
