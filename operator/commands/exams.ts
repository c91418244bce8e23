/*
 * Publishes exams from a JSON file. Every exam is checked and reduced to its known fields before
 * `storeExams` gets the list, so one faulty exam keeps the whole file out.
 */
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import { type Question, readQuestions } from '@/utils/exams/questions';
import { type Command, UsageError } from '../command';
import { type ExamWithQuestions, storeExams } from '../examCatalogue';
import { readJson } from '../readJson';

const isText = (value: unknown) => typeof value === 'string' && value.trim() !== '';

/**
 * The right answer is an index into the options: of four options, 3 is the last valid one and 4
 * finds nothing. An empty list of options fails for the same reason.
 */
const isQuestion = ({ question, options, correctAnswer }: Question) =>
  isText(question) && Array.isArray(options) && options.every(isText) && isText(options[correctAnswer]);

/** Only fields that an exam has get into the database, and only questions that can be answered. */
function readExam(given: ExamWithQuestions): ExamWithQuestions {
  // `Object` turns null into an empty object, so a broken entry ends in the message about its id
  // and not in a TypeError.
  const { id, active, title, department, category, duration, questionCount } = Object(
    given,
  ) as ExamWithQuestions;
  if (!isText(id) || !canBeDocumentId(id)) throw new UsageError(`An exam has the id "${id}".`);
  const questions = readQuestions(given.questions) ?? undefined;
  // Finds the first faulty question; -1 means none, also when there are no questions at all. The
  // message counts from one.
  const wrong = questions?.findIndex((question) => !isQuestion(Object(question))) ?? -1;
  if (wrong >= 0)
    throw new UsageError(`Question ${wrong + 1} of "${id}" lacks a text, options or its right answer.`);
  if (!isText(title)) throw new UsageError(`"${id}" has no title.`);
  // An exam that is only announced may come without questions.
  if (active && !questions?.length) throw new UsageError(`"${id}" is active but has no questions.`);
  return { id, active: active === true, title, department, category, duration, questionCount, questions };
}

export const publishExams: Command = {
  does: 'publishes exams with their questions, or replaces those with the same id; "active": false announces one. Devices follow within twelve hours',
  takes: ['file'],
  example: 'seed/exams.json',
  async run([file], services) {
    const given = await readJson(file!);
    if (!Array.isArray(given)) throw new UsageError('The file must hold a list of exams.');
    const exams = given.map(readExam);
    await storeExams(services, exams);
    const active = exams.filter((exam) => exam.active).length;
    const questions = exams.reduce((sum, exam) => sum + (exam.questions?.length ?? 0), 0);
    return `Open: ${active}, with ${questions} questions. Announced: ${exams.length - active}.`;
  },
};
