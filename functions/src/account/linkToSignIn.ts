import type { ActionCodeSettings } from 'firebase-admin/auth';

type MakeLink = (settings?: ActionCodeSettings) => Promise<string>;

/** A one-time link whose page leads on to the sign-in screen from which it was asked for. */
export async function linkToSignIn(origin: string | undefined, make: MakeLink): Promise<string> {
  if (!origin) return make();
  // The sign-in service may not know that page, as with the desktop program's: then its own one ends the way.
  return make({ url: `${origin}/login` }).catch(() => make());
}
