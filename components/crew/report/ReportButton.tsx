/*
 * Draws the wide button that starts a report. It keeps no state: isGenerating comes from the
 * caller and switches icon, texts and cursor together. Both texts lie in a polite live region, so
 * a screen reader can announce the change from offer to progress without the focus moving.
 */
import { ChevronRight, FileText } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { WaveFoot } from '@/components/ui/WaveFoot';
import { tx } from '@/i18n/tx';

/**
 * onClick stays connected while a report is being made; the hook useHRReport ignores a second
 * request on its own.
 */
type ReportButtonProps = { isGenerating: boolean; onClick: () => void };

/** The page's one filled surface, and its sea. */
export const ReportButton = ({ isGenerating, onClick }: ReportButtonProps) => (
  <Pressable
    busy={isGenerating}
    onClick={onClick}
    className={`press relative isolate flex w-full items-center gap-4 overflow-hidden rounded-2xl bg-blue-600 p-4 text-left text-white lg:px-6 lg:py-5 ${isGenerating ? 'cursor-progress opacity-70' : 'hover:bg-blue-700'}`}
  >
    <WaveFoot className="h-full" />
    <span className="grid size-12 shrink-0 place-items-center rounded-xl bg-white/18">
      {isGenerating ? <Spinner className="size-6" /> : <FileText aria-hidden className="size-6" />}
    </span>
    <span className="min-w-0 flex-1" aria-live="polite">
      <b className="block font-bold text-h4">
        {isGenerating ? tx('Rapor hazırlanıyor…') : tx('İK Raporu Oluştur')}
      </b>
      <span className="mt-0.5 block text-sm">
        {isGenerating
          ? tx('Filo ve personel verileriniz analiz ediliyor')
          : tx('Belge/kontrat riskleri, rütbe dağılımı ve öneriler')}
      </span>
    </span>
    {!isGenerating && <ChevronRight aria-hidden className="size-6 shrink-0" />}
  </Pressable>
);
