import type { Buckets } from './common';

export interface CertificationQuestion {
  /** Names the question within its category. */
  question: string;
  /** The short label that the report shows. */
  keyword?: string;
  options: { name: string; selected?: boolean }[];
  /** True asks for a photo; an answered question holds its address. */
  image?: boolean | string;
  /** Whether the certifier also says how good it is. */
  optionRating?: boolean;
  optionRatingValue?: 'Good' | 'Average' | 'Bad';
  choice?: boolean;
  subQuestion?: string;
}

export interface CertificationSection {
  title: string;
  list: CertificationQuestion[];
}

export interface CertificationCategory {
  id: string;
  category: string;
  isRatingExist?: boolean;
  /** Stars from 0 to 5 in halves; 0 is not rated. */
  rating?: number;
  list: CertificationSection[];
}

/** The empty checklist; the buckets have the categories in the order of the tabs. */
export interface CertificationTemplate {
  list: { _source: CertificationCategory }[];
  aggregations: { categories: Buckets };
}

export interface CertificationFinding {
  title: string;
  /** "" without a photo. */
  image?: string;
}

/** What a certifier found on one car. */
export interface CarCertification {
  certifications?: CertificationCategory[];
  repairs?: CertificationFinding[];
  imperfections?: CertificationFinding[];
}
