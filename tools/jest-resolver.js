const reactNative = require('@react-native/jest-preset/jest/resolver');
const reanimated = require('react-native-reanimated/jest/resolver');

// The animation library wants its browser files in tests, the toolkit its own
// subpaths: each has a resolver, and Jest takes one.
module.exports = (request, options) =>
  reactNative(request, {
    ...options,
    defaultResolver: (path, given) =>
      reanimated(path, { ...given, defaultResolver: options.defaultResolver }),
  });
