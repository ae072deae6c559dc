const COLOR = /^(#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|rgba?\(.*\))$/i;

/** Rules of this house, for the linter. */
export default {
  meta: { name: 'house' },
  rules: {
    'theme-colors': {
      create: (context) => ({
        Literal(node) {
          if (typeof node.value !== 'string' || !COLOR.test(node.value)) return;
          context.report({ node, message: 'Take the colour from src/kit/theme by its name.' });
        },
      }),
    },
  },
};
