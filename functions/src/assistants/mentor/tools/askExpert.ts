import { turkishDay } from '@/utils/dates/turkishDay';
import type { Model } from '../../../services/chat';
import { converse, sourcesOf } from '../../conversation/converse';
import { fillIn } from '../../conversation/fillIn';
import { type Tool, tool } from '../../conversation/tool';
import { oneOf, text } from '../../conversation/toolInput';
import prompt from '../expert.md?raw';
import { rankOf, type Seafarer } from '../seafarer';

const EXPERTS = ['CV Analisti', 'Liman Ajanı', 'Maaş Dedektifi'] as const;
const LONGEST_TASK = 2000;

/** Has the same model look at one side of a question on its own, with the mentor's other tools. */
export const askExpert = (model: Model, tools: readonly Tool<Seafarer>[]) =>
  tool({
    name: 'spawn_subagent',
    kind: 'subagent',
    about:
      'Gives one side of a difficult question to an expert of your team, who looks things up and reports to you. Use it when the person asks for an expert ("alt uzman ajana danışarak", "alt ajanla incele") or when several sides have to be compared. The expert knows nothing of this conversation.',
    fields: {
      expert: oneOf(
        EXPERTS,
        'For the profile and CV; for certificates and rules; for salaries and contracts',
      ),
      task: text('What to find out, with everything that the expert has to know', LONGEST_TASK),
    },
    subject: ({ expert }) => expert,
    run: async ({ expert = EXPERTS[0], task = '' }, who: Seafarer, signal) => {
      const person = { expert, rank: rankOf(who) ?? '-', today: turkishDay(Date.now()) };
      const report = await converse({
        ...{ model, tools, who, signal },
        messages: [
          { role: 'system', content: fillIn(prompt, person) },
          { role: 'user', content: task },
        ],
        onProgress: () => {},
      });
      const { text: said, card, tokens } = report;
      return { data: { report: said }, card, tokens, sources: sourcesOf(report) };
    },
  });
