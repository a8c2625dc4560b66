namespace Tovana.Contents.Math.MN648.Scripts;

/// <summary>The child stacks hundreds, tens and ones: as it likes, or until they make the number that is asked for.</summary>
public sealed class MN648_Stage : StageBase, IKnowsNextMoves
{
    private const int BlocksBetweenPraise = 3;

    private static readonly string[] s_praise = [MN648_SoundKey.kr_mn648_na2_06, MN648_SoundKey.kr_mn648_na2_07, MN648_SoundKey.kr_mn648_na2_08];

    public TickEntry main = null!;

    /// <summary>Hundreds, tens and ones.</summary>
    public MN648_StackBlock[] stackBlocks = [];

    /// <summary>The number to build; 0 lets the child build what it likes.</summary>
    public int targetNumber;
    public string[] taskKeys = [];

    private int _moveCount, _hints, _words;
    private bool _isStageClear, _isOffered;

    // It has better words of its own for whoever hesitates.
    public MN648_Stage() => noReactionGuideAttachMindSet = false;

    private bool IsFree => targetNumber == 0;

    private bool MayEnd => IsFree && _moveCount >= BlocksBetweenPraise;

    protected override bool IsBegun => IsFree ? Number > 0 : base.IsBegun;
    protected override bool RingsAtEnd => true;

    private int Number => stackBlocks.Sum(static stack => stack.Value);

    /// <summary>Whoever builds freely may go on for ever; the shelves themselves know what else is right.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => MayEnd && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var stack in stackBlocks)
        {
            // Who has the next block in hand waits for no words.
            stack.Taken += () => _words++;
            stack.Changed += isNew => Tell(stack, isNew).Forget();
            stack.quizBlock.SpeaksWhenTapped(static () => SoundLoader.PlayFromKeyIfNonePlaying(MN648_SoundKey.Carry));
            stack.quizBlock.Dropped += drop =>
            {
                if (drop.IsRight)
                    return;
                MissAndHelp();
                CloseFor(0.5f).Forget();
            };
        }
        if (IsFree)
            await BringIn(taskKeys[0], [.. stackBlocks.Select(static stack => stack.pile)]);
        GiveTask(taskKeys[^1]);
        ShowHow(alsoWhich: true);
    }

    protected override void OnCreate()
    {
        foreach (var stack in stackBlocks)
        {
            stack.isFree = IsFree;
            // The first blocks come one kind after the other, with their names.
            stack.pile.IsSwitchedOn = !IsFree;
            if (!IsFree)
                stack.Target = targetNumber / stack.number % 10;
            stack.digit.Show(IsFree ? 0 : stack.Target);
        }
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        // Whoever may end is told so at every second time.
        if (MayEnd && _hints++ % 2 == 1)
        {
            await SoundLoader.Say(MN648_SoundKey.kr_mn452_na_01_b, token);
            await PlavoCheckGuide.Remind(Node, token);
        }
        else if (stackBlocks.FirstOrDefault(static stack => !stack.IsFull) is { } next)
        {
            await SoundLoader.Say(RestOf(taskKeys[^1], IsBegun) ?? taskKeys[^1], token);
            await HandGuideUtils.Drag(shareData?.HandGuide, next.quizBlock.Node.Position, next.blockArea.Node.Position, 0.75f)!.SequenceToUniTask(token);
        }
    }

    private void OfferEnd(bool isOffered)
    {
        _isOffered = isOffered;
        if (isOffered)
            main.OfferEnd(() => Clear(isRead: false).Forget());
        else
            main.TakeBack();
    }

    /// <summary>Reads the number that is built now.</summary>
    private async Task Tell(MN648_StackBlock changed, bool isNew)
    {
        if (_isStageClear)
            return;
        if (isNew)
        {
            _moveCount++;
            Hit();
        }
        if (IsFree)
            foreach (var stack in stackBlocks)
                stack.digit.Show(stack.Count);
        if (stackBlocks.All(static stack => stack.IsBuilt))
        {
            await Clear(isRead: IsFree);
            return;
        }

        var isThird = IsFree && isNew && _moveCount % BlocksBetweenPraise == 0;
        var isOffer = isThird && _moveCount == BlocksBetweenPraise;
        if (_isOffered != MayEnd)
            OfferEnd(MayEnd);
        if (!await Read(Number))
            return;
        var words = _words;
        if (isThird)
            await Say(Game.Random.Pick(s_praise));
        if (words != _words)
            return;
        if (isOffer)
            await Say(MN648_SoundKey.kr_mn452_na_01_b);
        // Whoever looks for the tenth one hears what to take in its place.
        else if (IsFree && isNew && changed is { IsFull: true, number: < 100 })
            await Say(MN648_SoundKey.Full.Of(changed.number));
    }

    /// <summary>Says it in one breath. False when the child has gone on meanwhile.</summary>
    private async Task<bool> Read(int number)
    {
        var words = ++_words;
        // Empty shelves hold no number.
        if (number == 0)
            return false;
        if (number < 100 || number % 100 == 0)
            await Pause(SpokenNumber.Say(number));
        else if (await SoundLoader.Join(NumberWords.Of(number)) is var whole && words == _words)
            await Say(whole);
        return words == _words && !_isStageClear;
    }

    private async Task Clear(bool isRead)
    {
        if (_isStageClear)
            return;
        (_isStageClear, Interact!.CanInteract) = (true, false);
        _words++;
        foreach (var stack in stackBlocks)
        {
            stack.Lock();
            stack.Node.Pulse(1.08f, 0.5f, 2);
        }
        if (IsFree)
            main.TakeBack();
        if (isRead)
            await Read(Number);
        Node.Effect(Particles.Clear, order: 60).PlayOnce();
        // Whoever has taken all blocks off again has built no number.
        await Say(!IsFree ? MN648_SoundKey.Built.Of(targetNumber) : Number > 0 ? MN648_SoundKey.kr_mn648_na2_09 : MN648_SoundKey.kr_mn648_na2_08);
        await CompleteStage(MN648_SoundKey.mn401_02_stageclear);
    }
}
