import { quietly } from '@/utils/quietly';

/** Keldo hears of a fault in drawing something. */
export const reportFault = (error: Error, userId?: string) =>
  void import('@/services/logging/logger')
    .then(({ logFatal }) => logFatal(error, 'ERROR_BOUNDARY', userId))
    .catch(quietly);
