const minifyWithTerser = require('metro-minify-terser');

const MODULE_MARK = /Object\.defineProperty\((\w+), ['"]__esModule['"], \{(\s*)value: true(\s*)\}\)/g;
const MARK_FUNCTION = "function __m(exports) { Object.defineProperty(exports, '__esModule', { value: true }); }";
const MODULE_RUNTIME = /metro-require[\\/]require\.js$/;

/**
 * Metro's own minifier, with one saving: the sentence by which each of a thousand modules calls itself an ES module
 * stands once, in a global function beside `__d` and `__r`. Line breaks are kept for the source maps.
 */
module.exports = function minify(file) {
  const code = MODULE_RUNTIME.test(file.filename)
    ? `${file.code}\n${MARK_FUNCTION}`
    : file.code.replace(MODULE_MARK, '__m($1$2$3)');
  return minifyWithTerser({ ...file, code });
};
