/** The settings by which the server libraries find this backend instead of the hosted one. */
export function functionsEnvironment(
  projectId: string,
  address: string,
  keyFile: string,
): Record<string, string> {
  const host = new URL(address).host;
  return {
    GCLOUD_PROJECT: projectId,
    FIREBASE_CONFIG: JSON.stringify({
      projectId,
      databaseURL: `${address}?ns=${projectId}`,
      storageBucket: `${projectId}.appspot.com`,
    }),
    FUNCTIONS_EMULATOR: 'true',
    FIREBASE_AUTH_EMULATOR_HOST: host,
    FIRESTORE_EMULATOR_HOST: host,
    FIREBASE_DATABASE_EMULATOR_HOST: host,
    FIREBASE_STORAGE_EMULATOR_HOST: host,
    GOOGLE_APPLICATION_CREDENTIALS: keyFile, // signs links to files
    METADATA_SERVER_DETECTION: 'none', // else the library looks for a cloud machine around it
  };
}
