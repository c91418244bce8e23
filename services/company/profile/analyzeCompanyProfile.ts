import { callFunction } from '@/services/backend/callFunction';
import { failureText } from '@/services/logging/failureText';

/** Field names and texts, as the backend found them. */
export type FoundDetails = Record<string, string | undefined>;
export type ProfileAnalysis = { success: boolean; data?: FoundDetails; error?: string };

/** Has the backend read a company's website or a text about it. Never fails. */
export const analyzeCompanyProfile = (url?: string, aboutText?: string): Promise<ProfileAnalysis> =>
  callFunction<ProfileAnalysis>('scrapeCompanyWebsite', {
    ...(url && { url }),
    ...(aboutText && { aboutText }),
  }).catch((error) => ({ success: false, error: failureText(error) }));
