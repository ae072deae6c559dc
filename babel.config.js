// Tests evaluate the module's own files on first use, as the phones' bundles
// do: a test of the stack does not load 300 screens.
const ownFiles = (name) => name.startsWith('.');

module.exports = (api) => ({
  presets: [
    [
      'module:@react-native/babel-preset',
      { lazyImportExportTransform: api.env('test') ? ownFiles : null },
    ],
  ],
  plugins: ['@babel/plugin-transform-class-static-block', 'react-native-worklets/plugin'],
});
