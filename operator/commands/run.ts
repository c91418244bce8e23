import { type Command, UsageError } from '../command';
import { LOCAL_PROJECT } from '../connect';

export const run: Command = {
  does: 'runs a scheduled function of the local backend now',
  takes: ['function'],
  example: 'closeExpiredJobs',
  async run([name], { local }) {
    if (!local)
      throw new UsageError('The hosted backend runs its schedules itself; start one in its console.');
    const answer = await fetch(`http://${local}/${LOCAL_PROJECT}/europe-west1/${encodeURIComponent(name!)}`, {
      method: 'POST',
      headers: { Authorization: 'Bearer owner' },
    });
    if (!answer.ok) throw new UsageError(`"${name}" did not run: the backend answered ${answer.status}.`);
    return `${name} has run.`;
  },
};
