import { screen } from '@testing-library/react-native';

import type { BuyResume } from '@/api/records';
import { store } from '@/store';
import { getResumeBuyResponse, toggleResumeSheet } from '@/store/ui';
import { renderScreen } from '@/testing/renderScreen';

import { ShowResume } from './ShowResume';

const car = { id: 'r1', carId: 'c1', carItem: { make: 'Tata', model: 'Nexa', year: 2020 } };

test.each([
  ['of a car is offered again', car, true],
  ['of a service is not', { ...car, serviceId: 's1' }, false],
  ['of a car that has gone is not', { ...car, carItem: undefined }, false],
])('an unfinished checkout %s', (_, resume, offered) => {
  store.dispatch(toggleResumeSheet(true));
  store.dispatch(getResumeBuyResponse(resume as BuyResume));
  renderScreen(ShowResume);
  expect(screen.queryByRole('button', { name: 'Continue' }) !== null).toBe(offered);
});
