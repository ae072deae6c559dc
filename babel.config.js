// Tests evaluate the module's own files on first use, as the phones' bundles
// do: a test of the stack does not load 300 screens.
// The screen opener sets up each test of its file, so it can't come later.
const ownFiles = (name) => name.startsWith('.') && !name.endsWith('/openScreen');

module.exports = (api) => ({
  presets: [
    [
      'module:@react-native/babel-preset',
      { lazyImportExportTransform: api.env('test') ? ownFiles : null },
    ],
  ],
  plugins: ['@babel/plugin-transform-class-static-block', 'react-native-worklets/plugin'],
});
