namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

/// <summary>Two numbers of things, each on a tray with ten places. Things can go over from one tray, until the other is full.</summary>
public sealed class TenTrays : Component
{
    private const int InRow = 5, Room = 10;
    private const float Margin = 16, Gap = 30, HopSeconds = 0.45f, HopHeight = 80, Fill = 0.84f, ThingArea = 90;

    private readonly List<Node>[] _trays = [[], []];
    private float _cell;
    private bool _isStacked;

    /// <summary>The things on the first tray, 0, or on the second one, 1.</summary>
    public IReadOnlyList<Node> this[int tray] => _trays[tray];

    internal static TenTrays Add(Node parent, (int Count, Picture Thing) first, (int Count, Picture Thing) second, Vector2 at, Color color, float cell, bool isStacked, int order)
    {
        var trays = new Node("trays", parent) { LocalPosition = new(at, 0) }.Add<TenTrays>(own => (own._cell, own._isStacked) = (cell, isStacked));
        var tray = Tray(color, cell);
        foreach (var (i, (count, thing)) in new[] { first, second }.Index())
        {
            trays.Node.Picture(tray, trays.Middle(i), order: order).OnPosts();
            trays._trays[i].AddRange(Enumerable.Range(0, count).Select(place => trays.Node.Picture(thing, trays.Place(i, place), cell * Fill, order + 1).Node));
        }
        return trays;
    }

    /// <summary>Lets a tray be touched as a whole, with all that lies on it.</summary>
    public Node Glass(int tray)
    {
        var glass = new Node($"glass over tray {tray}", Node) { LocalPosition = new(Middle(tray), 0) };
        glass.Area(SizeOf(_cell));
        return glass;
    }

    /// <summary>Hears whoever touches something on a tray, or carries it over to the other one.</summary>
    public void Listen(int tray, Func<bool> isOpen, Action<PointerEvent> call)
    {
        foreach (var thing in _trays[tray])
        {
            thing.Area(new(ThingArea));
            thing.Add<ClickableObject>().Listen(isOpen, call);
        }
    }

    /// <summary>The last things of the other tray go over one by one, until this one is full.</summary>
    public async Task FillUp(int tray)
    {
        var (full, other) = (_trays[tray], _trays[1 - tray]);
        while (full.Count < Room && other.Count > 0)
        {
            var thing = other[^1];
            other.RemoveAt(other.Count - 1);
            SoundLoader.PlaySfxFromKey(TrovikMathOperationCommonSound.c0162_13_spring);
            await thing.JumpTo(Node.ToWorld(new(Place(tray, full.Count), 0)), HopHeight, HopSeconds).Finished(Lifetime.Token);
            full.Add(thing);
        }
    }

    private Vector2 Middle(int tray)
    {
        var step = SizeOf(_cell) + new Vector2(Gap);
        return _isStacked ? new(0, (0.5f - tray) * step.Y) : new((tray - 0.5f) * step.X, 0);
    }

    private Vector2 Place(int tray, int place) => Middle(tray) + (new Vector2((place % InRow) - 2, 0.5f - (place / InRow)) * _cell);

    private static Vector2 SizeOf(float cell) => (new Vector2(InRow, 2) * cell) + new Vector2(2 * Margin);

    private static Picture Tray(Color color, float cell)
    {
        var size = SizeOf(cell);
        return Picture.Draw($"tray with ten places {color} {cell}", size.X + 30, size.Y + 30, p =>
        {
            var tray = Craft.Box(0, 0, size.X, size.Y, 26);
            p.Lift(tray);
            p.Solid(tray, color, 10);
            for (var i = 0; i < Room; i++)
                p.Fill(Shape.Circle(new(((i % InRow) - 2) * cell, (0.5f - (i / InRow)) * cell), cell * 0.44f), color.Lighter(0.7f));
        });
    }
}
