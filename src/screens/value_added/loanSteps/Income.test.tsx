import { render, waitFor } from '@testing-library/react-native';

import { store } from '@/store';
import { mergeUser, signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, findAndType } from '@/testing/press';
import { signIn } from '@/testing/signIn';

import { Income, useIncomeForm } from './Income';

const { answer } = useLocalServer();
afterEach(() => signOut());

test('a decision without a limit ends the one before', async () => {
  await signIn();
  const { email } = store.getState().user.user!;
  mergeUser(email, { creditLimit: 250000 });
  const onDone = jest.fn();
  const Step = () => <Income form={useIncomeForm()} email={email} onDone={onDone} />;
  render(<Step />);
  await findAndPress('Self-Employed', 'radio');
  await findAndType('Your monthly income', '90000');
  await answer('POST loans/generate', 200, { data: { creditScore: 610 } });
  await findAndPress('Get My EMI Offer');
  await waitFor(() => expect(onDone).toHaveBeenCalledWith(false));
  expect(store.getState().user.user).toMatchObject({ creditScore: 610 });
  expect(store.getState().user.user?.creditLimit).toBeUndefined();
});
