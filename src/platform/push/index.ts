export { FirebaseHelper } from './FirebaseHelper';
export { messaging } from './messaging';
