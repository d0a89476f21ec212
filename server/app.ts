import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { controls, watchRequests } from './controls';
import { bidsFamily } from './families/bids';
import { checkoutFamily, purchaseFamily } from './families/buy';
import { callsFamily } from './families/calls';
import { carFamily, vehicleNumberFamily } from './families/car';
import { carsFamily } from './families/cars';
import { certificationsFamily } from './families/certifications';
import { commonFamily } from './families/common';
import { dashboardFamily } from './families/dashboard';
import { eventsFamily } from './families/events';
import { handoverFamily, odometerFamily } from './families/handover';
import { insuranceFamily } from './families/insurance';
import { inventoryFamily } from './families/inventory';
import { leadSearchFamily, leadsFamily } from './families/leads';
import { loanLimitFamily } from './families/loanLimit';
import { loansFamily } from './families/loans';
import { offersFamily } from './families/offers';
import { orderFamily, ordersFamily } from './families/orders';
import { bankAccountsFamily, paymentsFamily } from './families/payments';
import { registrationFamily } from './families/registration';
import { salesFamily } from './families/sales';
import { serviceOffersFamily } from './families/serviceOffers';
import { serviceOrdersFamily } from './families/serviceOrders';
import { servicesFamily } from './families/services';
import { testDrivesFamily } from './families/testDrives';
import { userFamily } from './families/user';
import { vehicleLeadsFamily, vehicleUploadFamily } from './families/vehicleLeads';
import { wishlistFamily } from './families/wishlist';
import { limitBodies } from './http/limits';
import { mediaStore, uploadFamily } from './media';
import { payPage } from './outside/payPage';
import { serviceForms, serviceFormsFamily } from './outside/serviceForms';
import { outsideServices } from './outside/services';
import { site } from './outside/site';
import type { World } from './world';

/** What answers under /api/; a new family of calls is a file and a line here. */
const families = [
  userFamily,
  commonFamily,
  uploadFamily,
  carFamily,
  vehicleNumberFamily,
  bidsFamily,
  offersFamily,
  serviceOffersFamily,
  certificationsFamily,
  carsFamily,
  eventsFamily,
  inventoryFamily,
  checkoutFamily,
  purchaseFamily,
  handoverFamily,
  odometerFamily,
  orderFamily,
  ordersFamily,
  serviceOrdersFamily,
  dashboardFamily,
  salesFamily,
  leadsFamily,
  leadSearchFamily,
  vehicleLeadsFamily,
  vehicleUploadFamily,
  loansFamily,
  loanLimitFamily,
  insuranceFamily,
  registrationFamily,
  testDrivesFamily,
  callsFamily,
  paymentsFamily,
  bankAccountsFamily,
  servicesFamily,
  wishlistFamily,
];

/** The rest of the world: the site takes what nobody before it has answered. */
const others = [controls, mediaStore, outsideServices, payPage, serviceForms, serviceFormsFamily, site];

export function createApp(world: World): Hono {
  const app = new Hono();
  app.use(cors({ exposeHeaders: ['Date'] }));
  limitBodies(app);
  watchRequests(app, world);
  for (const part of [...families, ...others]) part(app, world);
  return app;
}
