import { flag, label, listOf, number, oneOf, orElse, record, text, type Found, type Reader } from '../fields';
import { buckets } from './common';

const question = record({
  /** Names the question within its category. */
  question: orElse(text, ''),
  /** The short label that the report shows. */
  keyword: text,
  /** Some questions ask for a photo or a mark only. */
  options: orElse(listOf(record({ name: text, selected: flag }, 'name')), []),

  /** True asks for a photo; an answered question holds its address. */
  image: ((value) => flag(value) ?? text(value)) as Reader<boolean | string>,
  /** Whether the certifier also says how good it is. */
  optionRating: flag,
  optionRatingValue: oneOf('Good', 'Average', 'Bad'),
  choice: flag,
  subQuestion: text,
});
export interface CertificationQuestion extends Found<typeof question> {}

const section = record({ title: orElse(text, ''), list: listOf(question) }, 'list');
export interface CertificationSection extends Found<typeof section> {}

const category = record(
  {
    /** Kept as it came: other apps compare it with the template's. */
    id: orElse(label, ''),
    category: text,
    isRatingExist: flag,
    /** Stars from 0 to 5 in halves; 0 is not rated. */
    rating: number,
    list: listOf(section),
  },
  'category',
  'list',
);
export interface CertificationCategory extends Found<typeof category> {}

/** The empty checklist; the buckets have the categories in the order of the tabs. */
export const certificationTemplate = record(
  {
    list: listOf(record({ _source: category }, '_source')),
    aggregations: record({ categories: buckets }, 'categories'),
  },
  'list',
  'aggregations',
);
export interface CertificationTemplate extends Found<typeof certificationTemplate> {}

const finding = record({
  title: text,
  /** "" without a photo. */
  image: text,
});
export interface CertificationFinding extends Found<typeof finding> {}

/** What a certifier found on one car. */
export const certification = record({
  certifications: listOf(category),
  repairs: listOf(finding),
  imperfections: listOf(finding),
});
export interface CarCertification extends Found<typeof certification> {}
