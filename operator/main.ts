import { type Command, exampleOf, UsageError, usageOf } from './command';
import { approve, ban, copyDocuments, sendBack, unban, waiting } from './commands/accounts';
import { broadcast, survey } from './commands/announcements';
import { answerFeedback, answerSupport, feedback, support } from './commands/answers';
import { banner, removeBanner } from './commands/banners';
import { publishExams } from './commands/exams';
import { publishNews } from './commands/news';
import { outbox } from './commands/outbox';
import { approvePaper, copyPaper, papers, rejectPaper, returnPaper } from './commands/papers';
import { run } from './commands/run';
import { whatsApp } from './commands/whatsApp';
import { type AdminServices, connectAdmin, requireLocalBackend } from './connect';

const COMMANDS: Record<string, Command> = {
  waiting,
  'copy-documents': copyDocuments,
  approve,
  'send-back': sendBack,
  ban,
  unban,
  papers,
  'copy-paper': copyPaper,
  'approve-paper': approvePaper,
  'reject-paper': rejectPaper,
  'return-paper': returnPaper,
  broadcast,
  survey,
  banner,
  'remove-banner': removeBanner,
  feedback,
  'answer-feedback': answerFeedback,
  support,
  'answer-support': answerSupport,
  'publish-news': publishNews,
  'publish-exams': publishExams,
  outbox,
  whatsapp: whatsApp,
  run,
};

const HELP = `What Keldo's own staff do. An account is named by its e-mail address or its id.

${Object.entries(COMMANDS)
  .map(
    ([name, command]) =>
      `  ${usageOf(name, command)}\n      ${command.does}\n      ${exampleOf(name, command)}`,
  )
  .join('\n\n')}

The commands work on the local backend at port KELDO_BACKEND_PORT (9199). With KELDO_HOSTED_PROJECT=<project>
they work on the hosted one, signed in through GOOGLE_APPLICATION_CREDENTIALS.`;

/** The command and its arguments, or a sentence about what is missing. */
function choose([name, ...args]: string[]): [Command, string[]] {
  if (!name || !Object.hasOwn(COMMANDS, name))
    throw new UsageError(
      `${name ? `There is no command "${name}"` : 'Name a command'}; --help lists them all.`,
    );
  const command = COMMANDS[name]!;
  const { takes, andMore } = command;
  if (
    args.length < takes.length ||
    (args.length > takes.length && !andMore) ||
    args.some((text) => !text.trim())
  )
    throw new UsageError(`Use it as ${usageOf(name, command)}, for example: ${exampleOf(name, command)}`);
  return [command, args];
}

/** Names and notes come from strangers: control characters in them could clear this terminal and write lines of their own. */
const harmless = (text: string) => text.replace(/[^\P{Cc}\n\t]/gu, '');

async function main(args: string[]): Promise<void> {
  if (args.some((argument) => argument === '--help' || argument === '-h')) return console.log(HELP);
  const [command, given] = choose(args);
  const hosted = process.env.KELDO_HOSTED_PROJECT;
  const port = Number(process.env.KELDO_BACKEND_PORT ?? 9199);
  if (!hosted) await requireLocalBackend(port);
  const services: AdminServices = connectAdmin(hosted ? { hosted } : { port });
  try {
    console.log(harmless(await command.run(given, services)));
  } finally {
    await services.close();
  }
}

main(process.argv.slice(2)).catch((error) => {
  console.error(harmless(error instanceof UsageError ? error.message : `It failed: ${error.message}`));
  process.exitCode = 1;
});
