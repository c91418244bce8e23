/** A push message as the page and the worker get it. Ours are data messages; others may carry a notification. */
export type PushMessage = {
  notification?: { title?: string; body?: string; icon?: string };
  data?: Record<string, string>;
};

export const pushTexts = ({ notification, data }: PushMessage) => ({
  title: notification?.title || data?.title || undefined,
  body: notification?.body || data?.body || '',
});
