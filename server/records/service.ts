import type { MediaItem, Place } from './car';

export interface ServiceCategory {
  id: string;
  serviceName: string;
  image: string;
}

export interface ServiceListing {
  id: string;
  name: string;
  description: string;
  email: string;
  phoneNumber: string;
  /** The owner's e-mail; that of the guest account while nobody has claimed the listing. */
  ownerId: string;
  status: string;
  visible: boolean;
  views: number;
  created_at: number;
  serviceType: string;
  serviceTypes: string[];
  priceType: 'Single' | 'Multi';
  price?: number;
  priceList: { name: string; description: string; price: number }[];
  /** A price by time, which hides the headline price. */
  priceTime?: string;
  businessLogo: string;
  businessHours: { day: string; value: string }[];
  address: string;
  city: string;
  state: string;
  zipCode: string;
  location: { lat: number; lon: number } | null;
  locationData: Partial<Place>;
  additionalInfo: string;
  image: string;
  photos: MediaItem[];
  videos: MediaItem[];
}

/** Somebody who has looked up how to reach a provider. */
export interface ServiceLead {
  serviceId: string;
  date: number;
  firstName?: string;
  lastName?: string;
  number: string;
}
