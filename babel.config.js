module.exports = (api) => {
  api.cache(true);
  return {
    presets: ["babel-preset-expo"],
    // Metro loads parts of the app on demand; Jest has no such thing and takes them like any other module.
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};
