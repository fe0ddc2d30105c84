/**
 * For a config plugin that writes into a file which Expo generates: puts each text of `insertions` after the line that is its
 * key. A text that stands there already, from an earlier run, is not doubled.
 */
module.exports = function insertAfter(file, insertions) {
  for (const [line, text] of Object.entries(insertions)) {
    const { contents } = file.modResults;
    if (!contents.includes(text)) file.modResults.contents = contents.replace(line, line + text);
  }
  return file;
};
