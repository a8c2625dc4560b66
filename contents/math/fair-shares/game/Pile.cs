namespace Tovana.Contents.Math.FairShares;

/// <summary>Groups of the same size in a tray at the lower edge. Where there are more than fit in, the others come up from below, or walk in later.</summary>
public sealed class Pile : Component
{
    private const float Width = 1400, Height = 280, MostHeight = 118, LeastHeight = 74, Margin = 26, MostApart = 350, Below = 420, RiseSeconds = 0.45f, Far = 1600, WalkSeconds = 0.7f;

    private readonly List<Vector3> _places = [];
    private readonly List<Bundle> _waiting = [];

    public Bundle[] Groups { get; private set; } = [];

    /// <summary>Those that can be seen.</summary>
    public IReadOnlyList<Node> Shown => [.. Groups.Where(group => !_waiting.Contains(group)).Select(static group => group.Node)];

    /// <param name="things">What each group is of.</param>
    /// <param name="inHalves">Whether there is room for one half, and nobody is there yet.</param>
    public static Pile Add(Node tray, IReadOnlyList<Picture> things, int size, int order, bool inHalves = false)
    {
        var (pile, parent, count) = (tray.Add<Pile>(), tray.Parent!, things.Count);
        float Height(int shown) => things.Min(thing => HeightOf(thing, size, shown));
        var room = inHalves ? count / 2 : Enumerable.Range(1, count).Reverse().FirstOrDefault(shown => Height(shown) >= LeastHeight, 3);
        var (height, shown) = (Height(room), inHalves ? 0 : room);
        pile._places.AddRange(Arrange.Row(room, MathF.Min(MostApart, Width / room)).Select(at => tray.LocalPosition + new Vector3(at, 0)));
        pile.Groups = [.. Enumerable.Range(0, count).Select(i =>
        {
            var at = pile._places[i % room];
            var bundle = parent.Bundle(things[i], size, new(at.X, at.Y - (i < shown ? 0 : Below)), height, Colors.Eight[(i + count) % Colors.Eight.Count], order + (i * 2));
            bundle.Node.Area(bundle.Size);
            bundle.Node.IsSwitchedOn = i < shown;
            return bundle;
        })];
        pile._waiting.AddRange(pile.Groups[shown..]);
        return pile;
    }

    /// <summary>A group is gone; the next one comes up in its place, if there is one.</summary>
    public void Refill()
    {
        if (_waiting.Count == 0)
            return;
        var gap = _places.First(place => !Groups.Any(group => group.Node.IsSwitchedOn && group.Node.Get<Collider>() is { Enabled: true } && group.Node.Parent == Node.Parent && Vector3.Distance(group.Node.LocalPosition, place) < 1));
        Enter(gap, new(0, -Below, 0), RiseSeconds).Ease(Ease.OutBack);
    }

    /// <summary>So many groups come from the left, one after the other, and tell when they are there.</summary>
    public async Task Come(int count, Action arrived, CancellationToken visit)
    {
        // The first one goes furthest, so that nobody stands in the way.
        foreach (var place in _places[..count].AsEnumerable().Reverse())
        {
            await Enter(place, new(-Far, 0, 0), WalkSeconds).Ease(Ease.OutQuad).Finished(visit);
            arrived();
        }
    }

    private Tween Enter(Vector3 place, Vector3 from, float seconds)
    {
        var next = _waiting[0].Node;
        _waiting.RemoveAt(0);
        (next.IsSwitchedOn, next.LocalPosition) = (true, place + from);
        return next.MoveLocalTo(place, seconds);
    }

    /// <summary>How high a thing may be when so many groups of it lie side by side.</summary>
    private static float HeightOf(Picture thing, int size, int groups)
    {
        var cell = new Vector2(MathF.Min(MostApart, Width / groups), Height) - new Vector2(Margin);
        var (columns, lines) = size <= 3 ? (size, 1) : ((size + 1) / 2, 2);
        var wide = MathF.Max(0.6f, thing.Size.X / thing.Size.Y);
        return MathF.Min(MostHeight, MathF.Min(cell.X / ((columns * wide) + 0.28f), cell.Y / (lines + 0.28f)));
    }
}
