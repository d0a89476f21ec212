import type { ComponentType } from 'react';

import type { Written } from '@/api/fields';
import type { ServiceListing, UserAccount } from '@/api/records';
import type { ListingKind, ListingPart, Sent } from '@/api/updateListing';
import type { Step } from '@/components/page/StepTiles';

import type { CarRecord } from '../readCar';

export interface Listings {
  car: CarRecord;
  service: ServiceListing;
}

export interface ListingActions<Kind extends ListingKind = 'car'> {
  /** Changes what the tabs share; the server isn't told. */
  setListing: (changes: Given<Kind, Written<Listings[Kind]>>) => void;
  /**
   * Sends one part and takes over what the server makes of it. Fields that depend on the listing come as a function,
   * which gets it as it is when their turn comes: an earlier save may still be on its way. Gives the fields sent.
   */
  save: (part: ListingPart<Kind>, fields: Given<Kind, Sent<Kind>>) => Promise<object>;
  /** For what was changed elsewhere. */
  readAgain: () => Promise<void>;
}

/** Name what a function gives (`Sent`): else the compiler lets a misspelt field pass there. */
export type Given<Kind extends ListingKind, Fields> = Fields | ((listing: Listings[Kind]) => Fields);

/** What every tab gets. It exists only while it is shown, and starts anew from the listing each time. */
export interface TabProps<Kind extends ListingKind = 'car'> extends ListingActions<Kind> {
  /** With what was paid for it meanwhile: its badges and its certifier are those of now. */
  listing: Listings[Kind];
  user: UserAccount;
  /** To the next tab, after a save; to the preview when the listing is under review. */
  onNext: () => void;
}

/** One tab of a wizard. The last one shows the listing, and is open while that is under review. */
export interface WizardTab<Kind extends ListingKind = 'car'> {
  title: string | ((user: UserAccount) => string);
  icon: Step['icon'];
  /** A press on its tile leads there; the tab before goes on to it anyway. */
  opens: (listing: Listings[Kind]) => boolean;
  done?: (listing: Listings[Kind]) => boolean;
  Tab: ComponentType<TabProps<Kind>>;
}

/** The last tab is open while the operator looks at the listing. */
export const isSubmitted = <Kind extends ListingKind>(
  tabs: readonly WizardTab<Kind>[],
  listing: Listings[Kind],
) => tabs.at(-1)?.opens(listing) ?? false;

/** Where the tab at `index` leads; without one, where the wizard opens. */
export function nextTab<Kind extends ListingKind>(
  tabs: readonly WizardTab<Kind>[],
  listing: Listings[Kind],
  index = -1,
) {
  const last = tabs.length - 1;
  return isSubmitted(tabs, listing) ? last : Math.min(index + 1, last);
}
