namespace Tovana.Contents.Math.FairShares;

/// <summary>Groups of the same size in a tray at the lower edge. Where there are more than fit in, the others come up from below.</summary>
public sealed class Pile : Component
{
    private const float Width = 1400, Height = 280, MostHeight = 118, LeastHeight = 74, Margin = 26, MostApart = 350, Below = 420, RiseSeconds = 0.45f;

    private readonly List<Vector3> _places = [];
    private readonly List<Bundle> _waiting = [];
    private bool _comesInHalves;

    public Bundle[] Groups { get; private set; } = [];

    /// <summary>Those that can be seen.</summary>
    public IReadOnlyList<Node> Shown => [.. Groups.Where(group => !_waiting.Contains(group)).Select(static group => group.Node)];

    /// <param name="inHalves">Whether the second half comes only when the first one is gone.</param>
    public static Pile Add(Node tray, Picture thing, int size, int count, int order, bool inHalves = false)
    {
        var (pile, parent) = (tray.Add<Pile>(), tray.Parent!);
        pile._comesInHalves = inHalves;
        var shown = inHalves ? count / 2 : Enumerable.Range(1, count).Reverse().FirstOrDefault(shown => HeightOf(thing, size, shown) >= LeastHeight, 3);
        var height = HeightOf(thing, size, shown);
        pile._places.AddRange(Arrange.Row(shown, MathF.Min(MostApart, Width / shown)).Select(at => tray.LocalPosition + new Vector3(at, 0)));
        pile.Groups = [.. Enumerable.Range(0, count).Select(i =>
        {
            var at = pile._places[i % shown];
            var bundle = parent.Bundle(thing, size, new(at.X, at.Y - (i < shown ? 0 : Below)), height, Colors.Eight[(i + count) % Colors.Eight.Count], order + (i * 2));
            bundle.Node.Area(bundle.Size);
            bundle.Node.IsSwitchedOn = i < shown;
            return bundle;
        })];
        pile._waiting.AddRange(pile.Groups[shown..]);
        return pile;
    }

    /// <summary>A group is gone; the next ones come if it is time. True when they do.</summary>
    public bool Refill(int taken)
    {
        var free = taken % _places.Count;
        if (_waiting.Count == 0 || (_comesInHalves && free > 0))
            return false;
        Bundle[] next = [.. _waiting.Take(_comesInHalves ? _places.Count : 1)];
        _waiting.RemoveRange(0, next.Length);
        var gaps = _places.Where(place => !Groups.Any(group => group.Node.IsSwitchedOn && group.Node.Parent == Node.Parent && Vector3.Distance(group.Node.LocalPosition, place) < 1)).ToArray();
        foreach (var (i, group) in next.Index())
        {
            group.Node.IsSwitchedOn = true;
            group.Node.LocalPosition = gaps[i] - new Vector3(0, Below, 0);
            group.Node.MoveLocalTo(gaps[i], RiseSeconds).Ease(Ease.OutBack);
        }
        return true;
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
