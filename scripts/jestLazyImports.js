/** Jest runs the app as CommonJS, where `import()` needs a flag: it becomes a `require` that comes later. */
module.exports = ({ template }) => {
  const requireLater = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import({ parentPath: call }) {
        call.replaceWith(requireLater({ SOURCE: call.node.arguments[0] }));
      },
    },
  };
};
