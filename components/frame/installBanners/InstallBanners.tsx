import AndroidInstallBanner from './AndroidInstallBanner';
import IosInstallBanner from './IosInstallBanner';

/** Each decides for itself whether this visitor should see it. */
export const InstallBanners = () => (
  <>
    <AndroidInstallBanner />
    <IosInstallBanner />
  </>
);
