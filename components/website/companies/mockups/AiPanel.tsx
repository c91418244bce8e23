/*
 * Draws a still chat in which a question is answered with two candidates. All of it is fixed text
 * inside Mockup, which hides it from assistive technology, and the invitation at the end is a
 * span, so it takes no focus.
 */
import { Bot } from 'lucide-react';
import { Mockup } from './Mockup';

/**
 * The answer above the list says that two of the four candidates look ready, so this has to hold
 * two entries.
 */
const VISAS = [
  { initials: 'K.Ö.', until: '08.2028' },
  { initials: 'B.T.', until: '03.2029' },
];

/**
 * The flattened corner tells the speakers apart: bottom right for the question, top left for the
 * answer.
 */
export const AiPanel = () => (
  <Mockup>
    <p className="ml-auto w-fit max-w-[85%] rounded-2xl rounded-br-md bg-[#7c3aed] px-4 py-3 text-[15px] leading-[22px]">
      acil 3. mühendis lazım, tecrübeli olsun, schengen vizesi de olsun
    </p>
    <p className="mt-6 flex items-center gap-2 font-semibold text-[13px] text-slate-300">
      <Bot size={18} className="text-violet-400" />
      Keldo AI
    </p>
    <div className="mt-2.5 max-w-[92%] rounded-2xl rounded-tl-md bg-white/7 p-4">
      <p className="text-[15px] text-slate-200 leading-[23px]">
        Havuzda üçüncü mühendis yeterliği ve geçerli Schengen vizesi olan 4 aday var. İkisi işe hazır
        görünüyor:
      </p>
      <ul className="mt-3.5 space-y-2">
        {VISAS.map(({ initials, until }) => (
          <li key={initials} className="flex items-center gap-3 rounded-xl bg-[#020617]/50 px-4 py-3">
            <span className="size-2 rounded-full bg-violet-400" />
            <b className="flex-1">{initials}</b>
            <span className="text-[13px] text-slate-400 tabular-nums">Schengen · {until}</span>
          </li>
        ))}
      </ul>
      <span className="mt-3.5 inline-block rounded-full bg-[#7c3aed] px-4 py-2 font-semibold text-[13px]">
        İkisini de görüşmeye çağır
      </span>
    </div>
  </Mockup>
);
