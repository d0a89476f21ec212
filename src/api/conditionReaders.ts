import { flag, listOf, record, text, type Reader } from './fields';
import { buckets } from './readers';
import type { ConditionQuestion, ConditionQuestions, GroupedConditionQuestions } from './records';

const option = record<{ name: string }>({ name: text });
/** Answers name an option by its position: one without a name keeps its place. */
const options: Reader<{ name: string }[]> = (value) =>
  (Array.isArray(value) ? value : []).map((entry) => ({ name: '', ...option(entry) }));

const question = record<ConditionQuestion>(
  {
    _id: text,
    _source: record<ConditionQuestion['_source']>({
      category: text,
      question: text,
      keyword: text,
      options,
      hasSubQuestion: flag,
      subQuestion: text,
    }),
  },
  '_id',
  '_source',
);

/** What sellers are asked about the state of their vehicle. */
export const conditionQuestions = record<ConditionQuestions>(
  {
    list: listOf(question),
    aggregations: record<ConditionQuestions['aggregations']>({ categories: buckets }, 'categories'),
  },
  'list',
  'aggregations',
);

type Group = GroupedConditionQuestions['aggregations']['group_by_field']['buckets'][number];
type Documents = Group['top_documents'];

const group = record<Group>(
  {
    key: text,
    top_documents: record<Documents>(
      { hits: record<Documents['hits']>({ hits: listOf(question) }, 'hits') },
      'hits',
    ),
  },
  'key',
  'top_documents',
);

/** The same questions by category. */
export const groupedQuestions = listOf(group);
