import type { Vault } from './vault';

/** The key store of the phone, open to this app while the phone is unlocked. */
export class PhoneVault implements Vault {
  private readonly plugin = import('@capgo/capacitor-native-biometric');

  async read(key: string): Promise<string | undefined> {
    const { NativeBiometric } = await this.plugin;
    const { isSaved } = await NativeBiometric.isDataSaved({ key });
    return isSaved ? (await NativeBiometric.getData({ key })).value : undefined;
  }

  async write(key: string, value: string): Promise<void> {
    const { NativeBiometric } = await this.plugin;
    await NativeBiometric.setData({ key, value });
  }

  async remove(key: string): Promise<void> {
    const { NativeBiometric } = await this.plugin;
    await NativeBiometric.deleteData({ key });
  }
}
