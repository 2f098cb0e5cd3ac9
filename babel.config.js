module.exports = (api) => {
  api.cache(true);
  return {
    presets: ["babel-preset-expo"],
    env: {
      test: {
        // As the phone's engine gets it.
        presets: [["babel-preset-expo", { unstable_transformProfile: "hermes-stable" }]],
        // Metro loads parts of the app on demand; Jest has no such thing and takes them like any other module.
        plugins: ["@babel/plugin-transform-dynamic-import"],
      },
    },
  };
};
