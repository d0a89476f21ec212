import type { CarCertification, CertificationQuestion, CertificationTemplate } from '@/api/records';

import {
  addFinding,
  answerQuestion,
  changeFinding,
  missingIn,
  openChecklist,
  photosToStore,
  photoStored,
  pressOption,
  rate,
  removePhoto,
  tabsOf,
  toReport,
  type Checklist,
  type Edit,
} from './checklist';

const options = [{ name: 'Yes' }, { name: 'No' }];
const oil: CertificationQuestion = { question: 'Oil?', keyword: 'Oil', options, optionRating: true };
const papers: CertificationQuestion = { question: 'Papers?', keyword: 'Papers', options: [], image: true };
const tools: CertificationQuestion = { ...oil, question: 'Tools?', keyword: 'Tools', optionRating: false };
const template: CertificationTemplate = {
  list: [
    {
      _source: { id: 'e', category: 'Engine', isRatingExist: true, list: [{ title: 'Top', list: [oil] }] },
    },
    {
      _source: {
        id: 'p',
        category: 'Papers',
        list: [{ title: 'All', list: [papers, { ...tools, choice: true, subQuestion: 'Which?' }] }],
      },
    },
  ],
  aggregations: { categories: { buckets: [{ key: 'Papers' }, { key: 'Engine' }] } },
};
const photo = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' };
const address = 'https://media/a.jpg';

const after = (start: Checklist, ...edits: Edit[]) => edits.reduce((held, edit) => edit(held), start);
const blank = openChecklist({}, template);
const oilIs = (option: string) => pressOption({ category: 'e', section: 'Top', keyword: 'Oil', option });
const toolsAre = (option: string) =>
  pressOption({ category: 'p', section: 'All', keyword: 'Tools', option }, { several: true });
const good = answerQuestion('e', 'Oil?', { optionRatingValue: 'Good' });
const photographed = answerQuestion('p', 'Papers?', { photo });
const finished = after(blank, rate('e', 4.5), oilIs('Yes'), good, photographed, toolsAre('Yes'));

test('the tabs stand in the order of the template’s categories, the findings first', () => {
  expect(tabsOf(template).map(({ value }) => value)).toEqual([
    'imperfections',
    'repairs',
    'papers',
    'engine',
  ]);
});

const CHOOSE = 'Please select all options';
const PHOTO = 'Please add a photo: Papers?';

test.each<[string, string, Edit[], string | undefined]>([
  ['findings need nothing', 'repairs', [], undefined],
  ['nothing answered', 'engine', [], CHOOSE],
  ['all answered', 'engine', [rate('e', 3), oilIs('No'), good], undefined],
  ['no stars', 'engine', [rate('e', 0), oilIs('No'), good], CHOOSE],
  ['no mark', 'engine', [rate('e', 3), oilIs('No')], CHOOSE],
  ['an option pressed twice', 'engine', [rate('e', 3), oilIs('No'), oilIs('No'), good], CHOOSE],
  ['no photo', 'papers', [toolsAre('No')], PHOTO],
  ['a photo', 'papers', [toolsAre('No'), photographed], undefined],
  [
    'a photo in the media store',
    'papers',
    [toolsAre('No'), photographed, photoStored(photo, address)],
    undefined,
  ],
  ['a photo taken away', 'papers', [toolsAre('No'), photographed, removePhoto('p', 'Papers?')], PHOTO],
])('what a tab still asks for: %s', (_, tab, edits, lack) => {
  expect(missingIn(after(blank, ...edits), tab)).toBe(lack);
});

test('one option, or several where they may be', () => {
  const chosen = (checklist: Checklist, category: number, question: number) =>
    checklist.categories[category]!.list[0]!.list[question]!.options.map(({ selected = false }) => selected);
  expect(chosen(after(blank, oilIs('Yes'), oilIs('No')), 0, 0)).toEqual([false, true]);
  expect(chosen(after(blank, toolsAre('Yes'), toolsAre('No')), 1, 1)).toEqual([true, true]);
});

test('what is sent holds every answer and nothing of this visit', () => {
  const found = after(
    finished,
    addFinding('repairs'),
    addFinding('repairs'),
    changeFinding('repairs', 1, { title: 'Door', photo }),
  );
  expect(photosToStore(found)).toEqual([photo, photo]);
  expect(toReport(after(found, photoStored(photo, address)))).toEqual({
    imperfections: [],
    repairs: [
      { title: '', image: '' },
      { title: 'Door', image: address },
    ],
    certifications: [
      {
        id: 'e',
        category: 'Engine',
        isRatingExist: true,
        rating: 4.5,
        list: [
          {
            title: 'Top',
            list: [
              {
                question: 'Oil?',
                keyword: 'Oil',
                options: [
                  { name: 'Yes', selected: true },
                  { name: 'No', selected: false },
                ],
                image: false,
                optionRating: true,
                optionRatingValue: 'Good',
              },
            ],
          },
        ],
      },
      {
        id: 'p',
        category: 'Papers',
        list: [
          {
            title: 'All',
            list: [
              { question: 'Papers?', keyword: 'Papers', options: [], image: address },
              {
                question: 'Tools?',
                keyword: 'Tools',
                options: [
                  { name: 'Yes', selected: true },
                  { name: 'No', selected: false },
                ],
                image: false,
                optionRating: false,
              },
            ],
          },
        ],
      },
    ],
  });
});

test('a second visit goes on where the first one ended', () => {
  const report = toReport(after(finished, photoStored(photo, address)));
  const again = openChecklist(report, template);
  expect(toReport(again)).toEqual(report);
  expect(missingIn(again, 'papers')).toBeUndefined();
  expect(again.categories[1]!.list[0]!.list[1]).toMatchObject({ choice: true, subQuestion: 'Which?' });
  // The photo may be taken anew, but not left out.
  expect(missingIn(after(again, removePhoto('p', 'Papers?')), 'papers')).toBe(PHOTO);

  const failed = openChecklist(toReport(finished), template);
  expect(missingIn(failed, 'papers')).toBe(PHOTO);
});

test.each<[string, CarCertification]>([
  ['none', {}],
  ['without categories', { certifications: [] }],
])('a report that holds no answers starts with the empty checklist: %s', (_, report) => {
  expect(openChecklist(report, template).categories).toEqual(blank.categories);
});
