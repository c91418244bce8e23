/** Parts two stretches of the page: the horizon, with somebody on it. */
export const HorizonLine = () => (
  <div aria-hidden className="my-18 flex items-end gap-3 text-sky-200/45 md:my-32">
    <span className="mb-[13px] h-px flex-1 bg-current" />
    <svg
      viewBox="0 0 150 62"
      className="w-37.5"
      fill="none"
      stroke="currentColor"
      strokeWidth="1.500"
      strokeLinejoin="round"
      aria-hidden="true"
    >
      <path d="M6 34h120c8 0 12-3 18-6-2 9-5 15-9 20H14c-4-4-7-8-8-14z" />
      <path d="M16 34V14h12v20M13 14h18V9H13zM22 9V2M8 34V22h5" />
      <path d="M40 34V24h12v10M52 34V18h12v16M64 34V14h12v20M76 34V20h12v14M88 34V24h12v10M100 34v-7h12v7" />
      <path d="M0 57q9-5 18 0t18 0 18 0 18 0 18 0 18 0 18 0 18 0" strokeOpacity=".6" />
    </svg>
    <span className="mb-[13px] h-px flex-1 bg-current" />
  </div>
);
