import { flag, listOf, orElse, record, text, type Found } from '../fields';
import { buckets } from './common';

const option = record({ name: text });
/** Answers name an option by its position: one without a name keeps its place. */
const options = (value: unknown) =>
  (Array.isArray(value) ? value : []).map((entry) => ({ name: '', ...option(entry) }));

const question = record(
  {
    _id: text,
    _source: record({
      category: orElse(text, ''),
      question: text,
      keyword: text,
      options,
      /** Asks "Yes" or "No" first; "Yes" leads to the options. */
      hasSubQuestion: flag,
      subQuestion: text,
    }),
  },
  '_id',
  '_source',
);
export interface ConditionQuestion extends Found<typeof question> {}

/** What sellers are asked about the state of their vehicle. */
export const conditionQuestions = record(
  { list: listOf(question), aggregations: record({ categories: buckets }, 'categories') },
  'list',
  'aggregations',
);
export interface ConditionQuestions extends Found<typeof conditionQuestions> {}

/** The same questions by category. */
export const groupedQuestions = listOf(
  record(
    { key: text, top_documents: record({ hits: record({ hits: listOf(question) }, 'hits') }, 'hits') },
    'key',
    'top_documents',
  ),
);
export type GroupedQuestions = Found<typeof groupedQuestions>;
