/** The light over the water at the head of a page. */
export const SkyWash = () => <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />;
