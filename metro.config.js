const fs = require('fs');
const path = require('path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const phone = path.join(__dirname, 'simulator/phone');
const packages = path.join(phone, 'packages');

/** A package that a browser cannot run is replaced by the file of its name below packages/. */
const simulated = (name) =>
  ['.ts', '.tsx'].map((end) => path.join(packages, name + end)).find((file) => fs.existsSync(file));

/** Draws headers as high as the phone does. A folder, since Metro remembers what it resolved by folder. */
const headerFolder = path.normalize('/@react-navigation/elements/lib/module/Header/');

function resolveForBrowser(context, name, platform) {
  const resolve = (target) =>
    context.resolveRequest({ ...context, preferNativePlatform: false }, target, platform);
  const origin = context.originModulePath;
  const needsWebToolkit =
    origin.startsWith(phone) ||
    (origin.includes(`${path.sep}node_modules${path.sep}`) && !origin.includes(headerFolder));
  const standIn = name.startsWith('.') ? undefined : simulated(name);
  if (standIn && !origin.startsWith(packages)) {
    return { type: 'sourceFile', filePath: standIn };
  }
  if (name === 'react-native') {
    return needsWebToolkit
      ? resolve('react-native-web')
      : { type: 'sourceFile', filePath: path.join(phone, 'react-native.ts') };
  }
  if (/^react-native\/Libraries\/Image\/AssetRegistry$/.test(name)) {
    return resolve('react-native-web/dist/modules/AssetRegistry');
  }
  return resolve(name);
}

// The hosts' other modules lie elsewhere, and take this one and its packages from here.
const entry = path.resolve(process.env.ENTRY || 'index.js');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  watchFolders: [path.dirname(entry)],
  resolver: {
    extraNodeModules: { 'housekeeping-business': __dirname },
    nodeModulesPaths: [path.join(__dirname, 'node_modules')],
    platforms: ['android', 'ios', 'web'],
    resolveRequest(asked, name, platform) {
      // The development server is asked for `index.bundle`, whatever the entry.
      if (name === './index' && asked.originModulePath === `${__dirname}/.`) {
        return { type: 'sourceFile', filePath: entry };
      }
      // A second React, from packages beside the hosts' modules, would draw nothing.
      const isOutside = !asked.originModulePath.startsWith(__dirname + path.sep);
      const context =
        isOutside && !/^[./]/.test(name)
          ? { ...asked, originModulePath: path.join(__dirname, 'index.js') }
          : asked;
      if (process.env.SETTINGS && name.endsWith('/deployment/settings.json')) {
        return { type: 'sourceFile', filePath: path.resolve(process.env.SETTINGS) };
      }
      return platform === 'web'
        ? resolveForBrowser(context, name, platform)
        : context.resolveRequest(context, name, platform);
    },
  },
  transformerPath: require.resolve('./tools/metro-transformer.js'),
  transformer: {
    getTransformOptions: async () => ({
      // A screen's module is evaluated on its first visit, so that starting
      // costs the same however many screens the stack holds.
      transform: { experimentalImportSupport: false, inlineRequires: true },
    }),
  },
  server: { port: Number(process.env.PORT) || 8080 },
});
