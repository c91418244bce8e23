/** Of the floating bar, in pixels. */
export const BAR_HEIGHT = 64;
export const BAR_EDGE = 12;

/** Room below the bar: that of the device's own gesture line, and never so little that the bar touches the edge. */
export const BOTTOM_INSET = 'max(20px, env(safe-area-inset-bottom, 0px))';
