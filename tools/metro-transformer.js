const worker = require('metro-transform-worker');

// Metro writes the platform of the build into `Platform.OS`. The browser
// decides at run time which phone it plays, so there the expression must stay.
// `hot` marks components, so that a changed one takes its place with its state.
module.exports = {
  ...worker,
  transform: (config, projectRoot, filename, data, options) =>
    worker.transform(
      config,
      projectRoot,
      filename,
      data,
      options.platform === 'web' ? { ...options, inlinePlatform: false, hot: true } : options,
    ),
};
