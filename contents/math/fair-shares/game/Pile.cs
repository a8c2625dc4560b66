namespace Tovana.Contents.Math.FairShares;

/// <summary>Groups of the same size in a tray at the lower edge: all are there to be counted, or one half walks in later.</summary>
public sealed class Pile : Component
{
    private const float Width = 1400, Height = 280, MostHeight = 118, LeastInOneRow = 74, Margin = 26, MostApart = 350, Far = 1600, WalkSeconds = 0.7f;

    private Vector3[] _places = [];
    private int _come;

    public Bundle[] Groups { get; private set; } = [];

    /// <summary>Those that can be seen.</summary>
    public IReadOnlyList<Node> Shown => [.. Groups.Select(static group => group.Node).Where(static group => group.IsSwitchedOn)];

    /// <param name="things">What each group is of.</param>
    /// <param name="inHalves">Whether there is room for one half, and nobody is there yet.</param>
    public static Pile Add(Node tray, IReadOnlyList<Picture> things, int size, int order, bool inHalves = false)
    {
        var (pile, parent, room) = (tray.Add<Pile>(), tray.Parent!, inHalves ? things.Count / 2 : things.Count);
        Vector2 Cell(int rows) => new(MathF.Min(MostApart, Width / ((room + rows - 1) / rows)), Height / rows);
        float HeightIn(int rows) => things.Min(thing => HeightOf(thing, size, Cell(rows)));
        var rows = HeightIn(1) >= LeastInOneRow || HeightIn(1) >= HeightIn(2) ? 1 : 2;
        pile._places = [.. Arrange.Rows(room, rows, Cell(rows)).Select(at => tray.LocalPosition + new Vector3(at, 0))];
        pile.Groups = [.. things.Select((thing, i) =>
        {
            var at = pile._places[i % room];
            var bundle = parent.Bundle(thing, size, new(at.X, at.Y), HeightIn(rows), Colors.Eight[(i + things.Count) % Colors.Eight.Count], order + (i * 2));
            bundle.Node.Area(bundle.Size);
            bundle.Node.IsSwitchedOn = !inHalves;
            return bundle;
        })];
        return pile;
    }

    /// <summary>So many groups come from the left, one after the other, and tell when they are there.</summary>
    public async Task Come(int count, Action arrived, CancellationToken visit)
    {
        // The first one goes furthest, so that nobody stands in the way.
        foreach (var place in _places[..count].Reverse())
        {
            var next = Groups[_come++].Node;
            (next.IsSwitchedOn, next.LocalPosition) = (true, place - new Vector3(Far, 0, 0));
            await next.MoveLocalTo(place, WalkSeconds).Ease(Ease.OutQuad).Finished(visit);
            arrived();
        }
    }

    /// <summary>How high a thing may be in a group that has so much room.</summary>
    private static float HeightOf(Picture thing, int size, Vector2 room)
    {
        var cell = room - new Vector2(Margin);
        var (columns, lines) = size <= 3 ? (size, 1) : ((size + 1) / 2, 2);
        var wide = MathF.Max(0.6f, thing.Size.X / thing.Size.Y);
        return MathF.Min(MostHeight, MathF.Min(cell.X / ((columns * wide) + 0.28f), cell.Y / (lines + 0.28f)));
    }
}
