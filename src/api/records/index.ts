/**
 * The records that the server sends, as far as the app reads them: each type follows from its reader. Readers are
 * imported from their own files, so that a screen loads no others.
 */
export type { Figure } from '../fields';
export type * from './account';
export type * from './bidding';
export type * from './car';
export type * from './certification';
export type * from './checkout';
export type * from './common';
export type * from './condition';
export type * from './finance';
export type * from './leads';
export type * from './notifications';
export type * from './offers';
export type * from './orderMessage';
export type * from './plans';
export type * from './purchase';
export type * from './saved';
export type * from './serviceOrders';
export type * from './services';
