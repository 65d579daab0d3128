import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type GetWordGameJwtQueryVariables = Exact<{ [key: string]: never; }>;


export type GetWordGameJwtQuery = { wordGameJwt: string | null };


export const GetWordGameJwtDocument = lazyDocument<GetWordGameJwtQuery, GetWordGameJwtQueryVariables>("query GetWordGameJwt{wordGameJwt}");