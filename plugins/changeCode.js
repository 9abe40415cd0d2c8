/**
 * Puts a text in the place of another in a generated file's code. The next version of the template may
 * be without it: then the project isn't made, in place of one that lacks what the app relies on.
 */
module.exports = function changeCode(project, before, after) {
  const { contents, path } = project.modResults;
  if (contents.includes(after)) return project;
  if (!contents.includes(before)) throw new Error(`${path} has no "${before.trim()}" any more`);
  // A function, since a text's "$" would stand for something else.
  project.modResults.contents = contents.replace(before, () => after);
  return project;
};
