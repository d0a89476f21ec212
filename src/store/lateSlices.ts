import type { UnknownAction } from '@reduxjs/toolkit';

import type { CarListing, SavedAddress, SellerProfile } from '@/api/records';

export interface SellerState {
  /** True from the start: the first list of cars is awaited, not empty. */
  loading: boolean;
  seller: SellerProfile | null;
  cars: CarListing[];
  car: CarListing | null;
  error?: string;
}

interface AddressState {
  loading: boolean;
  addresses: SavedAddress[];
}

export type Entry = Record<string, unknown>;
interface Flags {
  loading?: boolean;
  showList?: boolean;
  success?: boolean;
  error?: string | boolean;
}
export type Report<List extends string> = Flags & Record<List, Entry[]>;

const report = <List extends string>(list: List) =>
  ({ loading: false, showList: false, success: false, error: false, [list]: [] }) as Report<List>;

export const initialStates = {
  address: { loading: false, addresses: [] } as AddressState,
  seller: { loading: true, seller: null, cars: [], car: null } as SellerState,
  reports: report('reports'),
  soldreport: report('soldreportdata'),
  wishlistreport: report('wishlistdata'),
  VehicleWorklist: report('vehicleWorklistdata'),
  VehicleOnlinelist: report('vehicleonlinedata'),
  SaleSummary: report('salesummarydata'),
  SaleVehiclesSummary: report('salesummaryvehiclesdata'),
  QualityControlList: report('qualitylistdata'),
  PreSoldReport: report('presoldreportdata'),
};

type States = typeof initialStates;
type Reducers = { [Name in keyof States]: (state: States[Name], received: UnknownAction) => States[Name] };

const brought: Partial<Reducers> = {};
/** Called by a slice's own file. */
export const bring = (reducers: Partial<Reducers>) => void Object.assign(brought, reducers);

const late =
  <Name extends keyof States>(name: Name) =>
  (state: States[Name] = initialStates[name], received: UnknownAction): States[Name] =>
    brought[name]?.(state, received) ?? state;

/**
 * Slices that few screens use, or none yet. They stand in the store from the start, as they begin; what changes them
 * comes with their files (`address`, `reports`, `seller`), once a screen imports those.
 */
export const lateSlices = Object.fromEntries(
  Object.keys(initialStates).map((name) => [name, late(name as keyof States)]),
) as unknown as { [Name in keyof States]: ReturnType<typeof late<Name>> };
