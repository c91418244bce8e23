/*
 * Draws how a job advert looks as a search result, with the channels it reaches in a row beneath.
 * The query and the result are fixed text; only the host name comes from HostName.
 */
import { HostName } from '@/components/website/frame/HostName';
import { MockSearch } from './MockSearch';
import { Mockup } from './Mockup';

/**
 * Three names fill the three columns of the grid; a fourth would wrap to a new row. Each name is
 * its own key.
 */
const CHANNELS = ['Google', 'Telegram', 'WhatsApp önizleme'];

export const Reach = () => (
  <Mockup>
    <MockSearch query="baş mühendis iş ilanı" />
    <div className="mt-3 rounded-2xl bg-white/5 p-5">
      <p className="text-[13px] text-slate-400">
        <HostName of="publicSite" /> › job
      </p>
      <p className="mt-1.5 font-semibold text-[#93c5fd] text-[18px] leading-[26px]">
        Baş Mühendis — Pruva Denizcilik | Keldo Videvida
      </p>
      <p className="mt-2 text-slate-400 leading-[22px]">
        Uzakyol baş mühendis ilanı, dökme yük. Katılış tarihi ve maaş ilanda belirtilmiştir. Başvuru için
        komisyon alınmaz.
      </p>
    </div>
    <ul className="mt-3 grid grid-cols-3 gap-2 text-center font-semibold text-[12px] text-indigo-300 leading-4 min-[420px]:text-[13px]">
      {CHANNELS.map((channel) => (
        <li key={channel} className="grid min-h-11 place-items-center rounded-xl bg-[#6366f1]/15 px-2 py-2">
          {channel}
        </li>
      ))}
    </ul>
  </Mockup>
);
