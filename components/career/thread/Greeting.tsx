import { Sparkles } from 'lucide-react';
import { FormattedText } from '@/components/conversation/markdown/FormattedText';

/** The mentor has always spoken first. */
export const Greeting = () => (
  <div className="flex items-end gap-2.5">
    <span className="grid size-8 shrink-0 place-items-center rounded-full bg-blue-600 text-white">
      <Sparkles aria-hidden className="size-4" />
    </span>
    <div className="max-w-[88%] rounded-[20px] rounded-bl-[5px] border border-line bg-card px-4 py-3 shadow-card">
      <FormattedText
        text={'Merhaba Kaptan! ⚓\nKariyer hedeflerin, maaşlar veya sertifikalar hakkında konuşabiliriz.'}
        className="text-[15px]/[22px] text-ink first-line:font-bold"
      />
    </div>
  </div>
);
