import type { CapacitorConfig } from '@capacitor/cli';
import brand from './brands/vesper/config.json' with { type: 'json' };

const key = process.env['BRAND'] || brand.DefaultHostName;

const config: CapacitorConfig = {
  appId: `example.player.${key}`,
  appName: key,
  webDir: `dist/${key}/browser`,
  android: { path: `android/${key}` },
  ios: { path: `ios/${key}` },
};

export default config;
