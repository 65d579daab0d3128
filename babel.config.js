/** React itself, and the view that complains of bare text in it, on which a phone would crash. */
const WARNING_LIBRARIES = /node_modules\/(react|react-dom|scheduler|react-native-web\/dist\/exports\/View)\//;

module.exports = (api) => {
  const test = api.env('test');
  const warns = api.cache.using(() => Boolean(process.env.REACT_WARNINGS));
  return {
    presets: ['babel-preset-expo'],
    plugins: test ? ['@babel/plugin-transform-dynamic-import'] : ['./tools/importByFile.cjs'],
    overrides: warns
      ? [{ test: (file) => WARNING_LIBRARIES.test(file ?? ''), plugins: ['./tools/reactWarnings.cjs'] }]
      : [],
  };
};
