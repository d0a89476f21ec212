/** In which a call can be had, in the order to show. */
export const callbackLanguages = [
  'Assamese',
  'Bengali',
  'English',
  'Gujarati',
  'Hindi',
  'Kannada',
  'Maithili',
  'Malayalam',
  'Manipuri',
  'Marathi',
  'Odia',
  'Punjabi',
  'Tamil',
  'Telugu',
  'Urdu',
].map((name) => ({ name }));
