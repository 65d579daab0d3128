export { Spinner as LoadingAnimation } from '@/universal-components';
