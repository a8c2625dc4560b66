namespace Tovana.Contents.Math.MS401;

/// <summary>Pale outlines wait for their colour: the child brings each piece to the one that it fits.</summary>
public abstract class MatchStage : SequenceStage<VideoShareData>
{
    /// <summary>The outlines, in the order of the pieces.</summary>
    public List<PaleShape> outlines = [];

    /// <summary>The keys of what is said of each, in the same order.</summary>
    public string[] names = [];

    /// <summary>The keys of the task, of what is said where a piece doesn't fit, and at the end.</summary>
    public string task = "", wrong = "", ending = "";

    protected MatchStage() => isOnlyCarried = true;

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0;

    protected override string Taken => MS401_SoundKey.c0161_09_footstep;

    public override void ActivateStage()
    {
        base.ActivateStage();
        RainView.ShowAll();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var choice in choices)
            choice.Get<LoosePiece>()!.Dropped += static drop =>
            {
                if (drop is { IsRight: false, Place: { } place })
                    TrovikTweenPresets.Shake(place.Node);
            };
    }

    /// <summary>How long an outline takes to get its colour.</summary>
    protected abstract float FillSeconds { get; }

    /// <summary>Whether the last one is named before the end, and not only in it.</summary>
    protected virtual bool NamesLast => true;

    /// <summary>What is heard while an outline gets its colour.</summary>
    protected abstract void Fit();

    /// <summary>What is seen when all of them have their colour, while the last words are said; ends when one has seen it.</summary>
    protected abstract Task Finish();

    /// <summary>What the hand brings to its outline after many mistakes: by itself what lies in the middle of those that are left.</summary>
    protected virtual Node? Shown => Middle;

    private Node? Middle => MiddlePiece.Of(choices.Select(static choice => choice.Get<LoosePiece>()!));

    protected override IEnumerable<Move> NextMoves() => Shown is { } piece ? ((IKnowsNextMoves)places[answers.IndexOf(piece)]).NextMoves() : [];

    protected override Task OnNoReactionGuideStart(CancellationToken token) => Task.WhenAll(RepeatTask(token), ShowGesture(token));

    /// <summary>The hand brings a piece up to the middle of the scene, between the outlines: which one it fits is for the child to find.</summary>
    private async Task ShowGesture(CancellationToken token)
    {
        if (Middle is { } piece && HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(piece, static () => Vector3.Zero)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    protected override Task Appear()
    {
        GiveTask(task);
        return ShowChoices(MS401_SoundKey.mn614_01_pop);
    }

    protected override async Task Wrong(Node choice)
    {
        // Before, everything could lie anywhere.
        if (!IsBeside)
            SoundLoader.PlaySfxFromKey(MS401_SoundKey.c0462_14_boing);
        await Say(IsBeside ? MS401_SoundKey.Beside : wrong);
    }

    protected override Task Correct(Node choice)
    {
        Fill(choice);
        return Say(names[answers.IndexOf(choice)]);
    }

    protected override async Task StageClear(Node choice)
    {
        if (NamesLast)
            await Correct(choice);
        else
            Fill(choice);
        SoundLoader.PlaySfxFromKey(MS401_SoundKey.mn609_06_successup01);
        await Task.WhenAll(Finish(), Explain(ending, outlines.ConvertAll(static outline => outline.Node)));
    }

    private void Fill(Node choice)
    {
        var outline = outlines[answers.IndexOf(choice)];
        Fit();
        choice.ExFadeActive(false, FillSeconds);
        outline.Fill(FillSeconds);
        Burst(outline.Node);
    }
}
