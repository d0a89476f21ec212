const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The day of a pickup, as in "4 Mar 2026". Both sides' proposals are compared as texts, so there is one form only. */
export const pickupDate = (day: Date) => `${day.getDate()} ${months[day.getMonth()]} ${day.getFullYear()}`;
