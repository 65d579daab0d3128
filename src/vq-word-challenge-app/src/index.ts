export { flushAppState } from './store/persistence';
export { VQGameApp } from './VQGameApp';
