/** A number, which some records write as a text. */
export type Figure = number | string;

export interface LocationData {
  address?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  country?: string;
}

/** How search documents write a place; all other records have `latitude` and `longitude`. */
export interface SearchPoint {
  lat: number;
  lon: number;
}

export interface MediaItem {
  url: string;
  validated?: boolean;
}

/** Somebody as the other side of a deal sees them. */
export interface Contact {
  firstName?: string;
  lastName?: string;
  number?: string;
}

/** What a row says about the car that it is about. */
export interface CarTitle {
  year?: string | number;
  make?: string;
  model?: string;
  trim?: string;
}

/** An agreed or proposed appointment: day/month/year, and hours and minutes on the 24-hour clock. */
export interface Schedule {
  date: string;
  time: string;
}

export interface Buckets {
  buckets: { key: string }[];
}

export interface SearchReply<Hit> {
  body: { hits: { hits: Hit[] }; count: number };
  cityResults?: Hit[];
  similar?: Hit[];
}
