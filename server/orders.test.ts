/*
 * Follows a car's sale through the server's calls, from paying for a checkout to handing the car
 * over and finding the sale in the history. The buying tests start from the demo data's checkouts
 * and check sums, rights and repeated requests. The handover tests share prepare, which readies
 * the seller of the first demo order and returns the steps in the order the server demands. The
 * server is shared but reset before each test, so orders made in one test don't reach the next.
 */
import { createServer } from './index';
import { bankAccountId, carId, checkoutId, email, orderId } from './seeds/ids';
import { ADDRESS, callerOf } from './testing';

const server = createServer({ delay: 0 });
const { respond, call, signIn } = callerOf(server);
/**
 * A pause of ten real milliseconds between the steps of a handover, for work that the server may
 * finish after its reply.
 */
const afterDelay = () => new Promise((resolve) => setTimeout(resolve, 10));
const status = async (reply: Promise<Response>) => (await reply).status;

beforeEach(() => server.reset());

describe('buying a car', () => {
  const bank = { cardMoney: '', account: bankAccountId(1) };
  // Car 2 at 985000, a wash for 449 and the platform fee.
  const total = 985451;
  // By default the buyer pays the whole sum for car 2 from their own bank account. A test passes
  // just the fields it wants different, which win because they are spread last.
  const buy = (token: string, body: object) =>
    respond('POST', 'buy/car', { token, body: { ...bank, carId: carId(2), bankMoney: total, ...body } });

  test('makes one order, with its services, and both sides hear of it when it is there', async () => {
    const token = await signIn('buyer');
    const answer = await (await buy(token, {})).json();
    const [newest] = await call('GET', 'buy/user', { token });
    expect(newest).toMatchObject({ orderId: answer.orderId, date: answer.orderDate, amount: total });
    // The wash becomes a service order of its own with 449, although the car order's amount holds
    // the full 985451.
    expect((await call('GET', 'service/orders/user', { token }))[0]).toMatchObject({ amount: 449 });
    // toEqual allows no further frames: one for each side, the buyer's first.
    expect(server.frames()).toEqual(
      ['buyer', 'seller'].map((name) => ({ to: email(name), frame: { type: 'ALL_ORDERS' } })),
    );
    // The purchase uses up the checkout, so there is none left to resume.
    const { Item } = await call('GET', 'buy/resume?method=latest', { token });
    expect(Item).toBeUndefined();
  });

  test('a purchase sent again, or by somebody else, buys nothing more', async () => {
    const token = await signIn('buyer');
    const rival = await signIn('dealer');
    // The rival needs a checkout of their own. A car without one is refused with 409 as well, so
    // otherwise the check below couldn't tell that the sale was the reason.
    await call('POST', 'buy/resume', { token: rival, body: { carId: carId(2), position: 0 } });
    expect(await status(buy(token, {}))).toBe(200);
    expect(await status(buy(token, {}))).toBe(409);
    expect(await status(buy(rival, {}))).toBe(409);
    // Once the car is bought, even beginning a checkout for it is refused.
    expect(await status(respond('POST', 'buy/resume', { token: rival, body: { carId: carId(2) } }))).toBe(
      409,
    );
  });

  // Each row changes one thing about a purchase that would succeed. The sum has to match exactly:
  // 985000 is 451 short, and 100 by card on top of the total is too much.
  test.each([
    ['less than the price', { bankMoney: 985000 }, 409],
    ['more than the price', { bankMoney: total, cardMoney: 100 }, 409],
    ["somebody else's bank account", { account: bankAccountId(2) }, 400],
    ['a car without a checkout', { carId: carId(3) }, 409],
    ['an auction that somebody else leads', { carId: carId(11) }, 403],
    ['an auction that nobody has decided', { carId: carId(13) }, 403],
  ])('refuses %s', async (_what, body, expected) => {
    expect(await status(buy(await signIn('buyer'), body))).toBe(expected);
  });

  test('prices are the server’s: what a client sends of them changes nothing', async () => {
    const token = await signIn('buyer');
    // Claims a car price of 1 and a service that would take 900000 off. The saved checkout must
    // show the car's real price and drop the unknown service.
    const body = {
      id: checkoutId(1),
      position: 1,
      carAmount: 1,
      selectedServices: [{ id: 'x', price: -9e5 }],
    };
    await call('POST', 'buy/resume', { token, body });
    const { Item } = await call('GET', `buy/resume?method=get&id=${checkoutId(1)}`, { token });
    expect(Item).toMatchObject({ carAmount: 985000, selectedServices: [] });
  });

  test('the winner of an auction pays the bid', async () => {
    const token = await signIn('buyer');
    const id = await call('POST', 'buy/resume', { token, body: { carId: carId(14), position: 0 } });
    const { carAmount } = (await call('GET', `buy/resume?method=get&id=${id}`, { token })).Item;
    expect(carAmount).toBe(421200);
    // No service is chosen here, so 2 is all that comes on top of the bid: the same platform fee
    // as in 985000 + 449 + 2 = 985451.
    const body = { carId: carId(14), bankMoney: carAmount + 2 };
    expect(await status(buy(token, body))).toBe(200);
  });

  test('of a card only the last digits stay', async () => {
    const token = await signIn('buyer');
    const cardDetails = { cardNumber: '4111 2222 3333 4444', month: '12', year: '30', cvc: '987' };
    // Moves the whole sum from the bank to the card, as the two together have to make up the
    // total.
    const answer = await (await buy(token, { bankMoney: '', cardMoney: total, cardDetails })).json();
    const query = `id=${answer.orderId}&date=${answer.orderDate}`;
    const { order } = (await call('GET', `buy/car?${query}`, { token })).Item;
    // toEqual also fails on additional fields, so month, year and cvc must be gone, not just the
    // first twelve digits.
    expect(order.Item.cardDetails).toEqual({ cardNumber: '4444' });
    expect(order.Item.stripeCharges).toBe(34490.79);
    // Searches the whole order, in case the details were copied elsewhere. The quotes around 987
    // keep the pattern from matching digits within a longer number.
    expect(JSON.stringify(order)).not.toMatch(/2222 ?3333|"987"/);
  });

  test('a dealer sells directly, once the terms are signed', async () => {
    const token = await signIn('buyer');
    // Sends the car's id as the checkout's id. The first save returns the id of the checkout, and
    // a later one for the same car must return it again.
    const save = (body: object) => call('POST', 'buy/resume', { token, body: { id: carId(28), ...body } });
    const deal = () => respond('POST', 'buy/car/dealer', { token, body: { carId: carId(28) } });
    const first = await save({ position: 1 });
    // The checkout exists by now, but no signed terms are in it.
    expect(await status(deal())).toBe(403);
    const docs = [{ agreementId: 'terms', signUrl: `${ADDRESS}/media/sign.png` }];
    const { Item } = await call('POST', 'agreement/doc/user', { token, body: { docs, carId: carId(28) } });
    expect(await save({ position: 3, agreementDocs: Item })).toBe(first);
    expect(await (await deal()).json()).toMatchObject({ success: true });

    // The papers signed for car 28 are put into a checkout for car 1, and the direct sale is still
    // refused.
    await call('POST', 'buy/resume', { token, body: { id: carId(1), position: 3, agreementDocs: Item } });
    expect(await status(respond('POST', 'buy/car/dealer', { token, body: { carId: carId(1) } }))).toBe(403);
  });
});

describe('handing a car over', () => {
  /** A step as its side takes it; the first order of the demo data has none of them behind it. */
  const prepare = async () => {
    // The seller of this order is the account 'owner'; 'seller' is a stranger to it, which a later
    // test relies on.
    const [buyer, seller] = [await signIn('buyer'), await signIn('owner')];
    const [{ orderId: id, date }] = await call('GET', 'buy/user', { token: buyer });
    expect(id).toBe(orderId(1));
    // Sends the order's id both as orderId and as id, so one helper serves all of the handover's
    // posts. A body can still override either.
    const post = (path: string, token: string, body: object) =>
      respond('POST', path, { token, body: { orderId: id, id, date, ...body } });
    // Reads as the buyer unless given another token, and gives undefined for somebody who may not
    // see the order.
    const read = async (token = buyer) =>
      (await call('GET', `buy/car?id=${id}&date=${date}`, { token })).Item;

    const aadhaar = { aadhaar_number: '123412341234' };
    // The reply's transaction id has to go back with the code, so these two calls can't be
    // swapped.
    const { decentroTxnId } = await call('POST', 'payments/aadhaar/otp', { token: seller, body: aadhaar });
    const code = { initiation_transaction_id: decentroTxnId, otp: '123456' };
    await call('POST', 'payments/aadhaar/validate', { token: seller, body: code });
    const bank = { bank_codes: ['UTIB'], name: 'Meera Iyer', pan: 'ABCDE1234F', mobile: '9000000011' };
    await call('POST', 'payments/account', { token: seller, body: bank });
    // The odometer step needs an account of the seller's own, so the one just added is looked up
    // for its id.
    const [account] = (await call('GET', 'payments/account', { token: seller })).Items;

    const signUrl = `${ADDRESS}/media/sign.png`;
    const meeting = { scheduleDate: '4 Mar 2030', scheduleTime: '11:00' };
    // The order of these keys matters: Object.values returns them as written, and the next test
    // walks through them as the sequence of the handover. A new step belongs at its place in that
    // sequence.
    const steps = {
      odometer: () =>
        post('buy/odometer', seller, {
          odometer: 47200,
          sellerTermsSign: signUrl,
          currentAccount: account.id,
        }),
      // The type goes with the side but differs between calls: for signatures the seller sends 1
      // and the buyer 0, for pickup dates the seller sends 2 and the buyer 1.
      sellerSign: () => post('buy/sign', seller, { type: 1, signUrl }),
      buyerSign: () => post('buy/sign', buyer, { type: 0, signUrl }),
      propose: () => post('buy/schedule/pickup', seller, { type: 2, ...meeting }),
      agree: () => post('buy/schedule/pickup', buyer, { type: 1, ...meeting }),
      code: () => respond('GET', `buy/schedule/pickup/otp?id=${id}&date=${date}`, { token: seller }),
      // Fetches the code when the step runs, not when prepare does, because it doesn't exist
      // before the code step.
      check: async () =>
        post('buy/schedule/pickup/otp', seller, { otp: (await read()).order.Item.pickupData.otp }),
      confirm: () => post('buy/schedule/pickup/sign', seller, { signUrl }),
    };
    return { steps, post, read, buyer, seller, signUrl, query: `id=${id}&date=${date}` };
  };

  test('goes step by step to the end; no step can be jumped over or taken twice', async () => {
    const { steps, read, buyer, query } = await prepare();
    const list = Object.values(steps);
    // Tries the following step before the current one is taken, then takes the current one and
    // tries it once more. For odometer this means that sellerSign fails first, odometer succeeds,
    // and a second odometer gets 409.
    for (const [index, step] of list.entries()) {
      const next = list[index + 1];
      // The proposal is exempt from both checks, since a date may be named again until it's
      // agreed.
      const isProposal = step === steps.propose;
      // Agreeing to nothing is a proposal of one's own.
      if (next && !isProposal) expect(await status(next())).not.toBe(200);
      expect(await status(step())).toBe(200);
      await afterDelay();
      if (!isProposal) expect(await status(step())).toBe(409);
    }
    // The last step completes the order and marks the car as sold, while the odometer reading from
    // the first is still there.
    const { order, car } = await read();
    expect(order.Item).toMatchObject({ status: 'Completed', isDateConfirmed: true, odometer: 47200 });
    expect(car.Item).toMatchObject({ status: 'CAR_PICKUP_BY_BUYER_COMPLETED', attributes: { sold: true } });
    expect(await call('GET', `payments/status/car?${query}`, { token: buyer })).toEqual({
      cardStatus: 'success',
      bankStatus: { merchant: 'success', seller: 'success' },
    });
  });

  test('each side takes its own steps only', async () => {
    const { steps, post, buyer, seller, signUrl } = await prepare();
    const odometer = { odometer: 47200, sellerTermsSign: signUrl, currentAccount: bankAccountId(1) };
    expect(await status(post('buy/odometer', buyer, odometer))).toBe(403);
    // The right side this time, but the account is the buyer's, so the refusal is 400 and not 403.
    expect(await status(post('buy/odometer', seller, odometer))).toBe(400);
    // Makes the seller's signature the step that is due, so the two refusals below are about who
    // signs and not about when.
    await steps.odometer();
    await afterDelay();
    expect(await status(post('buy/sign', buyer, { type: 1, signUrl }))).toBe(403);
    expect(await status(post('buy/sign', await signIn('seller'), { type: 1, signUrl }))).toBe(403);
  });

  test('a pickup date counts once both sides have named the same one', async () => {
    const { steps, post, read, buyer } = await prepare();
    // Stops right after the seller's proposal, which leaves the buyer's answer open.
    for (const name of ['odometer', 'sellerSign', 'buyerSign', 'propose'] as const) {
      await steps[name]();
      await afterDelay();
    }
    const other = { scheduleDate: '5 Mar 2030', scheduleTime: '11:00' };
    // The same call as agreeing, but with the 5th instead of the 4th. It becomes the buyer's own
    // proposal and removes the seller's.
    await post('buy/schedule/pickup', buyer, { type: 1, ...other });
    expect((await read()).order.Item).toMatchObject({
      isDateConfirmed: false,
      pickupData: { buyerPickupSchedule: { date: '5 Mar 2030', time: '11:00' }, sellerPickupSchedule: null },
    });
  });

  test('only the two sides see the code, and a wrong one does not count', async () => {
    const { steps, post, read, seller } = await prepare();
    for (const name of ['odometer', 'sellerSign', 'buyerSign', 'propose', 'agree', 'code'] as const) {
      await steps[name]();
      await afterDelay();
    }
    const { otp } = (await read()).order.Item.pickupData;
    // The code is a number of at least six digits, so no leading zero can get lost.
    expect(otp).toBeGreaterThan(99999);
    // This account may read the order, but the code is left out; the dealer below doesn't get the
    // order at all.
    expect((await read(await signIn('ops'))).order.Item.pickupData.otp).toBeUndefined();
    expect(await read(await signIn('dealer'))).toBeUndefined();
    // One less than the real code is sure to be wrong, whichever code was drawn.
    expect(await status(post('buy/schedule/pickup/otp', seller, { otp: otp - 1 }))).toBe(400);
  });

  test('both sides hear when the seller has proved who they are', async () => {
    const { read, seller } = await prepare();
    const upload = { Key: 'faces/owner.png', ContentType: 'image/png' };
    const { uploadURL } = await call('POST', 'media/presigned', { token: seller, body: upload });
    // Needs no token in a header: the ticket in the address tells the server who uploads and under
    // which key. The face match below names the same key.
    await server.fetch(new Request(uploadURL, { method: 'PUT', body: 'bytes' }));
    await call('POST', 'payments/aadhaar/face-match', { token: seller, body: { key: upload.Key } });
    expect((await read()).seller.verified).toBe(true);
    // Looks at one type of frame, as the server may have sent others while the sale was prepared.
    const heard = server.frames().filter(({ frame }) => frame.type === 'carOrder');
    expect(heard.map(({ to }) => to)).toEqual([email('buyer'), email('owner')]);
  });

  test('papers are for the two sides', async () => {
    const { read, buyer } = await prepare();
    const { vin } = (await read()).car.Item;
    const paper = (token: string) =>
      respond('GET', `download/docs/order?type=docs/${vin}/order.pdf`, { token });
    // The reply is Base64 text, so it's decoded before the check for the mark that a PDF begins
    // with.
    expect(atob(await (await paper(buyer)).text())).toMatch(/^%PDF/);
    // An outsider gets 404, the same as for a paper that doesn't exist.
    expect(await status(paper(await signIn('dealer')))).toBe(404);
  });
});

test('the history shows both sides of each finished sale', async () => {
  const rows = async (account: string) => call('GET', 'payments/activity', { token: await signIn(account) });
  // With arrays, toMatchObject compares the length too, so the buyer must have exactly two rows,
  // both of them purchases.
  expect(await rows('buyer')).toMatchObject(Array(2).fill({ type: 'buying' }));
  // The seller has a part in just one of the finished sales, order 2, and sees it from the selling
  // side.
  expect(await rows('seller')).toMatchObject([
    { orderId: orderId(2), type: 'selling', name: 'Aarav Mehta', amount: 640000 },
  ]);
});
