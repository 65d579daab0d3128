/*
 * Turns a GraphQL document into compact text by walking its nodes. Each small printer returns the
 * text of one kind of node, and `join` puts neighbours together with as few spaces as the grammar
 * allows. Values, types and selections nest, so their printers call themselves. The finished text
 * is remembered per document object.
 */
import {
  type ArgumentNode,
  type DefinitionNode,
  type DirectiveNode,
  type DocumentNode,
  Kind,
  type ObjectFieldNode,
  type SelectionNode,
  type SelectionSetNode,
  type TypeNode,
  type ValueNode,
  type VariableDefinitionNode,
} from 'graphql';

const PUNCTUATION = '!$():=@[]{}';

/** Joins tokens, with a space only where two words meet. */
function join(texts: readonly string[]) {
  let joined = '';
  let endsInWord = false;
  for (const text of texts) {
    // An unnamed operation passes an empty name; skipping it leaves no trailing space.
    if (!text) continue;
    // `a:1`, `$b`, `c` become `a:1$b c`. Quotes and dots count as words: without the space, an
    // empty string before `"x"` would read as the start of a block string.
    joined += endsInWord && !PUNCTUATION.includes(text[0]) ? ` ${text}` : text;
    endsInWord = !PUNCTUATION.includes(text[text.length - 1]);
  }
  return joined;
}

const printMember = ({ name, value }: ArgumentNode | ObjectFieldNode) => `${name.value}:${printValue(value)}`;

function printValue(value: ValueNode): string {
  switch (value.kind) {
    case Kind.VARIABLE:
      return `$${value.name.value}`;
    case Kind.LIST:
      return `[${join(value.values.map(printValue))}]`;
    case Kind.OBJECT:
      return `{${join(value.fields.map(printMember))}}`;
    case Kind.STRING:
      return JSON.stringify(value.value);
    case Kind.NULL:
      return 'null';
    default:
      // Numbers and enum values hold their source text; booleans become `true` or `false`.
      return String(value.value);
  }
}

/**
 * An empty list prints nothing, because GraphQL has no empty brackets.
 */
const inBrackets = <Node>(nodes: readonly Node[] | undefined, print: (node: Node) => string) =>
  nodes?.length ? `(${join(nodes.map(print))})` : '';

const printDirectives = (directives: readonly DirectiveNode[] | undefined) =>
  directives?.length
    ? directives.map((each) => `@${each.name.value}${inBrackets(each.arguments, printMember)}`).join('')
    : '';

function printType(type: TypeNode): string {
  if (type.kind === Kind.NAMED_TYPE) return type.name.value;
  // What is neither a name nor a list is non-null: `[String!]!` prints the list first, then its
  // `!`.
  return type.kind === Kind.LIST_TYPE ? `[${printType(type.type)}]` : `${printType(type.type)}!`;
}

const printVariable = ({ variable, type, defaultValue, directives }: VariableDefinitionNode) =>
  `${printValue(variable)}:${printType(type)}${defaultValue ? `=${printValue(defaultValue)}` : ''}${printDirectives(directives)}`;

const printSet = (set: SelectionSetNode | undefined) =>
  set ? `{${join(set.selections.map(printSelection))}}` : '';

function printSelection(selection: SelectionNode): string {
  const directives = printDirectives(selection.directives);
  if (selection.kind === Kind.FRAGMENT_SPREAD) return `...${selection.name.value}${directives}`;
  const rest = directives + printSet(selection.selectionSet);
  if (selection.kind === Kind.INLINE_FRAGMENT) {
    // With no type condition the directives follow the dots: `...@include(if:$rush){eta}`.
    return `...${selection.typeCondition ? `on ${selection.typeCondition.name.value}` : ''}${rest}`;
  }
  const alias = selection.alias ? `${selection.alias.value}:` : '';
  return alias + selection.name.value + inBrackets(selection.arguments, printMember) + rest;
}

function printDefinition(definition: DefinitionNode) {
  if (definition.kind !== Kind.OPERATION_DEFINITION && definition.kind !== Kind.FRAGMENT_DEFINITION) {
    throw new Error(`A request can't hold a ${definition.kind}`);
  }
  const head =
    definition.kind === Kind.FRAGMENT_DEFINITION
      ? `fragment ${definition.name.value} on ${definition.typeCondition.name.value}`
      : join([definition.operation, definition.name?.value ?? '']) +
        inBrackets(definition.variableDefinitions, printVariable);
  return head + printDirectives(definition.directives) + printSet(definition.selectionSet);
}

/**
 * Keyed by object identity, so a document changed in place would keep its old text.
 */
const printed = new WeakMap<DocumentNode, string>();

/**
 * A document as it is sent: on one line. The library's `print` copies every node on its way, and
 * takes several times as long.
 */
export function printDocument(document: DocumentNode): string {
  // Definitions need no separator, as each one ends in `}`.
  const text = printed.get(document) ?? document.definitions.map(printDefinition).join('');
  printed.set(document, text);
  return text;
}
