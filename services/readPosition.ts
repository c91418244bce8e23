/** Where the device is, roughly. Rejects when nobody knows or the reader does not let us; see `isRefusal`. */
export const readPosition = () =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: 15_000 }),
  );

export const isRefusal = (failure: unknown) =>
  failure instanceof GeolocationPositionError && failure.code === failure.PERMISSION_DENIED;
