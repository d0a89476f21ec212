import type { ConditionAnswer, ConditionQuestion } from '../records';

type Row = [category: string, keyword: string, question: string, options: string, subQuestion?: string];

// A question with a sub-question is asked as yes or no; only a yes opens its options. It comes first: the car page
// draws the first question of each category.
// prettier-ignore
const rows: Row[] = [
  ['External Condition', 'Dents', 'Are there dents or rust?', 'Bonnet|Doors|Roof|Bumpers', 'Where are they?'],
  ['External Condition', 'Paint', 'How is the paint?', 'Like new|Light scratches|Needs work'],
  ['External Condition', 'Tyres', 'How much tread do the tyres have left?', 'Over 75%|About half|Replace soon'],
  ['Internal Condition', 'Damage', 'Is anything damaged inside?', 'Seats|Dashboard|Roof lining|Carpets', 'What is damaged?'],
  ['Internal Condition', 'Seats', 'How are the seats?', 'Spotless|Normal wear|Torn or stained'],
  ['Internal Condition', 'Smell', 'Has anybody smoked in the vehicle?', 'No|Yes'],
  ['Mechanical Condition', 'Faults', 'Does anything need repair?', 'Brakes|Clutch|Suspension|Air conditioning', 'What needs repair?'],
  ['Mechanical Condition', 'Engine', 'How does the engine run?', 'Smoothly|With some noise|Needs a check'],
  ['Active Dashboard lights', 'Warning lights', 'Do any warning lights stay on?', 'Engine|Airbag|ABS|Battery', 'Which ones?'],
  ['Modifications', 'Changes', 'Has the vehicle been modified?', 'CNG kit|Wheels|Audio system|Lights', 'What was changed?'],
  ['Keys and More', 'Number of keys', 'How many keys are there?', '1|2|3 or more'],
  ['Keys and More', 'Service book', 'Is the service book complete?', 'Yes|Partly|No'],
];

export const conditionQuestions: ConditionQuestion[] = rows.map(
  ([category, keyword, question, options, subQuestion], index) => ({
    _id: `condition-${index + 1}`,
    _source: {
      category,
      keyword,
      question,
      options: options.split('|').map((name) => ({ name })),
      hasSubQuestion: subQuestion !== undefined,
      ...(subQuestion && { subQuestion }),
    },
  }),
);

/** All questions answered: well for a young vehicle, with a fault or two for a worn one. */
export const answers = (worn: boolean): ConditionAnswer[] =>
  conditionQuestions.map(({ _id, _source: { category, hasSubQuestion } }, index) => {
    const faulty = worn && index % 6 === 0;
    return hasSubQuestion
      ? { id: _id, category, hasSubQuestion, choice: faulty, selectedOption: faulty ? [1] : [] }
      : { id: _id, category, hasSubQuestion, selectedOption: worn ? 1 : 0 };
  });
