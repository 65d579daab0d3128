/**
 * A release build of React prints no warnings. With this plugin a library is built as for development, while the app
 * around it stays as it is shipped. Its errors are written as failed assertions, so that a journey can tell them from
 * the app's own log. See `babel.config.js` and `tests/browser/support/complaints.ts`.
 */
module.exports = ({ types }) => ({
  visitor: {
    // Before any other plugin writes "production" there.
    Program(program) {
      program.traverse({
        MemberExpression(path) {
          if (path.matchesPattern('process.env.NODE_ENV')) path.replaceWith(types.stringLiteral('development'));
        },
        CallExpression(path) {
          if (!path.get('callee').matchesPattern('console.error')) return;
          path.node.callee.property = types.identifier('assert');
          path.node.arguments.unshift(types.booleanLiteral(false));
        },
      });
    },
  },
});
