/**
 * Holds the texts of the information pages as HTML. Two small builders wrap plain strings, one
 * into paragraphs and the other into questions with answers, and the exported list calls them
 * once, when the module loads. Strings enter the markup exactly as written, which is what lets the
 * blogs entry carry a working link.
 */
interface Article {
  /**
   * Unique within the list and written without a leading slash. It may contain slashes, as in
   * blog/postsale-auction-process, which the blogs page links to with a slash in front, so
   * renaming that path means changing the link too.
   */
  path: string;
  /**
   * Neither builder repeats the title in the content, so the content alone has no heading for the
   * page as a whole.
   */
  title: string;
  /**
   * A fragment, not a whole document. An ampersand or angle bracket meant as text has to be
   * written as an entity in the strings below, since nothing escapes it on the way.
   */
  content: string;
}

/**
 * Each argument after the title becomes one paragraph, in the order given and with nothing between
 * them. A title without paragraphs gives an empty content.
 */
const page = (path: string, title: string, ...paragraphs: string[]): Article => ({
  path,
  title,
  content: paragraphs.map((text) => `<p>${text}</p>`).join(''),
});

/**
 * Each pair becomes a second-level heading followed by a single paragraph. Numbers such as "1." in
 * the auction steps are part of the text, so moving a step means renumbering by hand.
 */
const questions = (path: string, title: string, ...pairs: [question: string, answer: string][]): Article => ({
  path,
  title,
  content: pairs.map(([question, answer]) => `<h2>${question}</h2><p>${answer}</p>`).join(''),
});

/** The information pages of the operator's site. */
export const articles: Article[] = [
  page(
    'about-us',
    'About Us',
    'Vantrel brings buyers and sellers of used cars, bikes and scooters together, all over India.',
    'Every seller is checked, certified cars are inspected at home, and the money stays safe until the handover.',
  ),
  questions(
    'faq',
    'FAQs',
    [
      'How do I list my vehicle?',
      'Enter its number under Sell, add pictures and a price, and submit it for review.',
    ],
    [
      'What does a certified car mean?',
      'An inspector has checked it on 120 points. The report is on the car page.',
    ],
    [
      'When do I pay?',
      'After you have agreed with the seller. The seller gets the money once you have the vehicle.',
    ],
    ['May I try the vehicle first?', 'Yes. Within seven kilometres a test drive costs nothing.'],
  ),
  page(
    'terms',
    'Terms and Conditions',
    'By using Vantrel you agree to describe vehicles truthfully and to keep the appointments that you make.',
    'Prices are in Indian rupees. Fees for plans and certifications are shown before you pay.',
    'We may take a listing offline when it breaks these terms.',
  ),
  page(
    'privacy-policy',
    'Privacy Policy',
    'We keep what we need to run your account: your name, contact, listings, offers and orders.',
    'Identity numbers and card details are used for the one check or payment and are not stored.',
    'You can delete your account and everything in it at any time from your profile.',
  ),
  page(
    'returnpolicy',
    'Return Policy',
    'A certified car may go back within five days or 300 kilometres if it differs from its report.',
  ),
  page(
    'shippingpolicy',
    'Shipping Policy',
    'Cars travel in closed carriers and arrive within seven working days.',
  ),
  page(
    'contact-us',
    'Contact Us',
    'Write to help@example.com or use the chat in the app. We answer every day from 9 AM to 8 PM.',
  ),
  page(
    'blogs',
    'Blogs',
    '<a href="/blog/postsale-auction-process">What happens after an auction</a>',
    'Five things to look at before you buy a used car: tyres, service book, paint, papers, and a cold start.',
  ),
  questions(
    'blog/postsale-auction-process',
    'What happens after an auction',
    ['1. The seller decides', 'The owner accepts or rejects the highest bid within a day.'],
    ['2. You book a slot', 'Pay the token and choose when to see the vehicle.'],
    ['3. You check and pay', 'Look at the vehicle, sign the papers and pay the rest.'],
    ['4. The handover', 'You get the keys. The registration is changed within a month.'],
  ),
  page(
    'car-news',
    'Car News',
    'Electric cars made up every eighth listing this quarter, twice as many as a year ago.',
  ),
  page('promotions', 'Promotions', 'Invite friends to list their cars and earn up to ₹4,500.'),
  page('ebooks', 'Ebooks', 'The Used Car Guide: forty pages on choosing, checking and paying.'),
  page('whitepapers', 'White Papers', 'How resale prices move in Indian cities, by age, fuel and body type.'),
  page('vahan', 'Vahan', 'The national registry of vehicles. This is a demo: nobody can sign in here.'),
  page('store/android', 'Vantrel for Android', 'Buy and sell vehicles on the go. Version 1.0.0, free.'),
  page('store/ios', 'Vantrel for iPhone', 'Buy and sell vehicles on the go. Version 1.0.0, free.'),
];
