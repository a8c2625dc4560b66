namespace Tovana.Contents.Math.MM675;

/// <summary>Three kinds go into the graph, and then one of its bars is asked for: the longest, or the shortest.</summary>
public sealed class MM675_GraphStage : MM675_TallyStage
{
    /// <summary>How many of each kind go into the graph by themselves.</summary>
    public int autoCount = 1;

    private static readonly (string Task, string Question, string Wrong, string Answer)[] s_narrations =
    [
        (MM675_SoundKey.kr_mm675_na2_15, MM675_SoundKey.kr_mm675_na2_16, MM675_SoundKey.Longer, MM675_SoundKey.kr_mm675_na2_18),
        (MM675_SoundKey.NextTask, MM675_SoundKey.kr_mm675_na2_19, MM675_SoundKey.Shorter, MM675_SoundKey.kr_mm675_na2_21),
    ];

    private bool _isAsked;

    private GraphBar Right => Index == 2 ? graph.Longest : graph.Shortest;

    private (string Task, string Question, string Wrong, string Answer) Lines => s_narrations[Index - 2];

    public override IEnumerable<Move> NextMoves() => !_isAsked ? base.NextMoves() : Interact!.CanInteract ? [new Move.Tap(Right.Node)] : [];

    protected override async Task StartStageAsync()
    {
        board.SetFull(herds);
        await Pause(0.6f);
        foreach (var row in board.Rows)
        {
            for (var i = 0; i < autoCount; i++)
            {
                Move(row);
                await Pause(0.15f);
            }
            await Pause(1);
        }
        BeginTask(Lines.Task);
        await FillGraph();
        await RaiseBars();
        await Say(MM675_SoundKey.kr_mm401_na2_03);
        foreach (var bar in graph.Bars)
            WhenTapped(bar.Node, () => OnTouchGraphUnit(bar));
        _isAsked = true;
        Outline(true);
        GiveTask(Lines.Question);
    }

    private void Outline(bool isOn)
    {
        foreach (var bar in graph.Bars)
            bar.IsOutlined = isOn;
    }

    private void OnTouchGraphUnit(GraphBar bar)
    {
        if (bar == Right)
        {
            Finish().Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0462_14_boing);
        bar.Node.SayNo();
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(Lines.Wrong);
    }

    private async Task Finish()
    {
        CloseTurn();
        Hit();
        Outline(false);
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0262_11_possitive);
        customShareData.clearParticle.PlayOnce(Right.Head);
        await Explain(Lines.Answer, Right.Node);
        await Pause(1);
        CompleteStage();
    }
}
