/** Android's push messages come through Expo's module; a second receiver would take them away from it. */
module.exports = {
  dependencies: { '@react-native-firebase/messaging': { platforms: { android: null } } },
};
