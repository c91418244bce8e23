/*
 * Starts a scheduled function by its name through the emulator's own interface, so it works with
 * the local backend only.
 */
import { type Command, UsageError } from '../command';
import { LOCAL_PROJECT } from '../connect';

export const run: Command = {
  does: 'runs a scheduled function of the local backend now',
  takes: ['function'],
  example: 'closeExpiredJobs',
  async run([name], { local }) {
    if (!local)
      throw new UsageError('The hosted backend runs its schedules itself; start one in its console.');
    // The name is encoded so that a slash or question mark in it stays part of the name.
    const answer = await fetch(
      `http://${local}/emulator/v1/projects/${LOCAL_PROJECT}/schedules/${encodeURIComponent(name!)}:run`,
      { method: 'POST', headers: { Authorization: 'Bearer owner' } },
    );
    // Tells a mistyped name from a function that was found but failed.
    if (answer.status === 404) throw new UsageError(`There is no scheduled function "${name}".`);
    if (!answer.ok) throw new UsageError(`"${name}" failed; the log of the local backend says why.`);
    return `${name} has run.`;
  },
};
