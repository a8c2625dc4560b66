namespace Tovana.Contents.Coding.C0264;

/// <summary>All that a cream needs goes into the bowl, and into a chart. Then the child stirs it, three times round.</summary>
public sealed class C0264_Stage02 : BakerStage
{
    /// <summary>How far a finger goes round for one round; so much may be missing. So far back it doesn't just tremble.</summary>
    private const float Round = 360, Lacking = 90, Trembles = 30;

    /// <summary>So far from the middle of the bowl one still stirs. The arrow lies round it: whoever goes along there stirs, too.</summary>
    private const float Reach = Bakeware.BowlRadius + 90;

    private const float LookSeconds = 0.5f, BlinkSeconds = 1.5f, MixedSeconds = 1;

    /// <summary>The bowl.</summary>
    public DropPlace bawl = null!;

    public IReadOnlyList<C0264_Stage02DragItem> stage02DragItems = [];
    public Graph graph = null!;
    public SpriteRenderer batter = null!;

    /// <summary>The whisk hangs on it.</summary>
    public TurnInput stirring = null!;

    /// <summary>Shows which way the whisk goes, as long as nobody stirs.</summary>
    public SpriteRenderer arrow = null!;

    /// <summary>Whether the hand shows how things come into the bowl.</summary>
    public bool showsHand;

    /// <summary>The keys of what is to be done, what the chart tells, and what came of it.</summary>
    public string task = "", reading = "", praise = "";

    private int _rounds;

    /// <summary>How far the whisk has gone, where it is now, and how far the bowl has turned with it.</summary>
    private float _farthest, _angle, _swirl;

    protected override Picture? Missing => stage02DragItems.FirstOrDefault(static item => item.IsLoose)?.look.Sprite?.Picture;

    /// <summary>Whoever has stirred a little needs to hear only how to go on.</summary>
    protected override bool IsBegun => base.IsBegun || stirring.Angle != 0;

    protected override void OnCreate()
    {
        stirring.Node.IsSwitchedOn = arrow.Node.IsSwitchedOn = false;
        arrow.FadeTo(1, BlinkSeconds).From(0).BackAndForth();
        stirring.OnBeginDragEvent += (_, _) => arrow.Node.IsSwitchedOn = false;
        stirring.slack = Lacking;
        stirring.OnDragEvent += (pointer, _) =>
        {
            if (Vector3.Distance(pointer.WorldPosition, stirring.Node.Position) > Reach)
                BeginRound(stirring.Angle);
        };
        stirring.OnLetGo += () =>
        {
            arrow.Node.IsSwitchedOn = !stirring.IsFinished;
            BeginRound(stirring.Angle);
        };
        stirring.OnTurn += Mix;
        stirring.OnFinish += () => Finish().Forget();
        foreach (var item in stage02DragItems)
        {
            item.Dropped += drop => Judge(item, drop);
            item.Slipped += _ => FallBeside(item);
        }
        Mix(0);
    }

    protected override Task Run()
    {
        mini.State.PlayOnce("happy");
        GiveTask(task);
        if (showsHand)
            ShowStep(ShowOverAndOver);
        return Task.CompletedTask;
    }

    /// <summary>Each time another thing: all of them belong into the bowl.</summary>
    protected override Task ShowOnce(CancellationToken token) =>
        HandGuideUtils.Show(shareData!.HandGuide, new Move.Drag(Game.Random.Pick([.. stage02DragItems.Where(static item => item.IsLoose)]).Node, bawl.Node))!.SequenceToUniTask(token);

    /// <summary>The tools before had a row each. So whoever brings something into the chart hears that only the bowl fills it.</summary>
    private void FallBeside(C0264_Stage02DragItem item)
    {
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0263_11_blockfail);
        mini.State.PlayOnce("wrong");
        if (graph.Node.ExGetSeenArea()?.Contains(item.Node.Position.AsVector2()) == true)
            SoundLoader.PlayFromKey(C0264_SoundKey.NotIntoChart);
    }

    private void Judge(C0264_Stage02DragItem item, Drop drop)
    {
        if (!drop.IsRight)
            return;
        Hit();
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.GraphUnitActive);
        item.look.Sprite = new Sprite(item.unpacked) { PixelsPerUnit = item.unpacked.Size.Y / item.look.Size.Y };
        item.bar.Stamp();
        Clap();
        if (!bawl.IsFree)
            ReadChart().Forget();
    }

    private async Task ReadChart()
    {
        CloseTurn();
        await Pause(1);
        await graph.RiseInTurn(Visit);
        await Pause(LookSeconds);
        await Explain(reading, [.. graph.Bars.Select(static bar => bar.Node)]);
        stirring.Node.IsSwitchedOn = arrow.Node.IsSwitchedOn = true;
        stirring.Node.PopUp();
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.mm501_plop_3);
        GiveTask(C0264_SoundKey.kr_c0264_mini_19);
        ShowHow();
    }

    /// <summary>With each round there is less to be seen of the pieces, and more of the cream.</summary>
    private void Mix(float angle)
    {
        var way = MathF.Abs(angle);
        if (way < _farthest - Trembles)
        {
            BeginRound(-angle);
            return;
        }
        _farthest = MathF.Max(_farthest, way);
        _swirl += (angle - _angle) / 2;
        _angle = angle;
        var mixed = MathF.Min(1, way / stirring.goal);
        bawl.Node.LocalAngles = batter.Node.LocalAngles = new(0, 0, _swirl);
        batter.Color = Color.White.WithAlpha(mixed);
        foreach (var item in stage02DragItems)
            item.look.Color = Color.White.WithAlpha(1 - mixed);
        if (way < ((_rounds + 1) * Round) - Lacking)
            return;
        _rounds++;
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0264_mix_1);
        mini.State.PlayOnce("correct");
    }

    /// <summary>Each round is stirred in one go, and at the bowl. Whoever lifts the finger, leaves the bowl or turns back keeps those that are done.</summary>
    /// <param name="way">Below 0 it goes on with the clock.</param>
    private void BeginRound(float way)
    {
        if (stirring.IsFinished)
            return;
        _farthest = _rounds * Round;
        stirring.CountFrom(_angle = MathF.CopySign(_farthest, way));
    }

    private async Task Finish()
    {
        CloseTurn();
        Hit();
        stirring.Node.ExFadeActive(false, 0.4f);
        batter.Node.Pulse();
        await Pause(MixedSeconds);
        await Tell(praise);
        CompleteStage();
    }
}
