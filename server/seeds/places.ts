/*
 * Supplies addresses with coordinates for other seeds to place their records on the map. A spot
 * pairs a postal place with its latitude and longitude, and two small builders fill in the city,
 * state and country for Hyderabad and Pune. The nearby spots form a list that services.ts walks
 * round by number, so reordering it moves those services.
 */
import type { Place } from '../records';

export interface Spot {
  place: Place;
  latitude: number;
  longitude: number;
}

export const spot = (address: string, zipCode: string, latitude: number, longitude: number): Spot => ({
  place: { address, city: 'Hyderabad', state: 'TS', zipCode, country: 'India' },
  latitude,
  longitude,
});

/** Where maps start. */
export const homePoint = { latitude: 17.54, longitude: 78.49 };

/** All within two kilometres of where maps start. */
export const nearHome: Spot[] = [
  spot('Cine Planet Road, Kompally', '500100', 17.5422, 78.4861),
  spot('Jayabheri Park, Kompally', '500100', 17.5471, 78.4842),
  spot('Pet Basheerabad, Medchal Road', '500067', 17.5312, 78.4873),
  spot('Suchitra Main Road, Quthbullapur', '500067', 17.5268, 78.4866),
  spot('Loyola College Road, Old Alwal', '500010', 17.5334, 78.4998),
  spot('Apparel Park Road, Gundlapochampally', '500100', 17.5538, 78.4915),
  spot('NCL Colony, Pet Basheerabad', '500067', 17.5349, 78.4812),
  spot('Dhulapally Road, Kompally', '500014', 17.5505, 78.4789),
  spot('Angadipet, Kompally', '500014', 17.5449, 78.4957),
  spot('Godavari Homes, Quthbullapur', '500055', 17.5289, 78.4783),
];

/**
 * Roughly fourteen kilometres from homePoint, so a record placed here falls outside a search of a
 * few kilometres around it.
 */
export const acrossTown = spot('Road No. 12, Banjara Hills', '500034', 17.42, 78.455);

/**
 * Same shape as spot, for another city hundreds of kilometres away.
 */
const pune = (address: string, zipCode: string, latitude: number, longitude: number): Spot => ({
  place: { address, city: 'Pune', state: 'MH', zipCode, country: 'India' },
  latitude,
  longitude,
});
export const baner = pune('Baner Road, Baner', '411045', 18.559, 73.7868);
export const kothrud = pune('Karve Road, Kothrud', '411038', 18.5074, 73.8077);
