import type { Analytics } from 'firebase/analytics';
import { firebaseConfig } from '@/services/settings';
import { quietly } from '@/utils/quietly';

type Params = Record<string, unknown>;
const QUEUE_LIMIT = 50;

/** The running analytics, null until started and again after `stopAnalytics`. */
export let analytics: Analytics | null = null;
let wanted = false;
let queue: { eventName: string; params?: Params }[] = [];

// Loaded on demand: most visits never get here.
const library = () => import('firebase/analytics');

export const isMeasurementIdSet = (id: string | undefined) =>
  id !== undefined && id !== '' && id !== 'undefined' && !id.includes('XXXXXXXXXX');

/** Starts collecting and sends what waited. Call it only for an account that consents, with the cookie choice "yes". */
export async function initAnalyticsIfAllowed(allowed = false) {
  if (allowed !== true) return;
  wanted = true;
  if (analytics || !isMeasurementIdSet(firebaseConfig.measurementId)) return;
  try {
    const { getAnalytics, isSupported, logEvent: send, setAnalyticsCollectionEnabled } = await library();
    if (!(await isSupported())) return;
    const { app } = await import('./app');
    if (!wanted || analytics) return; // stopped or started meanwhile
    const started = getAnalytics(app);
    setAnalyticsCollectionEnabled(started, true);
    analytics = started;
    const waiting = queue;
    queue = [];
    for (const { eventName, params } of waiting) send(started, eventName, params);
  } catch (error) {
    // Analytics never gets in the user's way.
    quietly(error);
  }
}

/** The account in effect changed or does not consent: nothing of it may be collected, what waits included. */
export async function stopAnalytics() {
  wanted = false;
  queue = [];
  const running = analytics;
  analytics = null;
  if (!running) return;
  try {
    (await library()).setAnalyticsCollectionEnabled(running, wanted);
  } catch (error) {
    // The library was loaded when analytics started.
    quietly(error);
  }
}

export async function logEvent(eventName: string, params?: Params) {
  if (!analytics) {
    if (queue.length < QUEUE_LIMIT) queue.push({ eventName, params });
    return;
  }
  try {
    const running = analytics;
    (await library()).logEvent(running, eventName, params);
  } catch (error) {
    // The event is lost.
    quietly(error);
  }
}

export async function setUserProperties(properties: Params) {
  if (!analytics) return;
  try {
    const running = analytics;
    (await library()).setUserProperties(running, properties);
  } catch (error) {
    // The properties are lost.
    quietly(error);
  }
}
