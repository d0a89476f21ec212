// What does its work by being loaded stands here, at the top: elsewhere the browser build drops an import without a name.
import './src/platform/lazyStyles';
import './src/platform/icons';
import './src/platform/mouseDrag';

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { startNotifications } from './src/app/push';
import { Root } from './src/app/Root';
import { loadSharedCodeLater } from './src/platform/sharedCode';

loadSharedCodeLater();
startNotifications();
AppRegistry.registerComponent('vantrel', () => Root);
// The generated native projects start the component by Expo's own name for it.
registerRootComponent(Root);
