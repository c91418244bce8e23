import { deviceStore } from '@/services/deviceStore';

const MOST = 3;

// A day of the clock at Greenwich, wherever the device is.
const today = () => `contact_limit_${new Date().toISOString().slice(0, 10)}`;
const sentToday = () => Number(deviceStore.read(today())) || 0;

/** Whether this device has sent all it may today. */
export const isLimitReached = () => sentToday() >= MOST;
export const countSentMessage = () => deviceStore.write(today(), String(sentToday() + 1));
