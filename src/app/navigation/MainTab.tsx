import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useStore } from '@/store';

import { readNotifications } from '../notificationPanel/readNotifications';
import { CustomTab } from './CustomTab';
import { chosenRouteLayout, onViewLayout, RestartingStack } from './RestartingStack';
import { TabStack } from './TabStack';

const Tab = createBottomTabNavigator();

const HomeStack = () => <TabStack first="Home" />;
const SellStackTwo = () => <RestartingStack first="Sell" />;
const BrowseStack = () => <RestartingStack first="Browse" />;
const ServiceStack = () => <TabStack first="Services" />;
const MyVehiclesStack = () => <RestartingStack first="MyVehicles" />;
const MyServicesStack = () => <RestartingStack first="MyServices" />;
function MenuStack() {
  const signedIn = useStore((state) => state.user.user !== null);
  return <RestartingStack first={signedIn ? 'Menu' : 'Login'} />;
}

export function MainTab() {
  const role = useStore((state) => state.user.user?.role);
  return (
    <Tab.Navigator
      layout={chosenRouteLayout}
      screenLayout={onViewLayout}
      tabBar={(props) => <CustomTab {...props} />}
      screenOptions={{ headerShown: false }}
      // Browsers get no push messages that would tell of a new one.
      screenListeners={{ focus: readNotifications }}
    >
      <Tab.Screen name="Home" component={HomeStack} />
      <Tab.Screen name="Sell" component={SellStackTwo} />
      <Tab.Screen name="Browse" component={BrowseStack} />
      <Tab.Screen name="Services" component={ServiceStack} />
      {role && role !== 'service' && <Tab.Screen name="MyVehiclesStack" component={MyVehiclesStack} />}
      {role === 'service' && <Tab.Screen name="MyServicesStack" component={MyServicesStack} />}
      <Tab.Screen name="Sign In" component={MenuStack} />
    </Tab.Navigator>
  );
}
