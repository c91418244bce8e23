/** The dark mound from which the anchor is weighed. */
export const Seabed = () => (
  <svg
    aria-hidden="true"
    viewBox="0 0 400 180"
    preserveAspectRatio="none"
    className="absolute inset-x-0 bottom-0 h-[26%] w-full opacity-[calc(1-var(--p,0)*1.7)] will-change-[opacity]"
  >
    <path fill="#0b2235" d="M0 84C70 40 118 62 176 46s96-34 224 26v108H0z" />
    <path fill="#071827" d="M0 118c60-26 120-18 190-32s140-10 210 22v72H0z" />
  </svg>
);
