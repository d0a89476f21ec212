/*
 * Builds the readers for car certifications and for the template they follow. Both nest
 * categories, sections and questions and share the same category reader, so a change to how a
 * question is read affects both.
 */
import { asIs, flag, listOf, newRecord, number, record, text, type Reader } from './fields';
import { buckets } from './readers';
import type {
  CarCertification,
  CertificationCategory,
  CertificationFinding,
  CertificationQuestion,
  CertificationSection,
  CertificationTemplate,
} from './records';

const findings = listOf(record<CertificationFinding>({ title: text, image: text }));
const inspected = record<CertificationQuestion>({
  question: text,
  keyword: text,
  options: listOf(newRecord({ name: text, selected: flag }, 'name')),
  // The certifier's answers go back as they are.
  image: asIs,
  optionRating: asIs,
  optionRatingValue: asIs,
  choice: asIs,
  subQuestion: asIs,
});
/** Some questions ask for a photo or a mark only. */
const certificationQuestion: Reader<CertificationQuestion> = (value) => {
  const question = inspected(value);
  // A question that came without options gets an empty list, so code can loop over `options`
  // without a check. One that couldn't be read stays undefined instead of becoming a record with
  // nothing but options.
  return question && { ...question, options: question.options ?? [] };
};
const certificationSection = record<CertificationSection>(
  { title: text, list: listOf(certificationQuestion) },
  'list',
);
const certificationCategory = record<CertificationCategory>(
  { id: asIs, category: text, isRatingExist: flag, rating: number, list: listOf(certificationSection) },
  'category',
  'list',
);

export const certification = record<CarCertification>({
  imperfections: findings,
  repairs: findings,
  certifications: listOf(certificationCategory),
});

/**
 * Here each category sits inside a `_source`, as in a search hit, whereas a certification lists
 * its categories directly.
 */
export const certificationTemplate = record<CertificationTemplate>(
  {
    list: listOf(record<{ _source: CertificationCategory }>({ _source: certificationCategory }, '_source')),
    aggregations: record<CertificationTemplate['aggregations']>({ categories: buckets }, 'categories'),
  },
  'list',
  'aggregations',
);
