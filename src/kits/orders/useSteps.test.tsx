import { waitFor } from '@testing-library/react-native';

import { ApiError, errorText } from '@/api/errors';
import { renderScreen } from '@/testing/renderScreen';
import * as toasts from '@/utils/toasts';

import { useSteps } from './useSteps';

test('a step that is refused as done already isn’t told as done: the record is read again', async () => {
  const done = jest.spyOn(toasts, 'successToast').mockImplementation();
  const failed = jest.spyOn(toasts, 'errorToast').mockImplementation();
  const hasMovedOn = jest.fn(async () => true);
  let steps!: ReturnType<typeof useSteps>;
  renderScreen(function Host() {
    steps = useSteps(hasMovedOn);
    return null;
  });
  steps.run({
    work: () => Promise.reject(new ApiError('no', 409, { Error: 'This step is done already' })),
    done: 'Confirmed',
    failed: (error) => errorText(error, 'Error'),
  });
  await waitFor(() => expect(hasMovedOn).toHaveBeenCalledTimes(1));
  expect(failed).toHaveBeenCalledWith('This step is done already');
  expect(done).not.toHaveBeenCalled();
});
