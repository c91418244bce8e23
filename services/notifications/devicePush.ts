/** Phone apps register with their own push service; a browser has no such token. */
export const registerForPushNotificationsAsync = async (): Promise<string | undefined> => undefined;

/** Pushing is the backend's work: it follows the notification document that the caller writes. */
export async function sendPushNotification(_token: string, _title: string, _body: string, _data?: object) {}
