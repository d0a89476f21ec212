export interface CertificationQuestion {
  question: string;
  keyword: string;
  options: { name: string; selected: boolean }[];
  /** True asks for a photo; an answered question holds its address. */
  image: boolean | string;
  /** Whether the inspector also says how good it is. */
  optionRating: boolean;
  optionRatingValue?: 'Good' | 'Average' | 'Bad';
  /** Any number of the options may be chosen, under a question of their own. */
  choice?: boolean;
  subQuestion?: string;
}

export interface CertificationCategory {
  id: string;
  category: string;
  isRatingExist: boolean;
  rating?: number;
  list: { title: string; list: CertificationQuestion[] }[];
}

interface Finding {
  title: string;
  image: string;
}

/** What an inspector found on one car. */
export interface CertificationReport {
  certifications: CertificationCategory[];
  repairs: Finding[];
  imperfections: Finding[];
}
