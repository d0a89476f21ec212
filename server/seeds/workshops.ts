/*
 * Lists small workshops and works out where each one stands. services.ts joins the two by index:
 * entry n of the list gets workshopSpot(n), so moving an entry also moves its shop on the map. The
 * spots depend on the length of the list too, and one more workshop draws the others slightly
 * closer to the centre.
 */
import { homePoint, spot } from './places';

type Row = [type: string, name: string, price: number, description: string];

const wash = (name: string, price: number): Row => [
  'Wash',
  name,
  price,
  'Foam wash, vacuum and dry while you wait.',
];

/** So close together that one message can go to all who wash cars, and every category has a neighbour. */
export const workshops: Row[] = [
  wash('Foam & Shine', 349),
  wash('Suchitra Steam Wash', 499),
  wash('Blue Bucket Car Wash', 299),
  wash('Kompally Auto Spa', 799),
  wash('Rapid Rinse', 249),
  wash('Clean Wheels', 379),
  wash('GreenDrop Waterless Wash', 449),
  wash('The Wash Yard', 329),
  wash('Mirror Finish Detailing', 899),
  wash('Monsoon Wash Point', 279),
  wash('Express Foam', 399),
  wash('Two Towels', 319),
  ['Body Parts', 'Medchal Road Body Parts', 1800, 'Bumpers, lamps and mirrors, painted to match.'],
  ['Repair', 'Jeedimetla Motor Works', 999, 'Petrol, diesel and CNG engines, with a written estimate.'],
  ['Battery', 'Volt Battery Point', 3900, 'New batteries, and a jump start when yours is flat.'],
  ['Ac Service', 'Snowline Ac Service', 1399, 'Cooling check, gas and a clean filter in an hour.'],
  ['Towing', 'Tow & Go', 1200, 'At your car within thirty minutes.'],
  ['Inspection', 'Second Look Inspection', 1299, 'We see the car with you before you buy it.'],
  ['Bike Repair', 'Kick Start Bikes', 449, 'Service, chains and brakes for bikes and scooters.'],
  ['Windshield', 'Clear Pane', 3500, 'Chips and cracks, at your home or office.'],
  ['Suspension', 'Smooth Ride', 2400, 'No more knocking on speed breakers.'],
  ['Tyres', 'Grip Tyre Shop', 300, 'Tubeless repair, nitrogen and balancing.'],
  ['Transport', 'City Car Carriers', 5200, 'Door to door within the state.'],
];

/** On a spiral around the place where maps start, within 400 metres of it. */
export function workshopSpot(index: number) {
  // The distance in degrees grows with the square root, which spreads the shops evenly over the
  // area instead of crowding the middle. With 23 shops the first is about 80 metres out and the
  // last about 390. The plus one keeps the first off the centre itself.
  const away = 0.0035 * Math.sqrt((index + 1) / workshops.length);
  // In radians, about 137.5 degrees a step, so shops that follow each other lie in quite different
  // directions.
  const turn = index * 2.4;
  return spot(
    `Shop ${index + 1}, Suchitra Main Road`,
    '500067',
    homePoint.latitude + away * Math.sin(turn),
    homePoint.longitude + away * Math.cos(turn),
  );
}
