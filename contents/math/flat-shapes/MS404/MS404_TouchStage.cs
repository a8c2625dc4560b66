namespace Tovana.Contents.Math.MS404;

/// <summary>The child turns over all cards, and hears of each shape.</summary>
public sealed class MS404_TouchStage : ShapesStage, IKnowsNextMoves
{
    private const float Swelling = 1.1f;

    public MS404_ClickItem[] clickItemList = [];

    protected override IEnumerable<Node> Choices => clickItemList.Where(static item => !item.clickEventOn).Select(static item => item.Node);

    protected override bool IsAllRight => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? Choices.Select(static card => new Move.Tap(card)) : [];

    /// <summary>All that lie face down swell, while the hand touches one of them.</summary>
    protected override Task ShowWay(CancellationToken token) => Task.WhenAll(new ScaleGuide(Choices, Swelling).Start(token), ShowNextMove(token));

    protected override Task Run()
    {
        GiveTask(task);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        task = MS404_SoundKey.narr_0;
        foreach (var item in clickItemList)
        {
            item.shape.IsSwitchedOn = false;
            WhenTapped(item.Node, () => Touch(item).Forget());
        }
    }

    private async Task Touch(MS404_ClickItem item)
    {
        if (item.clickEventOn)
        {
            SoundLoader.PlaySfxFromKey(MS404_SoundKey.fail);
            item.Node.SayNo();
            await MissAndReply(MS404_SoundKey.Seen);
            return;
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MS404_SoundKey.touch_0);
        item.TurnOver();
        if (Choices.Any())
        {
            await GoOn(() => Say(MS404_SoundKey.About(item.form)));
            return;
        }
        await Celebrate(item.form, MS404_SoundKey.narr_15);
        CompleteStage();
    }
}
