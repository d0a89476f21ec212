/**
 * The records that the server sends, as far as the app reads them.
 * Everything that it may leave out is optional; times ending in "At" or named `date` are milliseconds since 1970.
 */
export type * from './account';
export type * from './bidding';
export type * from './car';
export type * from './certification';
export type * from './common';
export type * from './finance';
export type * from './leads';
export type * from './notifications';
export type * from './offers';
export type * from './plans';
export type * from './purchase';
export type * from './saved';
export type * from './services';
