const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** A module runs when something in it is first used, so that the start doesn't wait for what comes later. */
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: true,
    // React is needed at once, and asks its scheduler between any two components. `immer` would be bundled twice,
    // since the store both uses it and hands it on.
    nonInlinedRequires: [
      'react',
      'react/jsx-runtime',
      'react/jsx-dev-runtime',
      'react/compiler-runtime',
      'react-native',
      'scheduler',
      'immer',
    ],
  },
});

// The same file is built differently with React's warnings, so each way has its own cache.
if (process.env.REACT_WARNINGS) config.cacheVersion = 'warnings';

module.exports = config;
