module.exports = {
  dependencies: {
    // Android's host saves documents itself, and this package brings permissions and a provider along.
    'react-native-blob-util': { platforms: { android: null } },
  },
};
