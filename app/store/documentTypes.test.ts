/*
 * Compares GraphQL documents with the TypeScript types declared for them, without loading the
 * modules that hold them. The compiler reads the sources, `findDocuments` collects the templates
 * with their types, and `readTemplate` turns a template back into text that can be parsed. One
 * test looks for promised fields that nobody asks for and for variables that disagree; the other
 * checks the subjects that documents name.
 */
import { join } from 'node:path';
import {
  type FieldNode,
  type OperationDefinitionNode,
  parse,
  type SelectionSetNode,
} from 'graphql';
import ts from 'typescript';

import { readSubjects } from './freshness/subjects';

const app = join(__dirname, '..');
/**
 * The ending leaves out `.tsx`, so a document written there isn't checked.
 */
const files = ts.sys.readDirectory(app, ['.ts'], ['**/*.test.ts']);
// Our own files and the basic types are enough, and read in a second.
const program = ts.createProgram(files, {
  strict: true,
  module: ts.ModuleKind.ESNext,
  moduleResolution: ts.ModuleResolutionKind.Bundler,
  paths: { '@/*': [join(app, '*')] },
  noResolve: true,
  lib: ['lib.es5.d.ts'],
  types: [],
});
const checker = program.getTypeChecker();

/** A template's text. An insertion that isn't constant stands as a field that every record has. */
function readTemplate(template: ts.TemplateLiteral): string {
  if (ts.isNoSubstitutionTemplateLiteral(template)) return template.text;
  const parts = template.templateSpans.map(({ expression, literal }) => {
    const type = checker.getTypeAtLocation(expression);
    // `literal` is the text between this insertion and the next, so joining the parts after the
    // head gives the whole template.
    return (type.isStringLiteral() ? type.value : '__typename') + literal.text;
  });
  return template.head.text + parts.join('');
}

/** The fields of a record, or of the records in a list. */
function getFields(type: ts.Type): ts.Symbol[] {
  // Without this, `ClinicDoctor[] | null` would not count as a list.
  const present = checker.getNonNullableType(type);
  if (checker.isArrayType(present)) {
    return checker.getTypeArguments(present as ts.TypeReference).flatMap(getFields);
  }
  // A text has properties as well, such as `length`, but no document can ask for them.
  return present.flags & ts.TypeFlags.StructuredType ? present.getProperties() : [];
}

/** What a type promises although nobody asks the server for it: that is always undefined. */
function listUnasked(path: string, { selections }: SelectionSetNode, type: ts.Type): string[] {
  const asked = new Map(
    (selections as FieldNode[]).map((field) => [(field.alias ?? field.name).value, field]),
  );
  return getFields(type).flatMap((symbol) => {
    const field = asked.get(symbol.name);
    const name = `${path}.${symbol.name}`;
    // The path leads to the gap, as in `NAME.doctors.fullName`. A field that is asked for but not
    // typed is not reported.
    if (!field) return name;
    return field.selectionSet
      ? listUnasked(name, field.selectionSet, checker.getTypeOfSymbol(symbol))
      : [];
  });
}

type Document = [name: string, template: ts.TemplateLiteral, data?: ts.Type, variables?: ts.Type];

function findDocuments(node: ts.Node): Document[] {
  if (ts.isVariableDeclaration(node) && node.initializer) {
    const { initializer, name } = node;
    // `gql` as Type, or `const NAME: Type = gql`.
    const [value, type] = ts.isAsExpression(initializer)
      ? [initializer.expression, initializer.type]
      : [initializer, node.type];
    if (ts.isTaggedTemplateExpression(value) && value.tag.getText() === 'gql') {
      // The type's arguments are taken from the source text, since `noResolve` keeps Apollo's own
      // types out of the program.
      const types = (type && ts.isTypeReferenceNode(type) && type.typeArguments) || [];
      const [data, variables] = types.map(checker.getTypeFromTypeNode);
      return [[name.getText(), value.template, data, variables]];
    }
  }
  const found: Document[] = [];
  // `forEachChild` stops at the first truthy result, and `push` returns a length; `void` lets it
  // go on to the other children.
  node.forEachChild((child) => void found.push(...findDocuments(child)));
  return found;
}

const documents = files
  .filter((file) => ts.sys.readFile(file)?.includes('gql`'))
  .flatMap((file) => findDocuments(program.getSourceFile(file) as ts.SourceFile));

/**
 * A document without a type is left out here, but still counts in the test of subjects.
 */
const typed = documents.filter((document) => document[2]);

test.each(typed)('%s agrees with its type', (name, template, data, variables) => {
  const [operation] = parse(readTemplate(template)).definitions as [OperationDefinitionNode];
  expect(listUnasked(name, operation.selectionSet, data as ts.Type)).toEqual([]);

  const declared = operation.variableDefinitions?.map(({ variable }) => variable.name.value) ?? [];
  const given = variables ? getFields(variables).map((field) => field.name) : [];
  // Both lists are sorted, as order has no meaning here. Without a type for variables, the
  // operation must declare none.
  expect(given.sort()).toEqual(declared.sort());
});

/** Nothing that the app shows is another after these. */
const CHANGE_NOTHING = [
  'DELETE_DEVICE_TOKEN',
  'EXCLUDE_CONTACTS_FROM_VOICEMAIL',
  'PHONE_NUMBER',
  'SEND_FEEDBACK',
  'SESSION_BEAT',
  'UPDATE_PUSH_REGISTER',
  'VALIDATE_IMPORT_PATIENT_CONTACT',
];

test('documents name subjects that there are, and each mutation what it changes', () => {
  const silent = documents.filter(([, template]) => {
    const text = readTemplate(template);
    const document = parse(text);
    // The result isn't used, so this line can fail the test only by throwing.
    readSubjects(document, 'about');
    const changesNothing = readSubjects(document, 'changes').length === 0;
    return /^\s*mutation/.test(text) && text.includes('@rest') && changesNothing;
  });
  // A new REST mutation must name what it changes or join the list, which has to stay in
  // alphabetical order.
  expect(silent.map(([name]) => name).sort()).toEqual(CHANGE_NOTHING);
});
