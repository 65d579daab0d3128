/** The app strips these before it sends a document; a document pasted in by hand may still carry them. */
export const clientDirectives = `
  directive @authRequired on QUERY | MUTATION
  directive @gateway(flag: String) on QUERY | MUTATION
  directive @useCache on QUERY
`;
