export { AppLoading } from '@/platform/busy';
export { App } from './App';
export { IncludeProviders } from './IncludeProviders';
export {
  defaultForceScreenOptions,
  defaultModalScreenOptions,
  defaultSingleScreenOptions,
} from './presets';
