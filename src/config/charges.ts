/** What a purchase costs beyond its price. The local server reckons with the same figures. */

/** In rupees. */
export const PROCESSING_FEE = 2;

/** Of the part that a card pays. */
export const CARD_CHARGES = '3.5%';
