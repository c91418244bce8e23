/*
 * Draws the pipeline stages as a row of labelled bars, filled up to the stage that an application
 * has reached.
 */
import { memo } from 'react';
import { PIPELINE_STAGES } from '@/utils/applications/applicationStatus';

/** How far an application has come. */
export const PipelineStageBar = memo(({ stageIndex, isDark }: { stageIndex: number; isDark: boolean }) => {
  const track = isDark ? '#262626' : '#e2e8f0';
  const passed = isDark ? '#94a3b8' : '#64748b';
  const ahead = isDark ? '#404040' : '#cbd5e1';
  return (
    <ol className="grid grid-cols-5 gap-1">
      {PIPELINE_STAGES.map(({ id, label, dot }, index) => {
        const isCurrent = index === stageIndex;
        // With stageIndex 2, the labels at 0 and 1 get the passed grey, the one at 2 its own dot
        // colour and the later ones the grey for what lies ahead. The bars at 0 to 2 are each
        // filled with their own stage's dot.
        const color = isCurrent ? dot : index < stageIndex ? passed : ahead;
        return (
          <li key={id} aria-current={isCurrent ? 'step' : undefined} className="min-w-0">
            <div
              className="mb-1 h-1 rounded-full"
              style={{ backgroundColor: index <= stageIndex ? dot : track }}
            />
            <span
              className={`block truncate text-center text-[10px] ${isCurrent ? 'cramped:w-max font-extrabold' : 'cramped:sr-only font-medium'}`}
              style={{ color }}
            >
              {label}
            </span>
          </li>
        );
      })}
    </ol>
  );
});
