namespace Tovana.Contents.Exp.E2063;

/// <summary>The robot has written a report with three pages. On each the child reads a graph, and sees what it is good for.</summary>
public sealed class E2063_Stage2 : E2063_QuestionStage
{
    private const float GrowSeconds = 1.4f, SwellSeconds = 0.4f, BallSize = 108, Small = 0.45f, StepSeconds = 1, ReadSeconds = 2, BreathSeconds = 0.5f, ThinkSeconds = 1.5f;

    private static readonly string[] s_notThatDay =
        [E2063_SoundKey.Monday_2, E2063_SoundKey.Tuesday_2, E2063_SoundKey.Wednesday_2, E2063_SoundKey.Thursday_2, E2063_SoundKey.Friday_2, "", E2063_SoundKey.Sunday_2];

    public TabReport report = null!;

    /// <summary>What stands on the three pages: in the morning and in the afternoon, the days of the week, and the cakes for each day.</summary>
    public Graph times = null!, days = null!, cakes = null!;

    /// <summary>Ten, five and two.</summary>
    public Node[] countClick = [];
    public SkeletonRenderer talkAnim = null!;

    /// <summary>The robot looks out of it when it speaks.</summary>
    public Node window = null!;

    private readonly List<Node> _counts = [];

    protected override void OnCreate()
    {
        ShowCounts(false);
        window.IsSwitchedOn = false;
    }

    protected override Func<Storyboard> FirstFilm => ReportStory.BringsTheReport;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        SoundLoader.PlayBgm(E2063_SoundKey.BGM001);
        await report.Read(Show, E2063_SoundKey.kr_E2063_bi_13, Visit);
        CompleteStage();
    }

    private Task Show(int page, bool isNew) => page switch
    {
        0 => isNew ? ReadTimes() : Swell(times),
        1 => isNew ? ReadDays() : Swell(days),
        _ => isNew ? ReadCakes() : Swell(cakes),
    };

    private async Task ReadTimes()
    {
        await Pause(StepSeconds);
        await Say(E2063_SoundKey.kr_E2063_bi_01);
        await Pause(StepSeconds);
        await Task.WhenAll(GrowAndCount(times), RobotSays(E2063_SoundKey.kr_E2063_ro_12));
        await Pause(BreathSeconds);
        foreach (var bar in times.Bars)
            bar.IsOutlined = true;
        await Ask(E2063_SoundKey.kr_E2063_bi_02, times.Bars[0].Node, (times.Bars[1].Node, E2063_SoundKey.kr_E2063_bi_03));
        times.Shortest.IsOutlined = false;
        await Say(E2063_SoundKey.kr_E2063_bi_04);
        await ShowWhy(() => PlayVideo_2(ReportStory.GetsUpEarly, isPlayBgm: true), times, ReportPages.AboveFilm);
        TellWhenTapped(times, "guests");
        SoundLoader.PlayFromKey(E2063_SoundKey.BlueTab);
    }

    private async Task ReadDays()
    {
        await Pause(StepSeconds);
        await Task.WhenAll(days.Grow(GrowSeconds), Say(E2063_SoundKey.kr_E2063_bi_05));
        await Pause(BreathSeconds);
        await RobotSays(E2063_SoundKey.kr_E2063_ro_13);
        await Ask(E2063_SoundKey.kr_E2063_bi_06, days.Longest.Node, [.. days.Bars.Select(static (bar, i) => (bar.Node, s_notThatDay[i])).Where(static day => day.Item2.Length > 0)]);
        days.Longest.IsOutlined = true;
        WriteCount(days.Longest);
        await Pause(StepSeconds);
        await RobotSays(E2063_SoundKey.kr_E2063_ro_14);
        await Pause(BreathSeconds);
        await Say(E2063_SoundKey.kr_E2063_bi_08);
        await Pause(StepSeconds);
        await ShowWhy(() => PlayVideo_1(ReportStory.IsFullOnSaturday, isPlayBgm: true));
        TellWhenTapped(days, "guests");
        SoundLoader.PlayFromKey(E2063_SoundKey.PinkTab);
    }

    private async Task ReadCakes()
    {
        await Pause(StepSeconds);
        await Task.WhenAll(cakes.Grow(GrowSeconds), Say(E2063_SoundKey.kr_E2063_bi_09));
        await Pause(ReadSeconds);
        cakes.Longest.IsOutlined = true;
        await RobotSays(E2063_SoundKey.kr_E2063_ro_15);
        ShowCounts(true);
        WhenTouched(cakes.Node, CountAlong);
        await Ask(E2063_SoundKey.kr_E2063_bi_10, countClick[0], (countClick[1], E2063_SoundKey.Five), (countClick[2], E2063_SoundKey.Two));
        WriteCount(cakes.Longest);
        ShowCounts(false);
        await Pause(StepSeconds);
        await RobotSays(E2063_SoundKey.kr_E2063_ro_16);
        await Say(E2063_SoundKey.kr_E2063_bi_12);
        await Pause(StepSeconds);
        await ShowWhy(() => PlayVideo_3(ReportStory.BakesTen, isPlayBgm: true), cakes, ReportPages.BesideFilm);
        foreach (var graph in new[] { times, days, cakes })
            graph.Longest.IsOutlined = false;
        foreach (var count in _counts)
            count.IsSwitchedOn = false;
        TellWhenTapped(cakes, "cakes");
        SoundLoader.PlayFromKey(E2063_SoundKey.kr_E2063_bi_13);
    }

    /// <summary>Whoever counts the boxes of a bar with its finger hears the number of each.</summary>
    private void CountAlong(Vector3 finger)
    {
        var bar = cakes.Bars.MinBy(bar => MathF.Abs(bar.Node.Position.X - finger.X))!;
        var box = Enumerable.Range(1, cakes.Longest.Count).MinBy(box => Vector3.Distance(bar.CellAt(box - 1), finger));
        if (box <= bar.Count && countClick[0].IsSwitchedOn && Interact is { CanInteract: true })
            SpokenNumber.Say(box);
    }

    /// <summary>Once nothing is asked about them any more, the bars tell how many there are.</summary>
    private void TellWhenTapped(Graph graph, string things)
    {
        foreach (var bar in graph.Bars)
            WhenTapped(bar.Node, () =>
            {
                bar.Node.Pulse();
                Tell().Forget();

                async Task Tell() => SoundLoader.PlayFromKey(await SoundLoader.Join($"That's {NumberWords.Of(bar.Count)} {things}!"));
            });
    }

    /// <summary>What somebody does who has read the page.</summary>
    private async Task ShowWhy(Func<Task> film)
    {
        await film();
        expShare.UnLoadVideoPool();
    }

    /// <summary>The same with a graph that moves aside, is still seen beside the film, and comes back after it.</summary>
    private async Task ShowWhy(Func<Task> film, Graph graph, Vector2 aside)
    {
        var (size, home) = (graph.Node.LocalScale, graph.Node.LocalPosition);
        Move(size * Small, new(aside, 0));
        await Pause(ThinkSeconds);
        await ShowWhy(film);
        Move(size, home);
        await Pause(ReadSeconds);

        void Move(Vector3 scale, Vector3 place)
        {
            graph.Node.ScaleTo(scale, StepSeconds).Ease(Ease.InOutQuad);
            graph.Node.MoveLocalTo(place, StepSeconds).Ease(Ease.InOutQuad);
        }
    }

    /// <summary>It looks on for a moment when it has spoken.</summary>
    private async Task RobotSays(string line)
    {
        window.IsSwitchedOn = true;
        window.PopUp();
        talkAnim.State.Set(0, "talk", loop: true);
        await Say(line);
        talkAnim.State.Set(0, "idle", loop: true);
        await Pause(ThinkSeconds);
        window.IsSwitchedOn = false;
    }

    private void ShowCounts(bool isThere)
    {
        foreach (var card in countClick)
        {
            card.IsSwitchedOn = isThere;
            if (isThere)
                card.PopUp();
        }
    }

    private async Task GrowAndCount(Graph graph)
    {
        await graph.Grow(GrowSeconds);
        foreach (var bar in graph.Bars)
            WriteCount(bar);
    }

    /// <summary>Puts at the end of a bar how many there are.</summary>
    private void WriteCount(GraphBar bar)
    {
        var count = bar.Node.Picture(Things.NumberBall($"{bar.Count}", Colors.Blue), bar.Node.ToLocal(bar.CellAt(bar.Count - 1)).AsVector2(), BallSize, ReportPages.OverBars).Node;
        count.PopUp();
        _counts.Add(count);
    }

    private Task Swell(Graph graph)
    {
        graph.Swell();
        return Pause(SwellSeconds);
    }
}
