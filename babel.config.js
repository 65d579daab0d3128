/**
 * With REACT_WARNINGS these libraries are built for development, which keeps their warnings. `View` is among them
 * because it warns of text outside a text element, which crashes a phone.
 */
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
