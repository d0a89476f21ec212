import { reviewState } from './reviewState';

test.each([
  [{ visible: true, status: 'SERVICE_REVIEW_SUBMIT' }, 'APPROVED'],
  [{ visible: false, status: 'SERVICE_REVIEW_SUBMIT' }, 'REVIEW_IN_PROGRESS'],
  [{ status: 'SERVICE_DETAILS_ADDED' }, undefined],
])('how far a service with %j is on its way online', (fields, state) => {
  expect(reviewState({ id: 'a', ...fields })).toBe(state);
});
