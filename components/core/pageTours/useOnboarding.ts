import { createContext, useContext } from 'react';

export type SeenTours = {
  hasSeenTour: (id: string) => boolean;
  /** For good, on this device. Does not wait for the storage. */
  markTourSeen: (id: string) => Promise<void>;
  /** What this device remembers has been read. */
  toursLoaded: boolean;
};

export const OnboardingContext = createContext<SeenTours>({
  hasSeenTour: () => true,
  markTourSeen: async () => {},
  toursLoaded: false,
});

/** Which page tours were seen on this device. Outside the provider all of them were. */
export const useOnboarding = () => useContext(OnboardingContext);
