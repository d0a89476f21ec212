interface Review {
  customer: string;
  car: string;
  text: string;
  color: string;
}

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
    text: 'I listed my Sparo on vantrel on a Sunday evening, with photos from my phone. By Wednesday I had three serious offers and no calls at odd hours. The buyer paid the full price before I handed over the keys.',
    color: '#FDF1E7',
  },
  {
    customer: 'Lakshmi',
    car: 'Tata Himgiri',
    text: 'We needed seven seats and had a fixed budget. The EMI calculator on vantrel told us what we could afford, and the loan was approved before we met the owner. My parents still ask how it went so smoothly.',
    color: '#E9F7F0',
  },
  {
    customer: 'Gurpreet',
    car: 'Honda Cirrus',
    text: 'My first auction, and I was nervous. On vantrel I could see every bid as it came in and stop at my own limit. I got the Cirrus for less than I had planned, and the transfer papers were done within two weeks.',
    color: '#F0EEFB',
  },
];
