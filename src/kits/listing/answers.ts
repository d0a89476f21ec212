import type { CarListing, ConditionAnswer, ConditionQuestion, ConditionQuestions } from '@/api/records';

/** What the seller says about one question. */
export interface Answer {
  /** Positions of the chosen options, ascending. */
  options: number[];
  /** Of a question that asks "Yes" or "No" first. */
  choice?: boolean;
}

const savedFor = ({ _id }: ConditionQuestion, { conditions = [] }: CarListing) =>
  conditions.find(({ id }) => id === _id);

export function savedAnswer(question: ConditionQuestion, car: CarListing): Answer {
  const { selectedOption = [], choice } = savedFor(question, car) ?? {};
  const count = question._source.options?.length ?? 0;
  return {
    options: [selectedOption].flat().filter((position) => position >= 0 && position < count),
    choice: choice || undefined,
  };
}

/** "No" and no answer yet look alike. */
export const isSame = (one: Answer, other: Answer) =>
  Boolean(one.choice) === Boolean(other.choice) && one.options.join() === other.options.join();

/** A press on an option: a second one takes it back. Only behind a "Yes" may there be several. */
export function choose({ _source }: ConditionQuestion, answer: Answer, position: number): Answer {
  const others = answer.options.filter((chosen) => chosen !== position);
  const wasChosen = others.length < answer.options.length;
  if (!_source.hasSubQuestion) return { ...answer, options: wasChosen ? [] : [position] };
  return { ...answer, options: wasChosen ? others : [...others, position].sort((one, two) => one - two) };
}

export function isAnswered({ _source }: ConditionQuestion, { options, choice }: Answer) {
  const { category, question, hasSubQuestion, options: offered = [] } = _source;
  const cannotBeAsked = !category || !question || offered.length === 0;
  return cannotBeAsked || options.length > 0 || Boolean(hasSubQuestion && !choice);
}

/** Only these have to be answered. */
export const shownQuestions = ({ list, aggregations }: ConditionQuestions) =>
  aggregations.categories.buckets.flatMap(({ key }) =>
    list.filter(({ _source }) => _source.category === key),
  );

export function toSave(question: ConditionQuestion, answer: Answer, car: CarListing): ConditionAnswer {
  const { category, hasSubQuestion } = question._source;
  return {
    id: question._id,
    selectedOption: hasSubQuestion ? answer.options : (answer.options[0] ?? -1),
    notes: savedFor(question, car)?.notes || undefined,
    hasSubQuestion,
    choice: answer.choice,
    category,
  };
}
