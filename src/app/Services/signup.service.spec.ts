import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { SignupService } from './signup.service';

it('signs a new account with the digest of address and domain, framed anew each time', () => {
  TestBed.configureTestingModule({ providers: [provideHttpClient()] });
  const read = () => {
    const header = TestBed.inject(SignupService).GetHeaders('1.2.3.4', 'vesper.example');
    const [scheme, text = ''] = header['Authorization']?.split(' ') ?? [];
    return { scheme, text: atob(text) };
  };
  const headers = Array.from({ length: 20 }, read);
  expect(headers.every(({ scheme, text }) => scheme === 'bearer' && text.length === 66)).toBe(true);
  expect(new Set(headers.map(({ text }) => text.slice(1, -1)))).toEqual(
    // Of "1.2.3.4|:|vesper.example".
    new Set(['09e27365e1e89138ebb22a8ac4eb303e1e90ce444c77c1cab3c5a1f87f2348eb']),
  );
  expect(new Set(headers.map(({ text }) => text)).size).toBeGreaterThan(1);
});
