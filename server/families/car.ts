/*
 * Serves single cars: reading, changing and deleting one by its id, and looking up or starting one
 * by its vehicle number. The handlers find the car in the world's list, check who is asking where
 * that matters, and show cars through shownCar rather than as stored. Changes go to changeCar,
 * which alters the record in place. A new car begins as a draft with the status
 * CAR_UPLOAD_INITIATED, and the checks by number treat such drafts differently depending on
 * whether somebody asks about a number or claims it.
 */
import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { mayChange, project } from '../http/rules';
import { isBeingSold } from '../orders/checkout';
import type { Car, CarAttributes } from '../records';
import { recording } from '../recordings';
import { removeCars } from '../removeCars';
import { equipments, knownVehicles } from '../seeds/catalogue';
import { conditionQuestions } from '../seeds/conditions';
import { findCar, ownEntries, publicProfile, shownCar } from '../views/cars';
import { shownEvent } from '../views/events';
import type { World } from '../world';
import { changeCar, placeIn } from './carOperations';

export const carFamily = family('message', (anyone, signedIn) => {
  anyone.get('car', ({ world, user, query }) => {
    const car = findCar(world, query.text('id')) ?? refuse(404, 'Car not found');
    // Splitting an empty text gives one empty name, which the filter drops, so project then gets
    // an empty list. A text such as "price,,views" gives just the two names.
    const fields = query.text('fields').split(',').filter(Boolean);
    const seller = world.users.find((entry) => entry.userId === car.seller_id);
    const event = world.events.find(({ id }) => id === car.auctionEvent);
    // The viewer's own entries come along only if the email in the query is that of the signed-in
    // user. Otherwise own is false, and spreading false adds nothing to the reply.
    const own = user !== undefined && user.email === query.text('email');
    return {
      Item: project(shownCar(world, car), fields),
      seller: publicProfile(seller),
      auctionEvent: event && shownEvent(event, user),
      ...(own && ownEntries(world, user, car.carId)),
    };
  });

  signedIn.patch('car', (call) => {
    const { world, user, query } = call;
    const car = findCar(world, query.text('id')) ?? refuse(404, 'Car not found');
    mayChange(user, car.seller_id);
    // The record itself is altered, so the reply built from the same object already shows the new
    // values.
    changeCar(car, call);
    return { Item: shownCar(world, car) };
  });

  signedIn.delete('car', ({ world, user, query }) => {
    const car = findCar(world, query.text('id')) ?? refuse(404, 'Car not found');
    // Stricter than other changes to a car: the id must be the seller's own, and staff get no
    // exception here.
    if (car.seller_id !== user.userId) refuse(403, 'Only the owner may delete this');
    if (isBeingSold(world, car)) refuse(409, 'This car is being sold');
    removeCars(world, ({ carId }) => carId === car.carId);
  });

  // Every language says the same here.
  anyone.get('car/voice', ({ world, query }) => {
    if (!findCar(world, query.text('id'))) refuse(404, 'Car not found');
    const sound = Buffer.from(recording('voice.mp3')).toString('base64');
    return new Response(sound, { headers: { 'Content-Type': 'text/plain' } });
  });

  // Two shapes of the same questions. Without the group flag they come as one flat list with the
  // category keys beside it; with it, each category's bucket holds its own questions.
  anyone.get('car/conditions', ({ query }) => {
    if (!query.flag('group')) {
      const categories = { buckets: categoryBuckets() };
      return { list: conditionQuestions, aggregations: { categories } };
    }
    // Each bucket filters the whole list again, so the questions keep their order from the seeds
    // inside their category.
    const groups = categoryBuckets().map(({ key }) => ({
      key,
      top_documents: {
        hits: { hits: conditionQuestions.filter((question) => question._source.category === key) },
      },
    }));
    return { aggregations: { group_by_field: { buckets: groups } } };
  });
});

export const vehicleNumberFamily = family('error', (anyone, signedIn) => {
  // The order of steps matters. The seller's own draft is looked for first, because isListed
  // counts drafts here: a seller who sends the same number twice would otherwise get a 409 instead
  // of the draft to go on with.
  signedIn.post('car/vin', (call) => {
    const vin = call.body.text('vin').toUpperCase();
    if (vin === '') refuse(400, 'Enter the vehicle number');
    const draft = call.world.cars.find(
      (car) => car.vin === vin && car.seller_id === call.user.userId && car.status === 'CAR_UPLOAD_INITIATED',
    );
    if (draft) {
      // Whoever went back to choose another version goes on with that one.
      Object.assign(draft.attributes, chosen(call.body));
      return { Item: shownCar(call.world, draft) };
    }
    // Drafts count, so a number that another seller has begun to enter is taken as well. A car
    // marked as sold doesn't block its number.
    if (isListed(call.world, vin)) refuse(409, 'Car Already in Inventory');
    const car = newCar(call, vin);
    call.world.cars.push(car);
    return { Item: shownCar(call.world, car) };
  });

  anyone.get('car/vin', ({ world, user, query }) => {
    const vin = query.text('vin').toUpperCase();
    if (query.text('type') === 'system') {
      // The route is open to anyone, so this one kind of look-up has to check the sign-in by
      // itself.
      if (!user) refuse(401, 'Please sign in');
      return { Item: world.cars.filter((car) => car.vin === vin).map((car) => shownCar(world, car)) };
    }
    const known =
      knownVehicles.find((vehicle) => vehicle.vin === vin) ?? refuse(404, 'No record of this number');
    // The details come from the list of known vehicles, not from a car in the world; only
    // isCarExist tells whether somebody offers one, with drafts passed over.
    return {
      isCarExist: isListed(world, vin, false),
      Item: {
        RegistrationYear: known.year,
        CarMake: { CurrentTextValue: known.make },
        CarModel: { CurrentTextValue: known.model },
        attributes: { trim: known.trim },
      },
    };
  });

  anyone.get('car/find', ({ world, query }) => ({
    isCarExist: isListed(world, query.text('vin').toUpperCase(), false),
  }));

  // Whatever the photo shows, it "reads" a VIN that the look-ups know.
  anyone.post('ocr/vin', () => ({ Text: `VIN: ${knownVehicles.at(-1)?.vin}` }));
});

/**
 * A sold vehicle may come back under the same number. Whoever asks by number gets past a draft: it may be their own, to
 * go on with.
 */
const isListed = (world: World, vin: string, drafts = true) =>
  world.cars.some(
    (car) => car.vin === vin && !car.attributes.sold && (drafts || car.status !== 'CAR_UPLOAD_INITIATED'),
  );

/** In the order in which they are asked. */
const categoryBuckets = () =>
  [...new Set(conditionQuestions.map((question) => question._source.category))].map((key) => ({ key }));

/** What the seller has picked from the lists, if anything. */
function chosen(body: Fields): Partial<CarAttributes> {
  // Empty picks are left out, so they can't wipe what is already there. With year "2019" and an
  // empty trim the result is { year: "2019" }, and a known trim survives when this is spread over
  // it.
  const names = (['year', 'make', 'model', 'trim'] as const).filter((name) => body.text(name));
  return Object.fromEntries(names.map((name) => [name, body.text(name)]));
}

function newCar({ world, user, body }: SignedCall, vin: string): Car {
  // A number that isn't known yields an empty object, and with it an empty fuel type and no known
  // attributes. The number is taken out so that it isn't repeated among the attributes, and the
  // fuel type because it is also stored on the car itself.
  const { vin: _vin, fuel_type = '', ...known } = knownVehicles.find((vehicle) => vehicle.vin === vin) ?? {};
  const type = body.text('vehicle_type');
  // Later spreads win: the parts of a place that were sent replace the empty defaults above them,
  // and the seller's picks replace what is known of the number.
  return {
    carId: randomUUID(),
    vin,
    vehicle_type: type === 'bike' || type === 'scooter' ? type : 'car',
    fuel_type,
    seller_id: user.userId,
    status: 'CAR_UPLOAD_INITIATED',
    visible: false,
    createdAt: world.now(),
    views: 0,
    thumbnail: '',
    photos: [],
    videos: [],
    equipments: equipments(0),
    conditions: [],
    price: { buy_now_price: '', reserve_price: 0, open_price: 0 },
    pricing_history: [],
    marketPrice: { minData: { average: 450000 }, maxData: { average: 540000 } },
    badges: [],
    certifier: '',
    location: null,
    locationData: {},
    ...placeIn(body),
    additionalInfo: '',
    promotionCode: body.text('promotionCode'),
    attributes: {
      ...known,
      ...(fuel_type && { fuel_type }),
      ...chosen(body),
    },
    bidsEnabled: false,
    auctionHistory: [],
    auctionEvent: '',
  };
}
