/**
 * Holds the fixed customer reviews that the home page's carousel draws, in the order in which they
 * are swiped through. The type is private to the module, and the array carries it to the code that
 * draws the cards.
 */
interface Review {
  customer: string;
  car: string;
  text: string;
  /**
   * The background of the whole card. The texts on it take their colours from the style sheet, so
   * a new value must leave them readable.
   */
  color: string;
}

/**
 * The texts stand here without quotation marks, since the card adds them.
 */
export const reviews: Review[] = [
  {
    customer: 'Ananya',
    car: 'Hyundai Velora',
    text: 'The condition report on vantrel mentioned even the scratch on the rear bumper, so I knew what I was going to see. One test drive, one offer, and eight days later the Velora stood in our parking space.',
    color: '#E8F1FD',
  },
  {
    customer: 'Farhan',
    car: 'Maruti Sparo',
    text: 'I listed my Sparo on vantrel on a Sunday evening, with photos from my phone. By Wednesday I had three serious offers, and the buyer paid in full before I handed over the keys.',
    color: '#FDF1E7',
  },
  {
    customer: 'Lakshmi',
    car: 'Tata Himgiri',
    text: 'We needed a big car on a fixed budget. The EMI calculator on vantrel told us what we could afford, and the loan was approved before we met the owner. My parents still talk about it.',
    color: '#E9F7F0',
  },
  {
    customer: 'Gurpreet',
    car: 'Honda Cirrus',
    text: 'My first auction, and I was nervous. On vantrel I saw every bid as it came in and stopped at my own limit. I got the Cirrus for less than planned, papers done within two weeks.',
    color: '#F0EEFB',
  },
];
