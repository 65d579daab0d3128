/**
 * A release build of React prints no warnings. With this plugin a library is built as for development, while the app
 * around it stays as it is shipped. Its errors begin with "React: ", so that a journey can tell them from
 * the app's own log. See `babel.config.js` and `tests/browser/support/complaints.ts`.
 */
module.exports = ({ types }) => ({
  visitor: {
    // On `Program`, to run before other plugins replace NODE_ENV.
    Program(program) {
      program.traverse({
        MemberExpression(path) {
          if (path.matchesPattern('process.env.NODE_ENV'))
            path.replaceWith(types.stringLiteral('development'));
        },
        CallExpression(path) {
          const { arguments: args } = path.node;
          if (!path.get('callee').matchesPattern('console.error') || !types.isExpression(args[0])) return;
          args[0] = types.binaryExpression('+', types.stringLiteral('React: '), args[0]);
        },
      });
    },
  },
});
