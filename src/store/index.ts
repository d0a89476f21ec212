export type StoreState = object;
