import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from 'react-native';

import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { Payment } from './Payment';
import { usePaymentValues } from './usePaymentValues';

const { answer } = useLocalServer();
afterEach(() => signOut());

const onExit = jest.fn();
const handleSubmit = jest.fn();

/** Holds the values as the checkout does, and shows them. */
function Checkout({ route }: { route: { params: { price?: number } } }) {
  const { price = 1000 } = route.params;
  const { checkout, change } = usePaymentValues(price, []);
  const [over, setOver] = useState(false);
  return (
    <>
      <Text testID="held">{JSON.stringify(checkout)}</Text>
      <Button title="End" onPress={() => setOver(true)} />
      {!over && (
        <Payment
          checkout={checkout}
          change={change}
          setcurrentAccount={(currentAccount) => change({ currentAccount })}
          user={store.getState().user.user}
          year={2020}
          make="Tata"
          model="Nexon"
          loading={false}
          handleSubmit={handleSubmit}
          exit={{ ask: { question: 'Really?', no: 'Stay' }, onExit }}
        />
      )}
    </>
  );
}

const held = () => JSON.parse(screen.getByTestId('held').props.children);

async function open(price?: number) {
  await signIn();
  renderScreen(Checkout, { price });
  await screen.findByText('Aarav Mehta');
}

const button = (name: string) => screen.getByRole('button', { name });
const mayPay = () => !button('Confirm & Pay').props.accessibilityState?.disabled;

function typeCard(cvc = '123') {
  type('Name on Card:', 'Aarav Mehta');
  type('Card Number:', '4111111111111111');
  type('Card Expiration:', '12/30');
  type('Card CVC/CVV:', cvc);
}

function saveCard() {
  press('Add Card');
  typeCard();
  press('Save Card');
}

test('an account pays the whole total, until it is unchosen', async () => {
  await open();
  screen.getByText('Remaining Balance');
  expect(mayPay()).toBe(false);

  press('Aarav Mehta', 'checkbox');
  screen.getByText('- ₹1,002');
  expect(screen.queryByText('Remaining Balance')).toBeNull();
  press('Confirm & Pay');
  expect(handleSubmit).toHaveBeenCalledTimes(1);

  press('Aarav Mehta', 'checkbox');
  expect(held()).toMatchObject({ currentAccount: null, bankMoneyApplied: false, remainingBalance: 1002 });
  expect(mayPay()).toBe(false);
});

test('a card pays the total and its fee; a change of the card takes it out again', async () => {
  await open();
  expect(screen.queryByPlaceholderText('Amount')).toBeNull();
  saveCard();
  screen.getByText('**1111');
  press('Card', 'checkbox');
  press('Apply');
  screen.getByText('Card Transaction Fee');
  screen.getByText('₹1037.07');
  expect(mayPay()).toBe(true);

  press('Edit card');
  expect(held()).toMatchObject({ cardMoneyApplied: false, cardMoney: 1002 });
  type('Card CVC/CVV:', '12');
  press('Save Card');
  press('Card', 'checkbox');
  press('Apply');
  screen.getByText('CVC/CVV is invalid');
  expect(mayPay()).toBe(false);
});

test('a total with paise can be paid by card', async () => {
  await open(501499.5);
  saveCard();
  press('Card', 'checkbox');
  press('Apply');
  expect(held()).toMatchObject({ totalAmount: 501501.5, cardMoney: 501502, remainingBalance: 0 });
  expect(mayPay()).toBe(true);
});

test('"Cancel" brings back the card with which the form opened', async () => {
  await open();
  press('Add Card');
  typeCard();
  press('Cancel');
  expect(held()).toMatchObject({ cardName: '', cardNumber: '', cardExpirationDate: '', cardCVC: '' });

  saveCard();
  press('Edit card');
  type('Card Number:', '5');
  press('Cancel');
  expect(held()).toMatchObject({ cardNumber: '4111 1111 1111 1111', cardNumberError: '' });
});

test('account and card together never pay more than the total', async () => {
  await open();
  saveCard();
  press('Card', 'checkbox');
  press('Aarav Mehta', 'checkbox');
  expect(held().cardMoney).toBe(0);

  fireEvent.changeText(screen.getByPlaceholderText('Amount'), '5000');
  expect(held().cardMoney).toBe(1002);
  press('Apply');
  await screen.findByText('Amount should be less');

  press('Aarav Mehta', 'checkbox');
  fireEvent.changeText(screen.getByPlaceholderText('Amount'), '12.5');
  press('Apply');
  screen.getByText('Invalid Field');

  fireEvent.changeText(screen.getByPlaceholderText('Amount'), '1002');
  press('Apply');
  press('Aarav Mehta', 'checkbox');
  expect(held().remainingBalance).toBe(-1002);
  expect(mayPay()).toBe(false);
  press('Card', 'checkbox');
  expect(mayPay()).toBe(true);
});

test('Back asks before it drops a card', async () => {
  await signIn();
  renderScreen(Checkout, {}, 'Car');
  await screen.findByText('Aarav Mehta');
  saveCard();
  act(() => navigationRef.goBack());
  await screen.findByText('Really?');
});

test('nothing of the card is left when the checkout ends', async () => {
  await open();
  saveCard();
  press('End');
  expect(held()).toMatchObject({ cardName: '', cardNumber: '', cardExpirationDate: '', cardCVC: '' });
});

test('"Exit" asks first; a failed customer lookup leaves the step usable', async () => {
  await signIn();
  await answer('GET payments/customer', 500, {});
  renderScreen(Checkout);
  await waitFor(() => expect(screen.queryByText('Verified')).not.toBeNull());
  press('Exit');
  await screen.findByText('Really?');
  expect(onExit).not.toHaveBeenCalled();
  fireEvent.press(screen.getAllByRole('button', { name: 'Exit' }).at(-1)!);
  expect(onExit).toHaveBeenCalledTimes(1);
});
