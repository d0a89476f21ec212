import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';
import { systemAlert } from '@/platform/systemAlert';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { Payments } from './Payments';

jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const { network, answer } = useLocalServer();
afterEach(() => signOut());

const requests = (start: string) => network.requests.filter((request) => request.startsWith(start)).length;

/** Toasts outlive the screen, so the next test would see them. */
async function told(text: string) {
  await screen.findByText(text);
  for (const dismiss of screen.getAllByRole('button', { name: 'Dismiss' })) fireEvent.press(dismiss);
}

const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

async function open(account: string, params = {}) {
  await signIn(`${account}@example.com`);
  renderScreen(Payments, params);
  await settled();
}

describe('virtual bank accounts', () => {
  const fill = () => {
    type('Bank Code:', 'UTIB');
    type('Full Name:', 'Aarav M');
    type('Pan Number:', 'abcde1234f');
    type('Phone Number:', '9876543210');
  };

  test('a verified user adds one, which the list then shows', async () => {
    await open('buyer');
    press('Add Bank');
    press('Add');
    screen.getByText('Please enter your bank code');
    fill();
    press('Add');
    press('Add');
    await told('Virtual Account Created Successfully');
    await screen.findByText('Aarav M');
    expect(screen.queryByText('Add Virtual Bank')).toBeNull();
    expect(requests('POST payments/account')).toBe(1);

    press('Add Bank');
    await settled();
    expect(screen.getByLabelText('Bank Code:').props.value).toBe('');
  });

  test.each([
    [{ message: 'This PAN is in use' }, 'This PAN is in use'],
    [{}, 'Something went wrong'],
  ])('a refusal is told and keeps what was typed: %j', async (reply, text) => {
    await answer('POST payments/account', 400, reply);
    await open('buyer');
    press('Add Bank');
    fill();
    press('Add');
    await told(text);
    expect(screen.getByLabelText('Pan Number:').props.value).toBe('ABCDE1234F');
  });

  test('an order without an answer isn’t done by another account, and two that came of one are told of', async () => {
    await open('buyer');
    press('Add Bank');
    fill();
    await answer('POST payments/account', 504, {});
    press('Add');
    await told('Something went wrong');
    type('Bank Code:', 'HDFC');
    press('Add');
    await told('Virtual Account Created Successfully');

    await findAndPress('Add Bank');
    fill();
    network.repeated = 'POST payments/account';
    press('Add');
    await told('2 virtual accounts were created. If you wanted one, tell the support.');
    expect(requests('POST payments/account')).toBe(3);
  });

  test('an unverified user is led to the identity check, and nothing is sent', async () => {
    await open('owner');
    screen.getByRole('button', { name: 'Verify Me' });
    press('Add Bank');
    press('Add');
    await told('Please verify your aadhaar');
    expect(requests('POST payments/account')).toBe(0);
  });

  test('a failed load can be repeated', async () => {
    await signIn();
    await answer('GET payments/account', 500, {});
    renderScreen(Payments);
    fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    await screen.findByText('Aarav Mehta');
  });

  test('a screen that asks for an account gets the one that is pressed', async () => {
    const onSelect = jest.fn();
    jest.spyOn(console, 'error').mockImplementation(() => {}); // there is no screen to go back to
    await open('buyer', { onSelect });
    await findAndPress('Aarav Mehta');
    expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ name: 'Aarav Mehta' }));
  });
});

describe('wallet', () => {
  const fill = (number = '4111111111111111') => {
    type('Name on Card:', 'Imran Sheikh');
    type('Card Number:', number);
    type('Card Expiration:', '12/30');
    type('Card CVC/CVV:', '987');
    type('Amount', '500');
  };
  const openForm = async () => {
    await open('smalldealer');
    press('Add Wallet Balance');
  };
  const balance = () => store.getState().user.user?.wallet_balance;

  test('a top-up sends the card once and forgets it', async () => {
    const log = jest.spyOn(console, 'log');
    await openForm();
    fill();
    press('Add Balance');
    press('Add Balance');
    await told('Balance Added Successfully');
    await waitFor(() => expect(balance()).toBe(2000));
    expect(requests('POST buy/balance')).toBe(1);

    press('Add Wallet Balance');
    screen.getByText(/₹2000/);
    for (const label of ['Name on Card:', 'Card Number:', 'Card Expiration:', 'Card CVC/CVV:', 'Amount'])
      expect(screen.getByLabelText(label).props.value).toBe('');
    await settled();
    const kept = JSON.stringify([
      store.getState(),
      queryClient.getQueryCache().getAll(),
      await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
      log.mock.calls,
      jest.mocked(console.warn).mock.calls,
    ]);
    expect(kept).not.toMatch(/4111|"987"/);
  });

  test.each(['0', '-5', '1e3', '5 rupees', '1,000', '12.345'])(
    'an amount of "%s" sends nothing',
    async (amount) => {
      await openForm();
      fill();
      type('Amount', amount);
      press('Add Balance');
      screen.getByText('Invalid amount');
      expect(requests('POST')).toBe(1); // the sign-in
    },
  );

  test('a refused card shows the reason and never reaches the wallet', async () => {
    await openForm();
    fill('4111111111110002');
    press('Add Balance');
    await told('Your card was declined.');
    expect(requests('POST buy/balance')).toBe(0);
    expect(screen.getByLabelText('Card Number:').props.value).toBe('4111 1111 1111 0002');
  });

  test('a refused payment is told, and keeps what was typed', async () => {
    await answer('POST buy/balance', 400, { Error: 'The payment was refused' });
    await openForm();
    fill();
    press('Add Balance');
    await told('The payment was refused');
    expect(screen.getByLabelText('Amount').props.value).toBe('500');
    press('Add Balance');
    await told('Balance Added Successfully');
  });

  test.each([
    ['500', 1, 'Balance Added Successfully', 2000],
    ['0.3', 1, 'Balance Added Successfully', 1500.3],
    // By a browser whose connection broke.
    ['500', 2, '₹1000 was added. If you wanted ₹500, ask the support for the rest.', 2500],
  ])(
    'when the answer gets lost, the balance tells of ₹%s sent %i times',
    async (amount, times, text, sum) => {
      await openForm();
      fill();
      type('Amount', amount);
      await answer('POST buy/balance', 504, {}, 1, true);
      if (times === 2) network.repeated = 'POST buy/balance';
      press('Add Balance');
      await told(text);
      await waitFor(() => expect(balance()).toBe(sum));
      expect(requests('POST buy/balance')).toBe(1);
    },
  );

  test('while a card may still be charged, another one is charged only for who wants it', async () => {
    await openForm();
    await answer('POST buy/balance', 504, {});
    fill();
    press('Add Balance');
    await told('The money may have been taken. Please look at your balance before you try again.');
    for (const [decision, sent] of [
      ['Cancel', 1],
      ['Pay again', 2],
    ] as const) {
      await settled();
      jest.mocked(systemAlert).mockResolvedValueOnce(decision);
      press('Add Balance');
      await waitFor(() => expect(systemAlert).toHaveBeenCalledTimes(sent));
      await settled();
      expect(requests('POST buy/balance')).toBe(sent);
    }
    await told('Balance Added Successfully');
  });

  test('while the card service looks at a card, somebody else signs in, whose wallet gets nothing of it', async () => {
    await openForm();
    fill();
    const { fetch } = global;
    const checked = new Promise<void>((done) => {
      global.fetch = async (...request) => {
        global.fetch = fetch;
        const reply = await fetch(...request);
        await signOut();
        await signIn('dealer@example.com');
        done();
        return reply;
      };
    });
    press('Add Balance');
    await checked;
    await settled();
    expect(requests('POST buy/balance')).toBe(0);
  });

  test('a form that was left knows of the payment under way', async () => {
    await openForm();
    fill();
    press('Add Balance');
    press('Cancel');
    press('Add Wallet Balance');
    fill();
    press('Add Balance');
    await told('Balance Added Successfully');
    expect(requests('POST')).toBe(3); // sign-in, card, payment
  });
});
