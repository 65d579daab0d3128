// Callers outside this repository read the older screens' styles as a global, so this comes before any of them.
import './ui/legacy-styles/styles';
// Its clock starts now.
import './app/start-up/appTimer';
// The phone may start the app for a push alone.
import './vq-fs-app/push/defineTask';
import { App } from './app/App';
import { registerApp } from './platform/registerApp';

registerApp(() => App);
