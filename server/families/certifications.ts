/*
 * Hands out the checklist for inspections and keeps the reports that certifiers send in. A car has
 * one report at a time, stored under its id, and a later one replaces it. Only a report sent as
 * completed also changes the car and tells its seller.
 */
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { requireRole } from '../http/rules';
import type { CertificationReport } from '../records';
import { checklist } from '../seeds/certifications';
import { findCar, titleOf } from '../views/cars';
import { notifySeller } from '../world';

export const certificationsFamily = family('message', (anyone, signedIn) => {
  anyone.get('car/certifications', () => {
    const categories = checklist();
    return {
      list: categories.map((category) => ({ _source: category })),
      aggregations: { categories: { buckets: categories.map(({ category }) => ({ key: category })) } },
    };
  });

  // A car without a report isn't an error: data is then undefined.
  anyone.get('car/certifications/car-certifications', ({ world, query }) => ({
    data: world.reports.get(query.text('carId')),
  }));

  signedIn.post('car/certifications/car-certifications', ({ world, user, body }) => {
    requireRole(user, 'certifier');
    const car = findCar(world, body.text('carId')) ?? refuse(404, 'Car not found');
    const { data } = body.pick<{ data: CertificationReport }>('data');
    // A missing report is refused while the arguments are worked out, so the one stored before
    // stays.
    world.reports.set(car.carId, data ?? refuse(400, 'The report is missing'));
    // A report in progress is kept, but brings no badge and no message.
    if (body.text('status') !== 'completed') return;

    // Whoever finishes the report becomes the car's certifier, even if another was assigned.
    car.certifier = user.email;
    // The set keeps the badge single when a report is completed twice.
    car.badges = [...new Set([...car.badges, 'certified'])];
    notifySeller(world, car, 'Certification finished', `The report on your ${titleOf(car)} is ready.`, {
      type: 'Certification Successful',
      userType: 'user',
    });
  });
});
