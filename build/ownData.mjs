export const CLIENTS = ['services/account/signInService.ts', 'services/account/accountStore.ts'];

/** The backend's clients and the first parts of the home: whoever has signed in on this device needs them at once. */
export const OWN_DATA = [
  ...CLIENTS,
  'services/liveData/watchCandidate.ts',
  'services/notifications/notificationStore.ts',
  'components/home/stats/HomeFigures.tsx',
  'components/home/status/ExpiryCard.tsx',
];
