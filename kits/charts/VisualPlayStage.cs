namespace Tovana.Modules.Charts;

/// <summary>The child finds all things of some kinds, and each flies into a chart, which is then read aloud.</summary>
public class VisualPlayStage : StageBase, IKnowsNextMoves
{
    private const float IconSize = 90, IconSeconds = 0.5f, FlightSeconds = 1.2f, BubbleRestSeconds = 1, BetweenBars = 1;

    /// <summary>What is said before the child's turn, to a thing that nobody asked for, about the chart, and to the child at the end.</summary>
    public string intro = "", task = "", wrong = "", analysis = "", praise = "";

    /// <summary>The key of what whoever touches the chart hears.</summary>
    public string notOnBoard = Chart_SoundKey.OnBoard;

    /// <summary>Nobody asks for them.</summary>
    public IReadOnlyList<VisualTargetObject> others = [];

    /// <summary>Who asks for each kind, in the order of the kinds; or one friend who asks for all, one kind after the other.</summary>
    public IReadOnlyList<VisualGuideObject> guides = [];

    public Graph chart = null!;

    /// <summary>Whether each thing is named, and not only the first one of a kind. The others are counted.</summary>
    public bool namesAll;

    private IReadOnlyList<Kind> _kinds = [];
    private ParticleSystem _pop = null!;
    private bool _wasReminded, _hasPictures;
    private GraphBar? _last;

    /// <summary>When something was found last, or the friends have asked again.</summary>
    private double _quietSince;

    /// <summary>Looking around is no mistake.</summary>
    protected override bool KeepsMistakes => false;

    protected override bool IsAllRight => others.Count == 0;

    /// <summary>A short bar may be as large as a thing, but nobody chooses it: whoever carries something onto it has chosen that.</summary>
    protected override IEnumerable<Node> Choices => Missing.Concat(others).Select(static thing => thing.Node);

    /// <summary>Whether somebody can take the next thing that the child finds.</summary>
    protected virtual bool HasTime => true;

    private IEnumerable<VisualTargetObject> Missing => _kinds.SelectMany(static kind => kind.Things).Where(static thing => !thing.Picked);

    /// <summary>Adds the chart: a column for each kind, a cell for each thing. Without pictures in the cells, bars rise at the end.</summary>
    public void Chart(Vector2 at, GraphLook look, params IReadOnlyList<Kind> kinds)
    {
        (_kinds, _hasPictures, _pop) = (kinds, look.HasPictures, Node.Effect(Particles.Pop, order: 210));
        chart = Graph.Add(Node, at, look, [.. kinds.Select(static kind => new GraphKind(kind.Icon, kind.Color, kind.Things.Count))], order: 30);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract && HasTime ? Missing.Select(static thing => new Move.Tap(thing.Node)) : [];

    protected override async Task Run()
    {
        foreach (var (kind, bar) in _kinds.Zip(chart.Bars))
        {
            foreach (var thing in kind.Things)
                thing.Listen(WhenTapped(thing.Node, () => InTime(() => Pick(thing, kind, bar))));
            WhenTapped(bar.Node, () => InTime(() => PointAway(kind)));
        }
        foreach (var thing in others)
            WhenTapped(thing.Node, () => InTime(() => Refuse(thing)));
        // What a friend thinks of is only a picture, too.
        foreach (var guide in guides)
            WhenTapped(guide.bubble, () => InTime(() => PointAway(_kinds.First(static kind => kind.Things.Any(static thing => !thing.Picked)))));
        await Appear();
        if (IsFirstStage)
            AskForMissing(Visit).Forget();
        GiveTask(task);
        if (IsAllRight)
            ShowHow();
        KeepAsking().Forget();
        await Wait.Until(() => chart.Bars.All(static bar => bar.IsFull), Visit);
        await Pause(0.6f);
        await Task.WhenAll(guides.Select(guide => guide.MoveToChart(Visit)));
        await ReadChart();
        await Leave();
        CompleteStage();
    }

    /// <summary>So many of a kind have been found.</summary>
    protected virtual void OnCounted(GraphBar bar, int count) { }

    /// <summary>Tells a child to wait who taps meanwhile. That is no mistake, and nothing is found.</summary>
    protected virtual void AskToWait() { }

    /// <summary>What happens before the task is said.</summary>
    protected virtual Task Appear() => intro.Length > 0 ? Say(intro) : Task.CompletedTask;

    /// <summary>What the full chart tells.</summary>
    protected virtual async Task ReadChart()
    {
        if (_hasPictures)
            foreach (var bar in chart.Bars)
            {
                await bar.LightUp(Visit);
                await Pause(BetweenBars);
            }
        else
            await chart.RiseInTurn(Visit, BetweenBars);
        await Explain(analysis, [.. chart.Bars.Select(static bar => bar.Node)]);
    }

    /// <summary>What happens after the chart was read.</summary>
    protected virtual Task Leave()
    {
        foreach (var guide in guides)
            guide.figure.State.Set(0, "correct", loop: true);
        return Task.WhenAll(Say(praise), Pause(JoySeconds));
    }

    /// <summary>How long the friends are glad at least, before they go.</summary>
    protected virtual float JoySeconds => 1.5f;

    /// <summary>How long an icon is seen before it flies.</summary>
    protected virtual float IconRestSeconds => 0;

    /// <summary>How an icon flies to its cell.</summary>
    protected virtual Tween FlyTo(Node icon, Vector3 cell) => TrovikTweenPresets.Comeback(icon, cell, FlightSeconds);

    /// <summary>What a thing does before it becomes an icon, which flies to this cell.</summary>
    protected virtual Task Vanish(VisualTargetObject thing, Vector3 cell) => Pause(thing.animSelected.Length > 0 ? thing.React() : 0.2f);

    /// <summary>Where something could be wrong, the hand comes only when words and bubbles didn't help.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (_wasReminded || IsAllRight)
            await Hint(token);
        _wasReminded = true;
    }

    /// <summary>Whoever finds nothing for a while sees again and again who is missing.</summary>
    private async Task KeepAsking()
    {
        for (_quietSince = Game.Clock.Time; Missing.Any(); _quietSince = Game.Clock.Time)
        {
            await Wait.Until(() => Game.Clock.Time > _quietSince + Hesitation.Usual, Visit);
            if (!guides.Any(static guide => guide.bubble.IsSwitchedOn))
                AskForMissing(Visit).Forget();
        }
    }

    /// <summary>Who asks for all kinds doesn't stop before the next thing is found.</summary>
    private async Task AskForMissing(CancellationToken token)
    {
        var missing = _kinds.Where(static kind => kind.Things.Any(static thing => !thing.Picked)).ToArray();
        if (guides is [var one])
        {
            if (missing is [var first, ..])
                one.Ask(first.Icon);
            return;
        }
        foreach (var (guide, kind) in guides.Zip(_kinds))
            if (missing.Contains(kind))
                guide.Ask(kind.Icon);
        await AskedToEnd().Quietly();
        Hush();

        async Task AskedToEnd()
        {
            await Wait.Until(() => !guides.Any(static guide => guide.figure.State.Current() is { } now && (now.Is("talk") || now.Is("wrong"))), token);
            await Wait.Seconds(BubbleRestSeconds, token);
        }
    }

    private void Hush()
    {
        foreach (var guide in guides)
            if (guide.IsAlive)
                guide.Hush();
    }

    private void InTime(Action answer)
    {
        if (HasTime)
            answer();
        else
            AskToWait();
    }

    private void Pick(VisualTargetObject thing, Kind kind, GraphBar bar)
    {
        thing.Pick();
        (_wasReminded, _quietSince) = (false, Game.Clock.Time);
        Hit();
        // Nothing is left to find while the last one is still on its way.
        if (!Missing.Any())
            CloseTurn();
        Hush();
        foreach (var guide in guides)
            guide.OnCorrectSelected();
        var cell = bar.Reserve();
        OnCounted(bar, cell + 1);
        // What is new, or not the same as the last one, is named, if it has a name, and the others are counted, also while the task is said again.
        if ((namesAll || bar != _last) && kind.Name.Length > 0)
            SoundLoader.PlayFromKey(kind.Name);
        else
            SpokenNumber.Say(cell + 1);
        _last = bar;
        Bring(thing, kind, bar, cell).Forget();
    }

    /// <summary>A thing that was found comes into its cell.</summary>
    protected virtual async Task Bring(VisualTargetObject thing, Kind kind, GraphBar bar, int cell)
    {
        await Vanish(thing, bar.CellAt(cell));
        var from = thing.Node.ExGetSeenMiddle();
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.ObjectToIcon);
        _pop.PlayOnce(from);
        var icon = Node.Picture(kind.Icon, default, IconSize, order: 200);
        icon.Node.Position = from;
        thing.Node.IsSwitchedOn = thing.stays;
        await icon.Node.ScaleTo(1, IconSeconds).From(Vector3.Zero).Ease(Ease.OutBack).Finished(Visit);
        await Pause(IconRestSeconds);
        await bar.Fetch(icon.Node, cell, FlyTo(icon.Node, bar.CellAt(cell)), Visit);
    }

    /// <summary>The board only shows what is meant. Where all of a kind are found, others are still missing.</summary>
    private void PointAway(Kind kind)
    {
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.BoardTouched);
        if (kind.Things.All(static thing => thing.Picked))
            AskAgainIfQuiet();
        else if (!SoundLoader.IsSaying(notOnBoard))
            NoReactionGuide?.ShowNow(token => SoundLoader.Say(notOnBoard, token));
    }

    private void Refuse(VisualTargetObject thing)
    {
        if (thing.IsReacting)
            thing.Node.Pulse(1.05f);
        else if (thing.animSelected.Length > 0)
            thing.React();
        else
            thing.Node.ShakePlace(new(14, 0), thing.shakeSeconds);
        foreach (var guide in guides)
            guide.OnIncorrectSelected();
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.WrongPick);
        MissAndHelp();
        // Whoever errs again while it is said hears it to its end.
        SoundLoader.PlayFromKeyIfNotSaying(wrong);
    }
}
