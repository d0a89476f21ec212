import { flag, label, listOf, number, record, text, type Found } from '../fields';

export const placeFields = { address: text, city: text, state: text, zipCode: text, country: text };
export const place = record(placeFields);
export interface LocationData extends Found<typeof place> {}

/** How search documents write a place; all other records have `latitude` and `longitude`. */
export const point = record({ lat: number, lon: number }, 'lat', 'lon');
export interface SearchPoint extends Found<typeof point> {}
export const position = record({ latitude: number, longitude: number }, 'latitude', 'longitude');

export const pictures = listOf(record({ url: text, validated: flag }, 'url'));
export type MediaItem = Found<typeof pictures>[number];

/** Somebody as the other side of a deal sees them. */
export const contactFields = { firstName: text, lastName: text, number: text };
export const contact = record(contactFields);
export interface Contact extends Found<typeof contact> {}

/** What a row says about the car that it is about. */
export const titleFields = { year: label, make: text, model: text };
export const carTitleFields = { ...titleFields, trim: text };

/** An agreed or proposed appointment: day/month/year, and hours and minutes on the 24-hour clock. */
export const schedule = record({ date: text, time: text }, 'date', 'time');
export interface Schedule extends Found<typeof schedule> {}

/** The names that a list of search hits is grouped by. */
export const buckets = record({ buckets: listOf(record({ key: text }, 'key')) }, 'buckets');

/** A saved item's mark on a search hit or on the open car. */
export const mark = record({ id: text, date: label, itemId: text, email: text }, 'id');
export const marks = listOf(mark);
export interface SavedMark extends Found<typeof mark> {}
