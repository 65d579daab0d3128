// Keeps Reanimated from its native initialiser, which a test has no device for.
module.exports = (request, options) =>
  options.defaultResolver(
    request,
    /react-native-reanimated/.test(options.basedir) && /initializers$/.test(request)
      ? { ...options, extensions: options.extensions.filter((extension) => !extension.includes('native')) }
      : options,
  );
