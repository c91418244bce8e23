import { deviceStore } from '@/services/deviceStore';
import type { Broadcast } from './broadcast';

const KEY = '@keldo_last_broadcast_id';

/** Only the newest broadcast is ever shown, so one id tells what this device has seen. */
export const wasSeen = ({ id }: Broadcast) => deviceStore.read(KEY) === id;
export const markSeen = ({ id }: Broadcast) => deviceStore.write(KEY, id);
