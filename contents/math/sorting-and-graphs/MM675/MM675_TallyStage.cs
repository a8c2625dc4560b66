namespace Tovana.Contents.Math.MM675;

/// <summary>Each touch of a row on the board takes one animal out of it, and puts it into the graph.</summary>
public abstract class MM675_TallyStage : CustomShareDataStage<MM675_ShareData>, IKnowsNextMoves
{
    public IReadOnlyList<Herd> herds = [];
    public MM675_Board board = null!;
    public Graph graph = null!;

    /// <summary>So long one looks at the full graph before its bars rise.</summary>
    public float restSeconds;

    public virtual IEnumerable<Move> NextMoves() => Interact!.CanInteract && board.FirstItem is { } row ? [new Move.Tap(row.Node)] : [];

    protected override Task Run()
    {
        foreach (var (row, bar) in board.Rows.Zip(graph.Bars))
            WhenTapped(row.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(TouchSound);
                Move(row);
                TellOfBar(bar);
            }).ClickPredicate += (_, _) => row.Count > 0;
        return StartStageAsync();
    }

    /// <summary>The key of what is heard of a touch itself, besides what comes of it.</summary>
    protected virtual string TouchSound => "";

    protected abstract Task StartStageAsync();

    /// <summary>As long as animals are on the board there is nothing to choose: each row is right.</summary>
    protected override Task ShowWay(CancellationToken token) => board.FirstItem is null ? base.ShowWay(token) : ShowNextMove(token);

    /// <summary>Moves one animal.</summary>
    protected void Move(CountRow row)
    {
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.mn402_07_stamp02);
        customShareData.smallCorrectParticle.PlayOnce(row.Last);
        board.Change(row, -1);
        customShareData.largeCorrectParticle.PlayOnce(graph.Bars[board.Rows.Index().First(one => one.Item == row).Index].Stamp());
    }

    /// <summary>Whoever carries a row to the bar of others may think that any will do.</summary>
    private void TellOfBar(GraphBar own)
    {
        var finger = Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position).AsVector2();
        if (graph.Bars.Any(bar => bar != own && bar.Node.Get<Collider>()!.Contains(finger)))
            SoundLoader.PlayFromKeyIfNonePlaying(MM675_SoundKey.OwnBar);
    }

    /// <summary>The child's turn, until all animals are in the graph. Then the bars rise.</summary>
    protected async Task FillGraph()
    {
        OpenTurn();
        ShowStep();
        await Wait.Until(() => board.FirstItem is null, Visit);
        CloseTurn();
        await Pause(restSeconds);
    }

    protected async Task RaiseBars()
    {
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.mn509_15_slidingup);
        await graph.Rise(2);
    }
}
