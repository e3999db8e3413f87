/** Jest runs CommonJS: this turns `import('./x')` into a promise of `require('./x')`, so that late parts load, too. */
module.exports = ({ template }) => {
  const load = template.expression(`
    Promise.resolve().then(() => require(PATH)).then((loaded) => (loaded.__esModule ? loaded : { ...loaded, default: loaded }))
  `);
  return {
    visitor: {
      Import: ({ parentPath }) => void parentPath.replaceWith(load({ PATH: parentPath.node.arguments[0] })),
    },
  };
};
