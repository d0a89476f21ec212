import { requestCall } from './requestCall';

test('a number that nobody knows is left out', async () => {
  const fetch = jest.fn(async (_address: string, _init: RequestInit) => new Response(''));
  global.fetch = fetch as never;
  await requestCall({
    agentNumber: '9000000001',
    customerNumber: '',
    type: 'directDeal',
    userType: 'seller',
    id: 'l1',
  });
  expect(fetch.mock.calls[0]![1].body).toBe(
    '{"agentNumber":"9000000001","type":"directDeal","userType":"seller","id":"l1"}',
  );
});
