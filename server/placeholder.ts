/*
 * Makes a small SVG that stands in for a picture, filled with the vehicle's colour and labelled
 * with its body and the file name from the key. Without a vehicle, or with a colour the table
 * lacks, the background is a pale blue.
 */
import type { VehicleType } from './records';

const colours: Record<string, string> = {
  Black: '#222831',
  Blue: '#2f6fb5',
  Brown: '#8a5a33',
  Gold: '#d8b45a',
  Gray: '#8b949c',
  Green: '#3f8f5b',
  Orange: '#e8833a',
  Pink: '#e77aa5',
  Purple: '#8259b8',
  Red: '#c93a3f',
  Silver: '#b8c0c8',
  Teal: '#2f97a5',
  White: '#e9edf1',
  Yellow: '#efc532',
};

export interface Vehicle {
  vehicleType: VehicleType;
  body: string;
  colour: string;
  /** Gives each vehicle surroundings of its own. */
  seed: number;
}

/** A tiny drawing that tells which picture belongs here. */
export function placeholder(key: string, vehicle?: Vehicle) {
  // "cars/7/front.jpg" with body "SUV" becomes "SUV front".
  const title = `${vehicle?.body ?? ''} ${(key.split('/').pop() ?? '').replace(/\.\w+$/, '')}`;
  // Signs such as < and & would break the markup that the name goes into, so they become spaces;
  // so do letters outside ASCII.
  const name = title.replace(/[^\w ·-]/g, ' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 400">
    <rect width="640" height="400" fill="${colours[vehicle?.colour ?? ''] ?? '#c5d3de'}"/>
    <text x="320" y="215" font-family="sans-serif" font-size="40" fill="#fff" stroke="#0006" stroke-width="1"
      text-anchor="middle">${name}</text></svg>`;
}
