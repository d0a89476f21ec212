import { errorToast } from '@/utils/toasts';

/** What is missing may lie outside the view. */
export const askForInputs = () => errorToast('Please check if all valid inputs are provided.');
