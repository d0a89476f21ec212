import type { CarListing } from '@/api/records';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { CarCard } from '@/kits/cars/cards/CarCard';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';

export function LeadCar({ car }: { car: CarListing }) {
  const upgraded = useGrantedBadge();
  const badges = useBadgeInfo();
  return (
    <>
      <CarCard item={toSearchHit(upgraded(car))} carID={car.carId} {...badges.chips} />
      <BadgeInfoSheet type="browse" {...badges.sheet} />
    </>
  );
}
