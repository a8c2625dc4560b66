namespace Tovana.Contents.Math.MS411;

/// <summary>The child turns over a card, and finds all others with the same shape.</summary>
public sealed class MS411_TapStage : MS411_Stage, IKnowsNextMoves
{
    private const float TurningSeconds = 0.2f;

    /// <summary>The card on the table, and what hides it.</summary>
    public Node first = null!, cover = null!;
    public MS411_ClickObject[] clickObjs = [];

    /// <summary>The keys of what is said about the shape, and at the end.</summary>
    public string hint = "", ending = "";

    private ClickableObject[] _touches = [];

    private IEnumerable<MS411_ClickObject> Missing => clickObjs.Where(static card => card is { isCorrect: true, isFinish: false });

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } ? []
        : cover.IsSwitchedOn ? [new Move.Tap(cover)]
        : Missing.Select(static card => new Move.Tap(card.Node));

    protected override Task Run()
    {
        WhenTapped(cover, () => Uncover().Forget());
        _touches = [.. clickObjs.Select(card => WhenTapped(card.Node, () => Judge(card).Forget()))];
        foreach (var touch in _touches)
            touch.Enabled = false;
        return base.Run();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        first.IsSwitchedOn = false;
        foreach (var card in clickObjs)
            card.obj.IsSwitchedOn = false;
    }

    protected override async Task Ask()
    {
        await Say(MS411_SoundKey.kr_ms411_na4_09);
        await Explain(MS411_SoundKey.kr_ms411_na4_10, cover);
        OpenTurn();
        ShowHow();
    }

    private async Task Uncover()
    {
        BeginReply();
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.mo408_object_off_1);
        cover.TurnLocalTo(new Vector3(0, 90, 0), TurningSeconds);
        await Pause(TurningSeconds);
        (cover.IsSwitchedOn, first.IsSwitchedOn) = (false, true);
        first.LocalAngles = new(0, -90, 0);
        first.TurnLocalTo(Vector3.Zero, TurningSeconds);
        await Pause(TurningSeconds);
        await Explain(hint, first);
        await Say(MS411_SoundKey.kr_ms411_na4_12);
        foreach (var touch in _touches)
            touch.Enabled = true;
        OpenTurn();
    }

    private async Task Judge(MS411_ClickObject card)
    {
        if (card.isCorrect)
        {
            Hit();
            card.isFinish = card.obj.IsSwitchedOn = true;
            _touches[clickObjs.IndexOf(card)].Enabled = false;
            card.Node.Pulse();
            Praise(card.Node);
            if (Missing.Any())
                return;
            BeginReply();
            await Finish(ending);
            return;
        }
        BeginReply();
        var needsHelp = Miss();
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.c0263_11_blockfail);
        card.Node.SayNo();
        await Say(card.reason);
        await AskAgain(MS411_SoundKey.kr_ms411_na4_12, needsHelp);
    }
}
