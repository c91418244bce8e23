const load = async () => {
  const [email, google, { popupResolver }, { logErrorToFirestore }] = await Promise.all([
    import('@/services/account/emailAccount'),
    import('@/services/account/googleAccount'),
    import('@/services/backend/googlePopup'),
    import('@/services/logging/logErrorToFirestore'),
    import('@/components/core/AlertDialog'), // it must be there to tell of a lost connection
  ]);
  return { ...email, ...google, popupResolver, logErrorToFirestore };
};
export type SignInServices = Awaited<ReturnType<typeof load>>;

/** The backend client is no part of the first paint: it is fetched once the screen stands. */
export async function loadSignInServices(): Promise<SignInServices> {
  try {
    return await load();
  } catch {
    throw Object.assign(new Error('network unavailable'), { code: 'auth/network-request-failed' });
  }
}
