import { render } from '@testing-library/react-native';

import { body_type_constants } from '@/store/carFilter';

import * as pictures from '.';
import * as drawings from './drawings/bodyTypes';

it('finds the file of every picture', () => {
  expect(Object.entries(pictures).filter(([, source]) => !source)).toEqual([]);
});

it('has a drawing for every body type of the car filter', () => {
  const byName: Record<string, typeof drawings.CAR_MODEL_SUV | undefined> = drawings;
  for (const { image } of body_type_constants) {
    const Drawing = byName[image];
    if (!Drawing) throw new Error(`No drawing ${image}`);
    expect(render(<Drawing />).toJSON()).not.toBeNull();
  }
});
