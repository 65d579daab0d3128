// The older screens' styles are a global too, for callers outside this repository, so this comes first.
import './ui/legacy-styles/styles';
// Its clock starts now.
import './app/start-up/appTimer';
// The phone may start the app for a push alone.
import './vq-fs-app/push/defineTask';
import { App } from './app/App';
import { registerApp } from './platform/registerApp';

registerApp(() => App);
