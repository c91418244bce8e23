import { memo } from 'react';
import type { ToolCall } from '@/services/assistants/chatStreamNode';
import { countedLabels } from './toolLabels';

/** What a finished answer has looked up. */
export const UsedToolsBadges = memo(
  ({ tools = [] }: { tools?: readonly ToolCall[] }) =>
    tools.length > 0 && (
      <ul className="mb-3 flex flex-wrap gap-1.5">
        {countedLabels(tools).map((label) => (
          <li
            key={label}
            className="rounded-full border border-line bg-card px-2.5 py-1 font-medium text-[12px]/4 text-ink-sub"
          >
            ✓ {label}
          </li>
        ))}
      </ul>
    ),
);
