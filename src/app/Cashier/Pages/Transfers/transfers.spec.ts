import type { TransferNotificationResultDto } from '../../Models/transfers';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { pack } from './tr-deposit/images';
import { declarationIn, isSworn, newNotice } from './tr-deposit/notice';
import { noticeVerdict, payoutVerdict } from './verdict';

it.each<[TransferNotificationResultDto, Verdict]>([
  [{ Status: '1' }, 'accepted'],
  [{ Status: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ Status: '-9' }, refused('Cashier.ErrorGeneric')],
  [{}, unknown()],
])('reads %o as the answer to a transfer', (answer, expected) => {
  expect(noticeVerdict(answer)).toEqual(expected);
  expect(payoutVerdict(answer)).toEqual(expected);
});

it('tells of a lack of funds who is paid, and of a known reference who pays in', () => {
  const [funds, reference] = [{ Status: '-2' }, { Status: '-3' }];
  const other = refused('Cashier.ErrorGeneric');
  expect(payoutVerdict(funds)).toEqual(refused('Cashier.InsufficientFunds'));
  expect(noticeVerdict(funds)).toEqual(other);
  expect(noticeVerdict(reference)).toEqual(
    refused('Cashier.GenericErrors.ErrorReferenceNumberExist'),
  );
  expect(payoutVerdict(reference)).toEqual(other);
});

it('has the player swear anew for an account that was edited', () => {
  const Account = { Id: 402, Identification: 'C01477920' };
  const notice = { ...newNotice(), Account, Amount: '20000' };
  const sworn = { ...notice, sworn: declarationIn(notice) };
  expect(isSworn(sworn)).toBe(true);
  expect(isSworn({ ...sworn, Account: { ...Account, Identification: 'C0' } })).toBe(false);
});

it('names the images of a declaration without the folders that they came from', () => {
  const packed = pack(
    {
      fileInputCard: new File(['1'], 'C:\\Photos\\id\u0007.png'),
      fileInputRef: new File(['2'], '../slip.png'),
    },
    'ana',
  );
  const names = packed.getAll('uploadFile').map((file) => (file as File).name);
  expect(names).toEqual(['Identification_anaid.png', 'Reference_anaslip.png']);
});
