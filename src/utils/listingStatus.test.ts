/*
 * Checks that the categories cover the status table, and how a status, known or not, is judged.
 */
import { statusCategories, statuses, submissionState, wasOnline } from './listingStatus';

// Comparing sorted lists finds a status left out of the categories as well as one that stands in
// two.
test('every status has one category', () => {
  const grouped = statusCategories.flatMap(({ values }) => values.map(([name]) => name));
  expect(grouped.sort()).toEqual(Object.keys(statuses).sort());
});

test.each([
  ['CAR_APPROVED', false],
  ['CAR_ONLINE', true],
  ['CAR_NOT_SOLD', true],
  ['UNHEARD_OF', false],
  [undefined, false],
])('%s counts as online: %s', (status, online) => {
  expect(wasOnline(status)).toBe(online);
});

// The second row shows that sold outranks a failed delivery; the last, that "REJECT" counts only
// in a name from the table.
test.each([
  [{ status: 'CAR_IMAGES', visible: true }, 'APPROVED'],
  [{ status: 'CAR_DELIVERY_FAILED', attributes: { sold: true } }, 'APPROVED'],
  [{ status: 'CAR_APPROVED' }, 'APPROVED'],
  [{ status: 'CAR_REVIEW_SUBMIT' }, 'REVIEW_IN_PROGRESS'],
  [{ status: 'CAR_DELIVERY_FAILED' }, 'FOUND_A_PROBLEM'],
  [{ status: 'CAR_IMAGES' }, 'SUBMISSION_REQUIRED'],
  [{ status: 'REJECTED_BY_NOBODY' }, 'SUBMISSION_REQUIRED'],
])('%j, complete, is %s', (listing, state) => {
  expect(submissionState(listing, true)).toBe(state);
});
