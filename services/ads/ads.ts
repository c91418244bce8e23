/**
 * Advertising exists on other platforms only. Who wants to show an ad tests first whether its piece is there.
 */
export const BannerAd = null;
export const BannerAdSize = null;
export const InterstitialAd = null;
export const AdEventType = null;
export const NativeAd = null;
export const NativeAdView = null;
export const NativeAdEventType = null;
export const NativeAsset = null;
export const NativeMediaView = null;

export function initAdMob(_configuration?: unknown) {}
export async function openAdInspector() {}
