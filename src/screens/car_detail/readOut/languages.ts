/** What the server can read a car out in. */
export const languages = [
  { label: 'English', value: 'en-IN' },
  { label: 'Telugu', value: 'te-IN' },
  { label: 'Hindi', value: 'hi-IN' },
  { label: 'Bengali', value: 'bn-IN' },
  { label: 'Tamil', value: 'ta-IN' },
  { label: 'Gujarati', value: 'gu-IN' },
  { label: 'Kannada', value: 'kn-IN' },
  { label: 'Malayalam', value: 'ml-IN' },
  { label: 'Marathi', value: 'mr-IN' },
  { label: 'Punjabi', value: 'pa-IN' },
  { label: 'Odia', value: 'or-IN' },
];
