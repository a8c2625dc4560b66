namespace Tovana.Modules.Maps;

/// <summary>Three places in a row on a map, of which one or two are missing. Whoever derives from it says where, and why.</summary>
public abstract class GapScene : MapScene
{
    private const int Choices = 3;

    /// <summary>The map, which places are missing, counted from the one in the middle, the numbers that may be in the middle, and whether one sees the whole map first.</summary>
    protected sealed record Gap(MapLook Look, MapNumbers Numbers, int[] Missing, IEnumerable<int> Middles, bool BeginsAbove = false)
    {
        /// <summary>What may be offered beside the right number, also if it is missing elsewhere. Else it is a number near the middles that isn't missing at all.</summary>
        public IEnumerable<int> Others { get; init; } = [];
    }

    protected abstract IReadOnlyList<Gap> Gaps { get; }

    protected abstract GapLines Lines { get; }

    public override IEnumerable<int> Numbers => Gaps.SelectMany(static gap => gap.Numbers.All).Distinct();

    /// <summary>Every sixth place is missing there.</summary>
    protected override (NumberMap Map, int[] Missing) AddLand(Node stage) =>
        (NumberMap.Add(stage, Gaps[0].Numbers, Gaps[0].Look), [.. Enumerable.Range(0, Gaps[0].Numbers.Count).Where(static place => place % 6 == 4)]);

    protected override void Build()
    {
        var scene = Begin();
        foreach (var gap in Gaps)
            scene.Stage<GapStage>(stage =>
            {
                (stage.lines, stage.missing, stage.middles, stage.others, stage.beginsAbove) = (Lines, gap.Missing, [.. gap.Middles], [.. gap.Others], gap.BeginsAbove);
                stage.map = NumberMap.Add(stage.Node, gap.Numbers, gap.Look);
                stage.tray = NumberTray.Add(stage.Node, Choices);
            });
    }
}
