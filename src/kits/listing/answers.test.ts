import type { ConditionQuestion } from '@/api/records';

import { choose, isAnswered, savedAnswer, toSave } from './answers';

const options = ['Good', 'Fair', 'Poor'].map((name) => ({ name }));
const paint: ConditionQuestion = {
  _id: 'paint',
  _source: { category: 'Outside', question: 'Paint?', options },
};
const dents: ConditionQuestion = {
  _id: 'dents',
  _source: { category: 'Outside', question: 'Dents?', options, hasSubQuestion: true, subQuestion: 'Where?' },
};
const car = { carId: 'a' };
const nothing = { options: [] };

test('one option or none, and several only behind a "Yes"', () => {
  expect(choose(paint, { options: [2] }, 0).options).toEqual([0]);
  expect(choose(paint, { options: [2] }, 2).options).toEqual([]);
  expect(choose(dents, { options: [2] }, 0).options).toEqual([0, 2]);
  expect(choose(dents, { options: [0, 2] }, 0).options).toEqual([2]);
});

test('a "No" is an answer, a "Yes" needs to say what', () => {
  expect(isAnswered(paint, nothing)).toBe(false);
  expect(isAnswered(dents, nothing)).toBe(true);
  expect(isAnswered(dents, { options: [], choice: true })).toBe(false);
  expect(isAnswered(dents, { options: [1], choice: true })).toBe(true);
});

test('saved answers come back, but for options that are no longer offered', () => {
  const conditions = [
    { id: 'paint', selectedOption: 2, notes: 'Repainted' },
    { id: 'dents', selectedOption: [1, 7], choice: true },
  ];
  const saved = { ...car, conditions };
  expect(savedAnswer(paint, saved)).toEqual({ options: [2] });
  expect(savedAnswer(dents, saved)).toEqual({ options: [1], choice: true });
  expect(toSave(paint, { options: [0] }, saved)).toMatchObject({ selectedOption: 0, notes: 'Repainted' });
  expect(toSave(dents, { options: [0, 1], choice: false }, saved)).toMatchObject({
    selectedOption: [0, 1],
    choice: false,
  });
  expect(toSave(paint, nothing, car).selectedOption).toBe(-1);
});
