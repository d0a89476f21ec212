import type { ConditionAnswer, ConditionQuestion, GroupedQuestions } from '@/api/records';

interface Disclosure {
  category: string;
  points: { name: string; applies: boolean }[];
}
interface KeyFact {
  keyword: string;
  answer: string;
}

export const KEYS_AND_MORE = 'Keys and More';

/** Positions arrive as numbers, as texts, and for several choices as a list of either. */
const chosenIn = ({ selectedOption = [] }: ConditionAnswer) => [selectedOption].flat().map(Number);

const answersTo = (question: ConditionQuestion, answers: ConditionAnswer[]) =>
  answers.filter(({ id }) => id === question._id);

/** What the seller has told, laid over the questions of the catalogue. */
export function disclosed(catalogue: GroupedQuestions, answers: ConditionAnswer[]) {
  const groups = catalogue.map(({ key, top_documents }) => ({ key, questions: top_documents.hits.hits }));

  // The first question of a category asks for everything that is wrong there; the others go into detail.
  const categories = groups.flatMap(({ questions: [question] }): Disclosure[] => {
    if (!question?._source.hasSubQuestion) return [];
    const given = answersTo(question, answers).filter(({ category }) => category !== KEYS_AND_MORE);
    const chosen = given.flatMap(chosenIn);
    const { category, options } = question._source;
    const points = options.map(({ name }, position) => ({ name, applies: chosen.includes(position) }));
    return given.length > 0 ? [{ category, points }] : [];
  });

  const keys = groups
    .filter(({ key }) => key === KEYS_AND_MORE)
    .flatMap(({ questions }) => questions)
    .map((question): KeyFact => {
      const { keyword = '', options } = question._source;
      const chosen = answersTo(question, answers).flatMap(chosenIn);
      return { keyword, answer: options.find((_, position) => chosen.includes(position))?.name ?? '' };
    });

  return { categories, keys };
}
