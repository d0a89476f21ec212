/** The stages of a listing, in the order in which it goes through them, as the server spells them. */
const stages = [
  ['CAR_UPLOAD_INITIATED', 'Logged in seller uploads car'],
  ['CAR_ODOMETER', 'Odometer Range added'],
  ['CAR_ONLINE_DATE', 'Online Date of car'],
  ['CAR_CONDITION', 'Announcements,Damages,Repair'],
  ['CAR_PRICE', 'Price'],
  ['CAR_IMAGES', 'Images needs to be 5 atleast'],
  ['GOOGLE_VISION_IMAGES_ADDED', 'Google vision images ADDED'],
  ['GOOGLE_VISION_IMAGES_VALIDATED', 'Google vision images Validated'],
  ['GOOGLE_VISION_IMAGES_REJECTED', 'Google vision images Rejected'],
  ['GOOGLE_VISION_IMAGES_MANUAL_OVERRIDING', 'Google vision images manual overiding'],
  ['CAR_VIDEOS', 'Videos'],
  ['GOOGLE_VISION_VIDEOS_ADDED', 'Google visison videos ADDED'],
  ['GOOGLE_VISION_VIDEOS_VALIDATED', 'Google visison videos Validated'],
  ['GOOGLE_VISION_VIDEOS_REJECTED', 'Google vision videos rejected'],
  ['GOOGLE_VISION_VIDEOS_MANUAL_OVERIDING', 'Google vision videos manual overiding'],
  ['CAR_360', '360'],
  ['GOOGLE_VISION_360_ADDED', 'Google Vision 360 Added'],
  ['GOOGLE_VISION_360_VALIDATED', 'Google vision 360 validated'],
  ['GOOGLE_VISION_360_REJECTED', 'Google vision 360 Rejected'],
  ['GOOGLE_VISION_360_MANUAL_OVERIDING', 'Google vision 360 manual overriding'],
  ['CAR_REGISTRATION_DOC_UPLOADED', 'Registration Doc Uploaded'],
  ['CAR_REGISTRATION_DOC_REJECTED', 'Registration Doc Rejected'],
  ['CAR_REGISTRATION_DOC_ACCEPTED', 'Registration Doc Accepted'],
  ['CAR_LICENSE_DOC_UPLOADED', 'License Doc Uploaded'],
  ['CAR_LICENSE_DOC_REJECTED', 'License Doc Rejected'],
  ['CAR_LICENSE_DOC_ACCEPTED', 'License Doc Accepted'],
  ['CAR_INSURANCE_DOC_UPLOADED', 'Insurance Doc Uploaded'],
  ['CAR_INSURANCE_DOC_REJECTED', 'Insurance Doc Rejected'],
  ['CAR_INSURANCE_DOC_ACCEPTED', 'Insurance Doc ACCEPTED'],
  ['LIENS_EXISTS', 'Liens Exists'],
  ['LIENS_VALIDATED', 'Liens Validated'],
  ['LIENS_SELLER_WAITING_BANKS', 'Liens Waiting on seller banks'],
  ['TITLE_EXISTS', 'Title Exists'],
  ['CAR_TITLE_DOC_UPLOADED', 'Title Uploaded'],
  ['CAR_TITLE_DOC_REJECTED', 'Title Rejected'],
  ['CAR_TITLE_DOC_ACCEPTED', 'Title Accepted'],
  ['CAR_TITLE_DOC_RELEASE', 'Title Release Doc'],
  ['CAR_REVIEW_SUBMIT', 'Submit for Review'],
  ['CAR_APPROVED', 'Car Approved'],
  ['CAR_ONLINE', 'Car Online'],
  ['CAR_SALE_PENDING', 'Car Sale Pending'],
  ['CAR_SALE_PENDING_ODOMETER', 'Car Sale Pending Added Odometer'],
  ['CAR_SALE_PENDING_SELLER_BANK', 'Car Sale Pending Seller Bank Account'],
  ['CAR_SALE_PENDING_SELLER_LIENS', 'Car Sale Pending Lean Account'],
  ['CAR_SALE_BUYER_PAYMENT_INITIATED', 'Car Sale Buyer Payment Inititated'],
  ['CAR_SALE_BUYER_PAYMENT_CARD_REJECTED', 'CAR Sale Buyer Payment Card Rejected'],
  ['CAR_SALE_BUYER_PAYMENT_CARD_ACCEPTED', 'Car Sale Buyer Payment Card Accepted'],
  ['CAR_SALE_BUYER_PAYMENT_BANK_REJECTED', 'Car Sale Buyer Payment Bank Rejected'],
  ['CAR_SALE_BUYER_PAYMENT_BANK_ACCEPTED', 'Car Sale Buyer Payment Bank Accepted'],
  ['CAR_SALE_MERCHANT_PAYMENT_INTITATED', 'Car Sale Merchant Payment Initiated'],
  ['CAR_SALE_MERCHANT_PAYMENT_REJECTED', 'Car Sale Merchant Payment Rejected'],
  ['CAR_SALE_MERCHANT_PAYMENT_ACCEPTED', 'Car Sale Merchant Payment Accepted'],
  ['CAR_SALE_SELLER_PAYMENT_INITIATED', 'Car Sale Seller Payment Initiated'],
  ['CAR_SALE_SELLER_PAYMENT_REJECTED', 'Car Sale Seller Payment Rejected'],
  ['CAR_SALE_SELLER_PAYMENT_ACCEPTED', 'Car Sale Seller Payment Accepeted'],
  ['CAR_SALE_LIEN_PAYMENT_INITIATED', 'Car Sale Lien Payment Initiated'],
  ['CAR_SALE_LIEN_PAYMENT_REJECTED', 'Car Sale Lien Payment Rejected'],
  ['CAR_SALE_LIEN_PAYMENT_ACCEPTED', 'Car Sale Lien Payment Accepeted'],
  ['CAR_SALE_SELLER_BOS_PENDING', 'Car Sale Seller BOS Pending'],
  ['CAR_SALE_SELLER_BOS_ACCEPTED', 'Car Sale Seller BOS Accepted'],
  ['CAR_SALE_BUYER_BOS_PENDING', 'Car Sale Buyer BOS Pending'],
  ['CAR_SALE_BUYER_BOS_ACCEPTED', 'Car Sale Buyer BOS Accepted'],
  ['CAR_DELIVERY_PENDING', 'Car Delivery Pending'],
  ['CAR_DELIVERY_FAILED', 'Car Delivery Failed'],
  ['CAR_DOES_NOT_MATCH_ONLINE', 'Car Does not match online desc'],
  ['CAR_DELIVERY_COMPLETED', 'Car Delivery Completed'],
  ['CAR_SOLD', 'Car Sold'],
  ['CAR_ARBITRATION_INITIATED', 'Car Aribitration Initiated'],
  ['CAR_ARBITRATION_COMPLETED', 'Car Aribitration Completed'],
  ['CAR_ARBITRATION_INSURED', 'Car Arbitration Insured'],
  ['CAR_NOT_SOLD', 'Car Not Sold'],
] as const;

/**
 * The union of the names in the first column, which `as const` keeps as literals. Were they plain
 * strings, `statuses[status]` would be typed as always found, and the compiler would no longer ask
 * for the `?.` that unknown names need.
 */
type StatusName = (typeof stages)[number][0];

/**
 * One row of the table as an object. `count` comes from the row's position and isn't written down
 * anywhere, so moving a row changes it.
 */
interface ListingStatus {
  key: StatusName;
  desc: string;
  /** The place in the order above, from 1. */
  count: number;
}

/** The status of a car may be a name that this table lacks. */
export const statuses = Object.fromEntries(
  stages.map(([key, desc], index) => [key, { key, desc, count: index + 1 }]),
) as Record<StatusName, ListingStatus> & Record<string, ListingStatus | undefined>;

/**
 * The numbers are the `count` of each stage, from 1, not array indexes. Each place from 1 to 71
 * stands in exactly one list, though a list may jump: "Lien Status" takes 44 from among the steps
 * of a sale. Whoever inserts, removes or moves a stage must renumber here. A new row at place 6,
 * for example, would push GOOGLE_VISION_IMAGES_MANUAL_OVERRIDING from 10 to 11 and so into "Pre
 * Online Video".
 */
const categories = {
  'Online Details': [1, 2, 3, 4, 5, 40, 41],
  'Pre Online Image': [6, 7, 8, 9, 10],
  'Pre Online Video': [11, 12, 13, 14, 15],
  'Pre Online 360': [16, 17, 18, 19, 20],
  'Pre Online Docs': [21, 22, 23, 24, 25, 26, 27, 28, 29],
  'Pre Online Title': [33, 34, 35, 36, 37],
  'Car Review': [38, 39],
  'Seller Status': [42, 43, 53, 54, 55, 59, 60],
  'Buyer Status': [45, 46, 47, 48, 49, 61, 62],
  'Merchant Status': [50, 51, 52],
  'Lien Status': [30, 31, 32, 44, 56, 57, 58],
  'Transportation Status': [63, 64, 65, 66],
  'Post Sale Status': [67, 68, 69, 70, 71],
};

/**
 * Objects keep text keys in the order of insertion, so index + 1 equals `count` here. A name made
 * only of digits would break this, since such keys are moved to the front.
 */
const entries = Object.entries(statuses);

/**
 * Turns each category into its name and its [name, status] pairs. "Car Review" with 38 and 39
 * picks the indexes 37 and 38, CAR_REVIEW_SUBMIT and CAR_APPROVED. The pairs follow the order of
 * the table, whatever the order of the numbers. A number without a row is passed over silently,
 * and a stage that no list names is missing from the result.
 */
export const statusCategories = Object.entries(categories).map(([key, places]) => ({
  key,
  values: entries.filter((_, index) => places.includes(index + 1)),
}));

/** The listing has been online, and may be in a sale or past it. */
export const wasOnline = (status = '') => (statuses[status]?.count ?? 0) >= statuses.CAR_ONLINE.count;

/**
 * The name is looked up first, so one that the table lacks gives an empty text and no problem,
 * even if it contains "REJECT". In a known name the word may stand anywhere, as in
 * CAR_TITLE_DOC_REJECTED.
 */
const hasProblem = (status: string) => /REJECT|FAILED/.test(statuses[status]?.key ?? '');

/**
 * What decides the state of a submission. Each part may be missing: flags then count as false, and
 * the status as an empty text that matches no stage.
 */
interface SubmittedListing {
  status?: string;
  visible?: boolean;
  attributes?: { sold?: boolean };
}

/** Where a listing stands on its way online; `complete` when nothing is missing for its submission. */
export function submissionState({ status = '', visible, attributes }: SubmittedListing, complete: boolean) {
  // The order of these checks is the rule: the first that fits wins. Being visible or sold
  // outranks the status, so a sold car with CAR_DELIVERY_FAILED is still APPROVED and never
  // reaches the check for problems.
  if (visible || attributes?.sold || status === 'CAR_ONLINE' || status === 'CAR_APPROVED') return 'APPROVED';
  if (status === 'CAR_REVIEW_SUBMIT') return 'REVIEW_IN_PROGRESS';
  // Comes before `complete` is looked at, so a rejected document is reported even while other
  // details are missing.
  if (hasProblem(status)) return 'FOUND_A_PROBLEM';
  // Early stages, unknown names and a missing status all end here. Callers must be ready for
  // undefined, which means that details are still to be filled in.
  return complete ? 'SUBMISSION_REQUIRED' : undefined;
}
