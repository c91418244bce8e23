import { ChevronRight } from 'lucide-react';
import { Card } from '@/components/ui/Card';
import type { InterviewFormat } from '@/services/interviews/mockInterview';
import { FORMAT_CARDS } from '../interviewTexts';
import { Stage } from './Stage';
import { StageHeading } from './StageHeading';

type FormatStageProps = {
  position: string;
  startError?: string;
  onChoose: (format: InterviewFormat) => void;
};

export const FormatStage = ({ position, startError, onChoose }: FormatStageProps) => (
  <Stage>
    <div className="my-auto">
      <StageHeading className="text-balance font-extrabold text-h2 lg:text-h1">
        Mülakat Simülasyonu
      </StageHeading>
      <p className="mt-2 text-balance text-body text-ink-sub">
        {position
          ? `${position} pozisyonu için hazırlanalım`
          : 'Hedef pozisyonun için AI destekli mülakat pratiği yap'}
      </p>
      {startError && (
        <p className="mt-5 rounded-2xl border border-amber-400/35 bg-amber-400/10 px-4 py-3 text-amber-100 text-sm/5.5">
          ⚠️ {startError}
        </p>
      )}
      <div className="mt-7 space-y-3">
        {FORMAT_CARDS.map(({ format, title, description }) => (
          <Card
            key={format}
            label={title}
            onClick={() => onChoose(format)}
            className="flex items-center gap-3"
          >
            <div className="min-w-0 flex-1">
              <h3 className="font-bold text-[17px]/6">{title}</h3>
              <p className="mt-1 text-ink-sub text-sm">{description}</p>
            </div>
            <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-sub" />
          </Card>
        ))}
      </div>
    </div>
  </Stage>
);
