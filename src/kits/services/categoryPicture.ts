import { S3_URL } from '@/config';

/** The picture of a category, by the name that services carry. */
export const categoryPicture = (name = '') =>
  `${S3_URL}services/category/${encodeURIComponent(name)}/profile.png`;
