const load = async () => {
  const [email, google, { popupResolver }, { logErrorToFirestore }, { ePostaSorunuBul }] = await Promise.all([
    import('@/services/account/emailAccount'),
    import('@/services/account/googleAccount'),
    import('@/services/backend/googlePopup'),
    import('@/services/logging/logErrorToFirestore'),
    import('@/utils/text/ePostaSorunuBul'),
    // These must be there when the connection is lost: to tell of it, and to go on.
    import('@/components/core/alerts/AlertDialog'),
    import('@/components/ui/overlays/DialogPanel'),
    import('@/components/ui/overlays/SheetPanel'),
  ]);
  return { ...email, ...google, popupResolver, logErrorToFirestore, ePostaSorunuBul };
};
export type SignInServices = Awaited<ReturnType<typeof load>>;

/** Part of the program has not come: the line is gone. */
export class MissingCode extends Error {
  readonly code = 'auth/network-request-failed';
}

/** The backend client is no part of the first paint: it is fetched once the screen stands. */
export async function loadSignInServices(): Promise<SignInServices> {
  try {
    return await load();
  } catch {
    throw new MissingCode('network unavailable');
  }
}
