/*
 * Builds the inspection checklist from a flat table and derives finished reports from it. The
 * checklist nests questions in sections and sections in categories, and each call makes new
 * objects. For a report, a new checklist is copied with the first option of each question
 * selected, and photos and ratings are added where the question asks for them. Reports are keyed
 * by car id, so they belong to the cars with these numbers.
 */
import { mediaKey } from '../http/json';
import type { CertificationCategory, CertificationQuestion, CertificationReport } from '../records';
import { carId } from './ids';

/**
 * Category and section are repeated on each row and grouped later. The mark after the options
 * needs exactly one space before it and must end the string, or it would stay part of the last
 * option's name.
 */
type Row = [
  category: string,
  stars: boolean,
  section: string,
  keyword: string,
  question: string,
  options: string,
  subQuestion?: string,
];

// A question mark after the options asks for a photo, a star for good, average or bad.
// prettier-ignore
const rows: Row[] = [
  ['Engine',      true,  'Under the bonnet', 'Oil level',      'Is the engine oil at its level?',           'Full|Low|Leaking *'],
  ['Engine',      true,  'Under the bonnet', 'Belts',          'In what state are the belts?',              'Fine|Worn'],
  ['Engine',      true,  'Running',          'Idle',           'Does the engine idle evenly?',              'Yes|No *'],
  ['Exterior',    true,  'Body',             'Panels',         'Which panels were repainted?',              'None|Bonnet|Doors|Bumpers ?'],
  ['Exterior',    true,  'Tyres',            'Tread',          'How deep is the tread?',                    'Over 5 mm|3 to 5 mm|Below 3 mm *'],
  ['Interior',    false, 'Cabin',            'Seats',          'In what state are the seats?',              'Clean|Worn|Torn *'],
  ['Interior',    false, 'Cabin',            'Air conditioning','Does it cool within two minutes?',         'Yes|No'],
  ['Interior',    false, 'Cabin',            'Equipment',      'Has all of the equipment been tried?',      'Audio|Windows|Central locking|Lights', 'What works?'],
  ['Documents',   false, 'Papers',           'Registration',   'Does the chassis number match the papers?', 'Yes|No ?'],
];

/** The checklist that an inspector fills in. */
export function checklist(): CertificationCategory[] {
  // Categories, sections and questions keep the order in which the rows first name them.
  const categories: CertificationCategory[] = [];
  for (const [category, isRatingExist, title, keyword, question, options, subQuestion] of rows) {
    // Rows of one category needn't be neighbours, since the entry is searched for by name each
    // time.
    let entry = categories.find((known) => known.category === category);
    // The new entry is assigned and pushed in one go, so that later pushes into its list reach the
    // object already in the result. Whether the category is rated comes from its first row; the
    // flag on later rows is ignored.
    if (!entry) categories.push((entry = { id: category.toLowerCase(), category, isRatingExist, list: [] }));
    // Searched within this category only, so two categories may have a section of the same title
    // without sharing it.
    let section = entry.list.find((known) => known.title === title);
    if (!section) entry.list.push((section = { title, list: [] }));
    // 'Full|Low|Leaking *' gives the options Full, Low and Leaking, with optionRating true and
    // image false. The mark is cut off before the split but read from the untouched string.
    // Without a sub-question the spread adds nothing, so both keys are absent.
    section.list.push({
      question,
      keyword,
      options: options
        .replace(/ [*?]$/, '')
        .split('|')
        .map((name) => ({ name, selected: false })),
      image: options.endsWith('?'),
      optionRating: options.endsWith('*'),
      ...(subQuestion && { choice: true, subQuestion }),
    });
  }
  return categories;
}

/**
 * The path holds the full car id, so photo(4, 'rear') asks for the file rear.png in the folder of
 * car 4.
 */
const photo = (no: number, view: string) => mediaKey(`cars/${carId(no)}/${view}.png`);

/**
 * Takes the car first and returns a callback for `map`, so the index counts from 0 within each
 * section: even places are rated Good, odd ones Average. A question that asks for no photo keeps
 * image false.
 */
const answered = (no: number) => (question: CertificationQuestion, index: number) => ({
  ...question,
  // Inspectors send the answers back, not how they were asked for.
  choice: undefined,
  subQuestion: undefined,
  options: question.options.map((option, position) => ({ ...option, selected: position === 0 })),
  image: question.image && photo(no, 'side'),
  ...(question.optionRating && {
    optionRatingValue: index % 2 === 0 ? ('Good' as const) : ('Average' as const),
  }),
});

/** What the inspector found on the certified cars. */
export const reports = (): Map<string, CertificationReport> =>
  new Map(
    [4, 18, 19, 20].map((no) => [
      carId(no),
      {
        certifications: checklist().map((category) => ({
          ...category,
          ...(category.isRatingExist && { rating: 4.5 }),
          list: category.list.map((section) => ({ ...section, list: section.list.map(answered(no)) })),
        })),
        imperfections: [{ title: 'Light scratch on the rear bumper', image: photo(no, 'rear') }],
        repairs: no === 4 ? [{ title: 'Left door repainted', image: photo(no, 'side') }] : [],
      },
    ]),
  );
