/** Every `.graphql` file in these folders belongs to the server. The gateway answers the main API's too. */
export const schemaFolders = {
  main: ['main'],
  gateway: ['main', 'gateway'],
  content: ['content'],
} as const;

export type GraphqlServer = keyof typeof schemaFolders;

/** From the project's root. */
export const schemaGlobs = (server: string): string[] =>
  schemaFolders[server as GraphqlServer].map((folder) => `backend/schema/${folder}/*.graphql`);
