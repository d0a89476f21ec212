import { screen, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';

import { documentKey } from '@/kits/orders/documents/documentKey';
import { saveAndOpen, type SavedFile } from '@/platform/saveAndOpen';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { useOrderDocuments } from './useOrderDocuments';

const files: [name: string, start: string][] = [];
jest.mock('@/platform/saveAndOpen', () => ({ saveAndOpen: jest.fn() }));
jest.mocked(saveAndOpen).mockImplementation(async ({ name, load }: SavedFile) => {
  const bytes = await load();
  files.push([name, String.fromCharCode(...bytes.slice(0, 4))]);
});

const { network } = useLocalServer();
beforeEach(() => void (files.length = 0));
afterEach(() => signOut());

/** The running order of the seeds, with the signatures that a case needs. */
function show(order: object, isSeller = false, vin = 'TS08ED5579') {
  const item = { orderId: '1', date: 1, sellerSignUrl: '', buyerSignUrl: '', ...order };
  renderScreen(function Host() {
    const details = { order: { Item: item }, car: { Item: { carId: '1', vin } } };
    const { downloadInvoice, downloadBos } = useOrderDocuments({ details, isSeller });
    return (
      <>
        <Button title="Invoice" onPress={downloadInvoice} />
        <Button title="Bill of Sale" onPress={downloadBos} />
      </>
    );
  });
}

const seller = { sellerSignUrl: 'sign.png' };
const both = { ...seller, buyerSignUrl: 'sign.png' };

test.each([
  ['nobody has signed', {}, true, []],
  ['the seller has, and asks', seller, true, ['Invoice', 'BOS']],
  ['the seller has, and the buyer asks', seller, false, []],
  ['both have, and the buyer asks', both, false, ['Invoice', 'BOS']],
  ['it was won in an auction', { type: 'auction' }, false, ['Invoice']],
])('%s', async (_, order, isSeller, had) => {
  await signIn();
  show(order, isSeller);
  press('Invoice');
  press('Bill of Sale');
  await waitFor(() => expect(files).toHaveLength(had.length));
  expect(files.map(([name]) => name.replace(/^\d+-/, ''))).toEqual(had.map((name) => `${name}.pdf`));
  expect(files.every(([, start]) => start === '%PDF')).toBe(true);
  if (had.length < 2) await screen.findByText('Sign Document First');
});

test('a document that cannot be had opens nothing; a number leads to no other folder', async () => {
  await signIn();
  show(both, false, '../x');
  press('Invoice');
  await screen.findByText("Couldn't Download");
  expect(files).toEqual([]);
  expect(documentKey('../x?', 'a/b.pdf')).toBe('docs/x/ab.pdf');
  expect(documentKey('TS 08 (new)')).toBe('docs/TS 08 (new)');
  expect(network.requests).toContain('GET download/docs/order?type=docs/x/order.pdf');
});
