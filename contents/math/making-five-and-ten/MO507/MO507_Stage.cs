namespace Tovana.Contents.Math.MO507;

/// <summary>The child rolls a die, and finds the one that makes the friend's number with it. A die that shows too much is rolled again.</summary>
public sealed class MO507_Stage : AskingStage, IKnowsNextMoves
{
    private const float BlinkSeconds = 1;
    private const int Blinks = 3;

    public Die dice = null!;

    /// <summary>What it shows, roll after roll. Only the last one leaves room for another die.</summary>
    public int[] rolls = [];

    /// <summary>Whose number is made.</summary>
    public SkeletonRenderer hint = null!;

    /// <summary>The board with the number.</summary>
    public Node board = null!;

    public int whole;

    public DropPlace slot = null!;

    /// <summary>Stands in the slot until the right die comes.</summary>
    public Node blankMarking = null!;

    public LoosePiece[] selections = [];

    /// <summary>The keys of what is said when the die shows too much, of the question, and of the thanks in the end.</summary>
    public string tooMany = "", question = "", thanks = "";

    private int _rolled;
    private bool _isAsked;

    private int Missing => whole - rolls[^1];

    protected override IEnumerable<Node> Choices => _isAsked ? selections.Select(static piece => piece.Node) : [dice.Node];

    protected override bool BeginsWithExample => true;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override string AskedSum => _isAsked ? $"{rolls[^1]} + ? = {whole}" : "";

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract && !_isAsked ? [new Move.Tap(dice.Node)] : [];

    protected override async Task Run()
    {
        await Pause(0.4f);
        hint.State.PlayOnce("greeting");
        board.Pulse(1.15f, 0.6f, 2);
        AskForRoll(task);
    }

    protected override void OnCreate()
    {
        blankMarking.IsSwitchedOn = false;
        WhenTapped(dice.Node, () =>
        {
            // Some want to go on rolling until it shows the whole number.
            if (_isAsked)
                SoundLoader.PlayFromKeyIfNonePlaying(MO507_SoundKey.Rolled);
            else
                Roll().Forget();
        });
        slot.Takes = piece => _isAsked && Array.IndexOf(selections, piece) == Missing - 1;
        foreach (var piece in selections)
        {
            piece.Node.IsSwitchedOn = false;
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO507_SoundKey.mo523_03_dragtouch);
            AnswerWith(piece, slot, Judge);
            piece.Settled += () => Finish(piece).Forget();
        }
    }

    /// <summary>The die hops each time whoever waits is reminded of it.</summary>
    protected override Task RepeatTask(CancellationToken token)
    {
        if (!_isAsked)
            Hop();
        return base.RepeatTask(token);
    }

    private void AskForRoll(string line)
    {
        task = line;
        Hop();
        GiveTask(line);
    }

    private void Hop()
    {
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.c0162_13_spring);
        dice.Node.Pulse(1.12f, 0.6f, 2);
    }

    private async Task Roll()
    {
        CloseTurn();
        dice.Node.Get<ClickableObject>()!.Enabled = false;
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.MO408_rollingdown_4);
        var shown = rolls[_rolled++];
        await dice.Roll(shown);
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.mo411_dicefix_3);
        await Pause(SpokenNumber.Say(shown) + 0.2f);
        if (shown <= whole)
        {
            await Ask();
            return;
        }
        SoundLoader.PlayFromKey(MO507_SoundKey.kr_mo507_na2_07);
        await Blink();
        blankMarking.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.c0362_11_fail_02);
        hint.State.PlayOnce("wrong");
        await Explain(tooMany, board, dice.Node);
        dice.Node.Get<ClickableObject>()!.Enabled = true;
        AskForRoll(MO507_SoundKey.RollAgain);
    }

    private Task Ask()
    {
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.mn607_09_whoosh);
        PopUp(selections.Select(static piece => piece.Node));
        task = question;
        Blink().Forget();
        _isAsked = true;
        dice.Node.Get<ClickableObject>()!.Enabled = true;
        GiveTask(task, dice.Node, blankMarking, board);
        return Task.CompletedTask;
    }

    private async Task Blink()
    {
        // The last time it stays, until something lies there.
        for (var i = 0; i < (Blinks * 2) - 1 && slot.IsFree; i++)
        {
            blankMarking.IsSwitchedOn = i % 2 == 0;
            await Pause(BlinkSeconds);
        }
    }

    private void Judge(bool isRight)
    {
        if (isRight)
        {
            CloseTurn();
            Hit();
            return;
        }
        MissAndHelp(MO507_SoundKey.c0361_12_blockfail, hint);
        SwellForHelp(selections[Missing - 1].Node);
    }

    private async Task Finish(LoosePiece found)
    {
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.mn509_02_objectdrop);
        Burst(found.Node);
        SoundLoader.PlaySfxFromKey(MO507_SoundKey.mn412_step_clear__2_2);
        blankMarking.IsSwitchedOn = false;
        foreach (var piece in selections)
            if (piece != found)
                piece.Node.ExFadeActive(false, 0.4f);
        hint.State.PlayOnce("correct");
        await Pause(0.8f);
        await Explain($"{rolls[^1]} + {Missing} = {whole}", dice.Node, found.Node, board);
        hint.State.Set(0, "clear", loop: true);
        await Say(thanks);
        await CompleteStage(MO507_SoundKey.mm412_03_complete);
    }
}
