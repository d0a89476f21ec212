import Ionicons from '@expo/vector-icons/Ionicons';

/**
 * Screen readers would read an icon as a character without a meaning: what it stands for is the name of the control
 * around it, or of a view with `role="img"` where the icon alone says something. Loading this module is enough, for all
 * icons.
 */
Object.assign(Ionicons.defaultProps, { 'aria-hidden': true });
