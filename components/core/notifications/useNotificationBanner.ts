import { createContext, useContext } from 'react';

export type Banner = {
  title: string;
  body: string;
  /** Chooses colour and icon. */
  type: string;
  onPress?: () => void;
};
export type NotificationBanner = {
  showBanner: (banner: Banner) => void;
  hideBanner: () => void;
  /** The last one, also while it is hidden: it slides out with its content. */
  banner: Banner | null;
  visible: boolean;
};

export const NotificationBannerContext = createContext<NotificationBanner>({
  showBanner: () => {},
  hideBanner: () => {},
  banner: null,
  visible: false,
});

/** The notice at the top of the window. Outside the provider nothing is shown. */
export const useNotificationBanner = () => useContext(NotificationBannerContext);
