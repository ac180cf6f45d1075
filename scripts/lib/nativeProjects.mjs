import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { localEnv } from './env.mjs';
import { run } from './process.mjs';

const files = ['package.json', 'app.config.ts', 'appName.json', 'tsconfig.json', 'src', 'config'];

/** What a release depends on and nothing else would notice when it went missing. */
const expected = {
  'android/app/src/main/AndroidManifest.xml': ['android:scheme="velmostudy"'],
  'ios/app/Info.plist': ['<string>velmostudy</string>', 'Pretendard-Bold.otf'],
};

/** Generates the Android and iOS projects beside the source, as a release does, and looks at them. */
export async function nativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const file of files) cpSync(file, join(folder, file), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    const { code, output } = await run('expo', ['prebuild', '--no-install'], {
      cwd: folder,
      env: { ...process.env, ...localEnv(), CI: '1' },
    });
    if (code !== 0) return { code, output };
    const missing = Object.entries(expected).flatMap(([file, texts]) => {
      const content = readFileSync(join(folder, file), 'utf8');
      return texts.filter((text) => !content.includes(text)).map((text) => `${file}: no ${text}`);
    });
    return { code: missing.length ? 1 : 0, output: missing.join('\n') };
  } catch (error) {
    return { code: 1, output: String(error) };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
