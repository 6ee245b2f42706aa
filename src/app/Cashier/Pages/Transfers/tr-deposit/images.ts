/** What proves where the money of a transfer comes from. */
export interface Images {
  readonly fileInputCard?: File;
  readonly fileInputRef?: File;
  readonly fileInputSoport?: File;
}

interface Image {
  readonly name: keyof Images;
  /** The key of its name. */
  readonly label: string;
  /** Two of the names lack the colon that the first one has. */
  readonly note?: string;
  /** What the server knows it by. */
  readonly prefix: string;
  /** The key of what is said without it, where it must not be missing. */
  readonly missing?: string;
}

export const images: readonly Image[] = [
  {
    name: 'fileInputCard',
    label: 'Cashier.Transfer.IdentificationCopy',
    prefix: 'Identification_',
    missing: 'Cashier.CopyIDUpload',
  },
  {
    name: 'fileInputRef',
    label: 'Cashier.Transfer.BankReference',
    note: ':',
    prefix: 'Reference_',
    missing: 'Cashier.CopyBankUpload',
  },
  {
    name: 'fileInputSoport',
    label: 'Cashier.Transfer.SoportTrans',
    note: ':',
    prefix: 'Soport_',
  },
];

/** The key of what is said of the first that is missing; empty where none is. */
export function missingIn(chosen: Images): string {
  return images.find(({ name, missing }) => missing && !chosen[name])?.missing ?? '';
}

/** As the server takes them: the names of the files say what they are, and whose. */
export function pack(chosen: Images, player = ''): FormData {
  const form = new FormData();
  for (const { name, prefix } of images) {
    const file = chosen[name];
    if (file) form.append('uploadFile', file, prefix + player + plainName(file));
  }
  return form;
}

/** Some devices name a file with its folders. */
function plainName({ name }: File): string {
  return (name.split(/[/\\]/).at(-1) ?? '').replaceAll(/\p{Cc}/gu, '');
}
