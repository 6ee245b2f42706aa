import type { CompiledDetails, ListCompiledObjectList } from '../../../models/wager-compile';
import { type Answer, answersOf, fatesOf, resultsOf } from './answers';
import { withLines } from './line-choices';

function straight(IdGame: number, text: string, previous = ''): CompiledDetails {
  const odds = { Odds: -110, OriginalOdds: -110 };
  const texts = { Description: text, DescriptionEng: text, PreviousLineDescription: previous };
  const line = { IdGame, Play: 1, IdSport: 'NFL', ...texts, ...odds } as const;
  return { WagerType: 0, CompiledLineDetailsList: [line] };
}

const alpha = straight(1, 'Winner [Alpha] +150');
const beta = straight(1, 'Winner [Beta Two] +175');
const gulls = straight(2, 'Gulls -7&frac12; -110');
const half = straight(2, 'Gulls 1st Half -3&frac12; -110');
const bare: CompiledDetails = {
  WagerType: 0,
  CompiledLineDetailsList: [{ IdGame: 1, Play: 1, IdSport: 'NFL', Odds: 0, OriginalOdds: 0 }],
};

const accepted = (wager?: CompiledDetails): Answer => ({ outcome: 'accepted', wager });
const refused = (wager?: CompiledDetails): Answer => ({ outcome: 'refused', wager });
const changed = (wager: CompiledDetails): Answer => ({ outcome: 'changed', wager });

it.each<[string, CompiledDetails[], Answer[], string[]]>([
  [
    'tells choices of one event apart, whichever comes first',
    [alpha, beta],
    [refused(beta), changed(straight(1, 'Winner [Alpha] +120', 'Winner [Alpha] +150'))],
    ['changed', 'refused'],
  ],
  [
    'tells the periods of a game apart when both moved',
    [gulls, half],
    [accepted(straight(2, 'Gulls 1st Half -4 -110')), changed(straight(2, 'Gulls -8 -110'))],
    ['changed', 'accepted'],
  ],
  [
    'finds a moved line that is written in another way',
    [half, gulls],
    [changed(straight(2, '<b>Gulls</b> -8 -110', 'Gulls -7½ -110')), accepted(half)],
    ['accepted', 'changed'],
  ],
  ['finds the only one that it can be', [alpha], [changed(bare)], ['changed']],
  [
    'knows nothing of one that no answer speaks of',
    [alpha, gulls],
    [accepted(gulls)],
    ['unknown', 'accepted'],
  ],
  [
    'takes refusals without a wager for those left',
    [alpha, gulls],
    [accepted(gulls), refused()],
    ['refused', 'accepted'],
  ],
  [
    'guesses nothing where those left had several ends',
    [alpha, beta],
    [accepted(), refused()],
    ['unknown', 'unknown'],
  ],
  ['guesses no moved line', [alpha], [changed(gulls)], ['unknown']],
])('%s', (_, sent, answers, outcomes) => {
  expect(fatesOf(sent, answers).map(({ outcome }) => outcome)).toEqual(outcomes);
});

const good = { ErrorMsg: '', ErrorMsgKey: '' };
const message = { ErrorMsg: 'Above your limit.', ErrorMsgKey: 'LIMIT' };
const booked = (wager: CompiledDetails): CompiledDetails => ({
  ...wager,
  TicketNumber: '48210103',
});

it.each<[string, ListCompiledObjectList, string[]]>([
  [
    'refuses by the message of a list what it says nothing else of',
    { ...message, Details: [{ ...good, CompiledDetailsList: [booked(gulls)] }] },
    ['accepted', 'refused'],
  ],
  [
    'takes no thanks for a refusal',
    { ErrorMsg: 'Good luck!', Details: [{ CompiledDetailsList: [booked(gulls), booked(alpha)] }] },
    ['accepted', 'accepted'],
  ],
  [
    'books nothing without a ticket beside one that has its own',
    { ...good, Details: [{ ...good, CompiledDetailsList: [alpha, booked(gulls)] }] },
    ['accepted', 'unknown'],
  ],
  [
    'refuses it by the message of the list',
    { ...message, Details: [{ ...good, CompiledDetailsList: [alpha, booked(gulls)] }] },
    ['accepted', 'refused'],
  ],
  [
    'refuses it by the message of the result',
    { ...good, Details: [{ ...message, CompiledDetailsList: [alpha, booked(gulls)] }] },
    ['accepted', 'refused'],
  ],
  [
    'hears nothing of what was only offered',
    {
      Details: [
        { ErrorMsg: 'Invalid amount', CompiledDetailsList: [{ ...gulls, WagerType: 1 }] },
        { ...good, CompiledDetailsList: [booked(gulls)] },
        { ...good, CompiledDetailsList: [booked(alpha)] },
      ],
    },
    ['accepted', 'accepted'],
  ],
  [
    'refuses nothing where the booked one can’t be told',
    { ...message, Details: [{ ...good, CompiledDetailsList: [booked(straight(9, 'Owls'))] }] },
    ['unknown', 'unknown'],
  ],
])('%s', (_, list, outcomes) => {
  const sent = [gulls, alpha];
  const fates = fatesOf(sent, resultsOf(list, sent).flatMap(answersOf));
  expect(fates.map(({ outcome }) => outcome)).toEqual(outcomes);
});

it('says nothing of a straight that was not bet', () => {
  const offered = withLines(half, (line) => ({ ...line, MarkForDeletion: true }));
  const list = {
    ErrorMsg: 'Thank you.',
    Details: [{ CompiledDetailsList: [booked(gulls), offered] }],
  };
  expect(resultsOf(list, [gulls]).flatMap(answersOf)).toEqual([accepted(booked(gulls))]);
});
