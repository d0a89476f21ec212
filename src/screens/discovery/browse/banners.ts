/*
 * Holds the fixed offers from which one is drawn at random for each banner place among the cars.
 * The list is constant down to its literals, so each target keeps its exact text as a type instead
 * of widening to string.
 */
import { HOME_AUCTIONS, HOME_INSURANCE, HOME_LOANS, HOME_RTO, HOME_SELL, HOME_SERVICES } from '@/assets';

/** The operator's other offers. */
export const banners = [
  {
    title: 'Need Loan?',
    description: 'Get a loan offer in 2 mins',
    button: 'Know More',
    picture: HOME_LOANS,
    target: 'CarLoan',
  },
  {
    title: 'Auction Events',
    description: 'See Exclusive Car Auctions',
    button: 'Check Events',
    picture: HOME_AUCTIONS,
    target: 'Events',
    pictureRight: true,
  },
  {
    title: 'Need Instant Money?',
    description: 'Sell your car at best prices',
    button: 'Know More',
    picture: HOME_SELL,
    target: 'Sell',
  },
  {
    title: 'Need Insurance?',
    description: 'Get tailored down insurance',
    button: 'Know More',
    picture: HOME_INSURANCE,
    target: 'Insurance',
  },
  {
    title: 'RTO Check',
    description: 'Check Vehicle History',
    button: 'Get Info',
    picture: HOME_RTO,
    target: 'RTO',
  },
  {
    title: 'Looking for Car Service?',
    description: 'Find services near you',
    button: 'Look Here!',
    picture: HOME_SERVICES,
    target: 'Services',
  },
] as const;

/**
 * A union of the entries, not one common shape: pictureRight exists on the auction entry alone, so
 * code has to narrow before reading it.
 */
export type Banner = (typeof banners)[number];
