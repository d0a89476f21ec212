/*
 * Finds the Ionicons name for a service type by looking it up in a fixed table, with one fallback
 * for types that are missing or not listed.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

/**
 * The icon's type is taken from the component's own props, so a name that Ionicons lacks fails the
 * type check.
 */
interface ServiceIcon {
  name: string;
  icon: ComponentProps<typeof Ionicons>['name'];
}

/**
 * Names are compared whole and by case: 'Tire Service' gives 'disc', while 'tire service' falls
 * through to 'build'.
 */
const services: ServiceIcon[] = [
  { name: 'Transportation', icon: 'bus' },
  { name: 'Auto Detailing', icon: 'car-sport' },
  { name: 'Auto Engine', icon: 'cog' },
  { name: 'Tire Service', icon: 'disc' },
  { name: 'Glass Repair', icon: 'tablet-landscape' },
  { name: 'Dent Repair', icon: 'build' },
  { name: 'Car Batteries', icon: 'build' },
  { name: 'Brake Repairs', icon: 'stop-circle' },
  { name: 'Oil change, lube and filters', icon: 'water' },
  { name: 'Routine Auto service and fluids', icon: 'warning' },
  { name: 'Suspension and Front-end services', icon: 'swap-vertical' },
];
const OTHER = 'build';

/** The icon of a category on the map of the results. */
export const iconOf = (serviceType?: string) =>
  services.find(({ name }) => name === serviceType)?.icon ?? OTHER;
