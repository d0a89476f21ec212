interface Section {
  title: string;
  topics: { key: string; label: string }[];
}

/** What a user can be told about. */
const sections: Section[] = [
  {
    title: 'Account',
    topics: [
      { key: 'appUpdates', label: 'App Updates' },
      { key: 'loginAttempts', label: 'Login Attempts' },
      { key: 'messages', label: 'Messages' },
    ],
  },
  {
    title: 'Buying',
    topics: [
      { key: 'wishlistUpdates', label: 'Wishlist Updates' },
      { key: 'counterOffers', label: 'Counter Offers' },
      { key: 'bidding', label: 'Bidding' },
      { key: 'nextSteps', label: 'Next Steps' },
    ],
  },
  {
    title: 'Selling',
    topics: [
      { key: 'vehicleListed', label: 'Vehicle Listed' },
      { key: 'offersOnVehicles', label: 'Offers on Vehicles' },
      { key: 'bidsOnVehicles', label: 'Bids on Vehicles' },
      { key: 'testDriveRequests', label: 'Test Drive Requests' },
      { key: 'nextStepsSelling', label: 'Next Steps' },
    ],
  },
];

const wholeChannel = (key: string, label: string): Section => ({ title: '', topics: [{ key, label }] });

/** The switches of each channel. */
export const channels = {
  Push: sections,
  SMS: [wholeChannel('enableSMS', 'Enable SMS Notifications'), ...sections],
  Email: [wholeChannel('enableEmail', 'Enable Email Notifications'), ...sections],
};
