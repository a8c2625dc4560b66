using Tovana.Modules.Common;
using Tovana.Modules.Common.Trovik;

namespace Tovana.Modules.Charts;

/// <summary>The child finds all things of some kinds, and each flies into a chart, which is then read aloud.</summary>
public abstract class VisualPlayStage : StageBase, IKnowsNextMoves
{
    private const float IconSize = 90, IconSeconds = 0.5f, FlightSeconds = 1.2f, LightSeconds = 0.5f;

    /// <summary>What is said before the child's turn, to a thing that nobody asked for, and about the chart.</summary>
    public string intro = "", task = "", wrong = "", analysis = "";

    /// <summary>The keys of the effects when a cell is filled, and when nobody asked for a thing.</summary>
    public string filledSound = "", wrongSound = "";

    /// <summary>Nobody asks for them.</summary>
    public IReadOnlyList<VisualTargetObject> others = [];

    /// <summary>Who asks for each kind, in the order of the kinds.</summary>
    public IReadOnlyList<VisualGuideObject> guides = [];

    public Graph chart = null!;

    private IReadOnlyList<Kind> _kinds = [];
    private bool _wasAsked;

    private IEnumerable<VisualTargetObject> Missing => _kinds.SelectMany(static kind => kind.Things).Where(static thing => !thing.Picked);

    /// <summary>Adds the chart: a column for each kind, a cell for each thing.</summary>
    public void Chart(Vector2 at, GraphLook look, params IReadOnlyList<Kind> kinds)
    {
        _kinds = kinds;
        chart = Graph.Add(Node, at, look, [.. kinds.Select(static kind => new GraphKind(kind.Icon, kind.Color, kind.Things.Count))], order: 30);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? Missing.Select(static thing => new Move.Tap(thing.Node)) : [];

    protected override async Task Run()
    {
        foreach (var (kind, bar) in _kinds.Zip(chart.Bars))
            foreach (var thing in kind.Things)
                WhenTapped(thing.Node, () => Pick(thing, kind, bar));
        foreach (var thing in others)
            WhenTapped(thing.Node, () => Refuse(thing));
        if (intro.Length > 0)
            await Say(intro);
        if (IsFirstStage)
            AskForMissing(Visit).Forget();
        await Say(task);
        OpenTurn();
        await Wait.Until(() => chart.Bars.All(static bar => bar.IsFull), Visit);
        await Pause(0.6f);
        await Task.WhenAll(guides.Select(guide => guide.MoveToChart(Visit)));
        foreach (var bar in chart.Bars)
            await Light(bar);
        await Explain(analysis, [.. chart.Bars.Select(static bar => bar.Node)]);
        foreach (var guide in guides)
            guide.figure.State.Set(0, "correct", loop: true);
        await Pause(1.5f);
        CompleteStage();
    }

    /// <summary>What a thing does before it becomes an icon.</summary>
    protected abstract Task Vanish(VisualTargetObject thing);

    /// <summary>First the friends ask once more; the hand comes only when that didn't help.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        var asked = _wasAsked;
        _wasAsked = true;
        if (asked)
            await Hint(token);
        else
            await AskForMissing(token);
    }

    private Task AskForMissing(CancellationToken token) =>
        Task.WhenAll(guides.Zip(_kinds).Where(static pair => pair.Second.Things.Any(static thing => !thing.Picked)).Select(pair => pair.First.Ask(token)));

    private async Task Light(GraphBar bar)
    {
        for (var cell = 0; cell < bar.Count; cell++)
        {
            SoundLoader.PlaySfxFromKey(RisingNotes.Scale[cell]);
            bar.Light(cell);
            await Pause(LightSeconds);
        }
    }

    private void Pick(VisualTargetObject thing, Kind kind, GraphBar bar)
    {
        if (thing.Picked)
            return;
        (thing.Picked, _wasAsked) = (true, false);
        Hit();
        // Nothing is left to find while the last one is still on its way.
        if (!Missing.Any())
            CloseTurn();
        foreach (var guide in guides)
            guide.figure.State.PlayOnce("correct");
        Fly(thing, kind, bar, bar.Reserve()).Forget();
    }

    private async Task Fly(VisualTargetObject thing, Kind kind, GraphBar bar, int cell)
    {
        await Vanish(thing);
        var icon = Node.Picture(kind.Icon, default, IconSize, order: 200);
        icon.Node.Position = thing.Node.ExGetSeenMiddle();
        thing.Node.IsSwitchedOn = false;
        await icon.Node.PopUp(IconSeconds).Finished(Visit);
        await TrovikTweenPresets.Comeback(icon.Node, bar.CellAt(cell), FlightSeconds).Finished(Visit);
        icon.Node.Destroy();
        bar.Fill(cell);
        SoundLoader.PlaySfxFromKey(filledSound);
    }

    private void Refuse(VisualTargetObject thing)
    {
        thing.Node.SayNo();
        foreach (var guide in guides)
            guide.figure.State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(wrongSound);
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(wrong);
    }
}
