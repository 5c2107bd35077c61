module.exports = api => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest doesn't support `import()` of a file; Metro does, and creates a separate bundle for it.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
