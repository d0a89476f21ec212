/*
 * Checks the lead endpoints in process, from search and single leads to the PDF export, the
 * staff's log on vehicles and recorded calls. Requests go through the helpers made for one shared
 * server, each with the token of a seeded account. The expected counts and ids rest on the seeds,
 * so the world is reset before each test and what one test adds doesn't reach the next.
 */
import { createServer } from './index';
import { carId, leadId } from './seeds/ids';
import { DAY } from './time';
import { callerOf } from './testing';

const server = createServer({ delay: 0 });
const { respond, call, signIn } = callerOf(server);

beforeEach(() => server.reset());

/**
 * The body is spread last, so a test may replace the page size of 5.
 */
const search = async (account: string, body: object) =>
  call('POST', 'reports/directDeal/search', { token: await signIn(account), body: { size: 5, ...body } });

// The number is the total of matches, not the length of the page: "the next page" still expects 6
// although it gets one entry.
test.each([
  ['one kind', { leadType: 'direct', status: '' }, 6],
  ['the next page', { leadType: 'direct', status: '', from: 5 }, 6],
  ['one status', { leadType: 'direct', status: 'red' }, 2],
  ['to follow up, of every kind', { type: 'follow' }, 3],
  ['the last three days', { leadType: 'direct', fromDate: Date.now() - 3 * DAY, toDate: Date.now() }, 2],
])("a dealer's leads: %s", async (_what, query, count) => {
  const { list, count: total } = await search('agent', { sellerId: '1004', ...query });
  expect(total).toBe(count);
  // Of 6 leads, a start at 5 leaves one. Without a start the page is cut at 5, so 6 matches give 5
  // entries and 2 give 2.
  expect(list).toHaveLength('from' in query ? 1 : Math.min(5, count));
  const dates = list.map(({ _source }: { _source: { date: number } }) => _source.date);
  // Sorting works in place, so it needs a copy; otherwise the list would be compared with itself
  // and pass in any order. Newest must come first.
  expect(dates).toEqual([...dates].sort((one, other) => other - one));
});

test('a lead is for the seller and staff, who rate it and write notes', async () => {
  const path = `car/direct-deal?id=${leadId(2)}`;
  const buyer = await signIn('buyer');
  expect((await respond('GET', path, { token: buyer })).status).toBe(403);
  expect((await respond('PATCH', path, { token: buyer, body: { status: 'red' } })).status).toBe(403);

  const token = await signIn('dealer');
  const change = async (body: object) => (await respond('PATCH', path, { token, body })).status;
  // The awaits in the list run one after another. The unknown status and the blank note come last,
  // so the checks below also show that neither of them changed the lead.
  expect([
    await change({ status: 'green', type: 'dealer' }),
    await change({ note: 'Comes on Friday' }),
    await change({ status: 'blue', type: 'dealer' }),
    await change({ note: ' ' }),
  ]).toEqual([200, 200, 400, 400]);
  const lead = await call('GET', path, { token });
  expect(lead).toMatchObject({
    status: 'green',
    seller: { number: '9000000004' },
    car: { carId: carId(28), attributes: { make: 'Maruti' } },
  });
  expect(lead.notes.at(-1)).toMatchObject({ note: 'Comes on Friday', type: 'seller' });
});

test('a lead added by hand comes first; one of a deleted car is gone', async () => {
  const token = await signIn('seller');
  const body = { type: 'add_lead', carId: carId(21), number: '9100000099', note: 'Met at the market' };
  await call('POST', 'car/direct-deal', { token, body });
  // A function, because the search has to run again after the car is deleted.
  const first = async () => (await search('seller', { leadType: 'direct' })).list[0];
  expect(await first()).toMatchObject({
    _source: { carId: carId(21), notes: [{ note: 'Met at the market' }] },
    car: { make: 'Honda', price: 168000 },
  });
  await call('DELETE', `car?id=${carId(21)}`, { token });
  // The added lead has gone with its car, and a seeded one is first again.
  expect((await first())._source.carId).toBe(carId(3));
});

test('an export holds every lead, however many', async () => {
  const token = await signIn('seller');
  // Sixty leads are far more than a page of the search holds, and each has its own number, from
  // 9100000100 to 9100000159, by which it's found in the PDF.
  for (let no = 0; no < 60; no += 1) {
    const body = { type: 'add_lead', carId: carId(21), number: String(9100000100 + no), note: '' };
    await call('POST', 'car/direct-deal', { token, body });
  }
  const reply = await respond('GET', 'car/direct-deal/pdf?sellerId=1003&leadType=direct&status=', { token });
  // The reply is base64. Decoded, each character stands for one byte, so byte offsets in the PDF
  // can be used as positions in the text.
  const pdf = atob(await reply.text());
  expect(pdf).toMatch(/^%PDF.*%%EOF\s*$/s);
  for (let no = 0; no < 60; no += 1) expect(pdf).toContain(String(9100000100 + no));
  expect(pdf).toContain('/Count 2');
  // Viewers find the objects by these places.
  const places = [...pdf.matchAll(/^(\d{10}) 00000 n/gm)].map(([, place]) => Number(place));
  // Entries in use end in "n"; the free one at the head of the table ends in "f" and isn't
  // matched. So index 0 belongs to object 1, and its offset must lead right to "1 0 obj".
  places.forEach((place, index) => expect(pdf.slice(place)).toMatch(new RegExp(`^${index + 1} 0 obj`)));
});

test("staff's log on a vehicle is there for the first note, and photos reach every kind", async () => {
  const token = await signIn('agent');
  const read = (kind: string) => call('GET', `leads?type=single&leadType=${kind}&vin=TS09AB1234`, { token });
  // Reading gives an id before anybody has written a note, and the change below needs it.
  const { id } = await read('offer');
  await call('PATCH', `leads?id=${id}`, { token, body: { note: 'Asks for the papers' } });
  const images = [{ url: 'http://localhost:4001/media/carimages/leads/1.png' }];
  // No kind is named here, so the photos must show up under both kinds read below, while the note
  // stays with the offer.
  await call('POST', 'leads/add', { token, body: { vin: 'TS09AB1234', images } });
  expect(await read('offer')).toMatchObject({ id, notes: [{ note: 'Asks for the papers' }], images });
  expect(await read('procurement')).toMatchObject({ notes: [], images });
  const wrong = await respond('POST', 'leads/add', { token, body: { vin: 'TS09', images } });
  expect([wrong.status, await wrong.json()]).toEqual([400, { error: 'Invalid Vehicle number' }]);
  const stranger = { token: await signIn('seller') };
  expect((await respond('GET', 'leads?leadType=offer&vin=TS09AB1234', stranger)).status).toBe(403);
});

test('a recorded call can be listened to', async () => {
  const { callList } = await call('GET', `car/direct-deal?id=${leadId(14)}`, {
    token: await signIn('smalldealer'),
  });
  // The address is used as it came: a Request needs a whole one, so a bare media key would fail
  // here.
  const sound = await server.fetch(new Request(callList[0].file));
  expect([sound.status, sound.headers.get('content-type')]).toEqual([200, 'audio/mpeg']);
});
