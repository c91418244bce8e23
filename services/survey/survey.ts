import type { StoredTime } from '@/utils/dates/readTime';

export type SurveyOption = { id: string; text: string; votes?: number };

/** `surveys/{id}`: one question, asked in the seafarer's area while `isActive`. */
export type Survey = {
  id: string;
  question: string;
  options: readonly SurveyOption[];
  /** Everybody who has voted. */
  voters: readonly string[];
  isActive?: boolean;
  createdAt?: StoredTime | null;
};

/** A stored survey; what is missing in it counts as empty. */
export const readSurvey = (id: string, { question, options, voters }: Partial<Survey>): Survey => ({
  id,
  question: question ?? '',
  options: options ?? [],
  voters: voters ?? [],
});

/** Each option's part of all votes, in whole percent. */
export function sharesOf(options: readonly SurveyOption[]): number[] {
  const total = options.reduce((sum, { votes = 0 }) => sum + votes, 0);
  return options.map(({ votes = 0 }) => (total ? Math.round((votes / total) * 100) : 0));
}

/** One vote more for an option. Nobody votes twice: who has voted finds the survey as it is. */
export function withVote(survey: Survey, uid: string, optionId: string): Survey {
  if (survey.voters.includes(uid)) return survey;
  const options = survey.options.map((option) =>
    option.id === optionId ? { ...option, votes: (option.votes ?? 0) + 1 } : option,
  );
  return { ...survey, options, voters: [...survey.voters, uid] };
}
