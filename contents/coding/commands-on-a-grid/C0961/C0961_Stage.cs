namespace Tovana.Contents.Coding.C0961;

/// <summary>The child touches all that has wheels. Then a wheel rolls in, and each of them gets a piece of it.</summary>
public sealed class C0961_Stage : GuidedPlayStage
{
    private const float LookSeconds = 1, RollSeconds = 1.8f;
    private const int HighestNote = 4;

    public Pie pie = null!;

    /// <summary>The keys of what is said before the wheel comes, and when it was read.</summary>
    public string letsSee = "", clear = "";

    private static readonly Picture s_badge = Picture.Draw("badge of a counter", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(48), Colors.Wood);
        p.Fill(Shape.Circle(41), Color.Rgb(0xFFFDF6));
    });

    private readonly Dictionary<GraphBar, Numeral> _counters = [];
    private Vector3 _stand;

    /// <summary>A number for each kind, from nought on, at the edge of the board.</summary>
    public void AddCounters(float size)
    {
        var edge = chart.Node.Get<SpriteRenderer>()!.Bounds.Right;
        foreach (var bar in chart.Bars)
        {
            // They come and go with the board.
            var at = chart.Node.ToLocal(new(edge + (size * 0.3f), bar.Node.Position.Y, 0)).AsVector2();
            chart.Node.Picture(s_badge, at, size * 1.5f, order: 41);
            _counters[bar] = chart.Node.Numeral(0, at, size * 1.05f, Colors.Ink, order: 42);
        }
    }

    protected override void OnCounted(GraphBar bar, int count) => _counters[bar].Show(count);

    protected override void OnCreate()
    {
        base.OnCreate();
        _stand = pie.Node.LocalPosition;
        pie.Node.IsSwitchedOn = false;
    }

    protected override float JoySeconds => 2;

    protected override async Task Appear()
    {
        if (IsFirstStage)
            await Pause(LookSeconds);
        await base.Appear();
        await Task.WhenAll(Node.FindAll<C0961_Button>().Select(one => one.Park(Visit)));
    }

    protected override async Task ReadChart()
    {
        Guide.figure.State.PlayOnce("talk");
        await Task.WhenAll(Say(letsSee), RollIn());
        await Pause(0.5f);
        foreach (var (part, bar) in pie.Parts.Zip(chart.Bars))
        {
            Guide.figure.State.PlayOnce("idle2");
            await pie.Serve(part, slice => Count(bar, slice), Visit);
            bar.Node.Pulse();
            await Pause(0.5f);
        }
        await Explain(analysis, [.. pie.Parts.Select(static part => part.Node)]);
        await Pause(0.3f);
        await pie.Finish(Visit);
        await Pause(LookSeconds);
        await Say(clear);
    }

    protected override Task Leave()
    {
        SoundLoader.PlaySfxFromKey(IsLastStage ? C0961_SoundKey.VezezLectureClearNar : C0961_SoundKey.VezezStageClearClap);
        return base.Leave();
    }

    /// <summary>With the last one of a kind one also hears the highest note.</summary>
    private static void Count(GraphBar bar, int slice)
    {
        bar.Light(slice);
        if (slice == bar.Count - 1)
            SoundLoader.PlaySfxFromKey(RisingNotes.Scale[HighestNote]);
    }

    /// <summary>Once around is just its way.</summary>
    private async Task RollIn()
    {
        var way = MathF.PI * pie.Node.Get<SpriteRenderer>()!.Bounds.Width;
        pie.Node.LocalPosition = _stand - new Vector3(way, 0, 0);
        pie.Node.IsSwitchedOn = true;
        pie.Node.SpinBy(-360, RollSeconds).Ease(Ease.OutSine);
        await pie.Node.MoveBy(new(way, 0), RollSeconds).Ease(Ease.OutSine).Finished(Visit);
    }
}
