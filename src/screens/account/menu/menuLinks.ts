import type { Role } from '@/api/records';
import type { Link } from '@/components/buttons/LinkRow';
import { navigate, openWebPage } from '@/shell/navigation';

const account: Link[] = [
  { title: 'Edit Profile', icon: 'person-outline', open: () => navigate('Profile') },
  { title: 'Change Password', icon: 'lock-closed-outline', open: () => navigate('Change Password') },
  { title: 'Notifications', icon: 'notifications-outline', open: () => navigate('Notifications') },
  { title: 'Payment Methods', icon: 'card-outline', open: () => navigate('Payments') },
  { title: 'Orders', icon: 'receipt-outline', open: () => navigate('Orders') },
];

/** The dealers that a field agent looks after. */
const assignments: Link = {
  title: 'Assignments',
  icon: 'briefcase-outline',
  open: () => navigate('Dealers'),
};

const page = (title: string, icon: Link['icon'], path: string): Link => ({
  title,
  icon,
  open: () => openWebPage(path, title),
});

const information: Link[] = [
  { title: 'Help', icon: 'help-circle-outline', open: () => navigate('Help') },
  page('About Us', 'information-circle-outline', 'about-us'),
  page('Blogs', 'newspaper-outline', 'blogs'),
  page('FAQs', 'chatbubbles-outline', 'faq'),
  page('Ebooks', 'book-outline', 'ebooks'),
  page('White Papers', 'document-text-outline', 'whitepapers'),
];

const legal: Link[] = [
  page('Terms and Conditions', 'reader-outline', 'terms'),
  page('Privacy Policy', 'shield-checkmark-outline', 'privacy-policy'),
  page('Returns & Refunds', 'return-down-back-outline', 'returnpolicy'),
];

/** The cards of the menu from top to bottom. */
export const menuSections = (role: Role) => [
  { title: 'Account Settings', links: role === 'sales_field' ? [...account, assignments] : account },
  { title: 'More Information', links: information },
  { title: 'Legal', links: legal },
];
