namespace Tovana.Modules.Dots;

/// <summary>A dot with its number: white until the child has reached it, and golden where it is a goal.</summary>
public sealed class PathDot : Component
{
    private const float ReachSeconds = 0.3f, PulseSeconds = 0.5f, Rim = 0.09f, Swollen = 1.25f, LookSize = 1.6f;

    private static readonly Picture s_disc = Picture.Draw("dot", 100, 100, static p => p.Fill(Shape.Circle(50), Color.White));

    /// <summary>Shines behind the dot that is to be reached.</summary>
    private static readonly Picture s_shine = Picture.Draw("shine", 200, 200, static p =>
    {
        p.Fill(Shape.Star(10, 98, 74), Color.Rgb(0xFFCB3D));
        p.Fill(Shape.Star(10, 82, 62), Color.Rgb(0xFFE999));
    });

    private static readonly Color s_gold = Color.Rgb(0xF28A1C), s_ink = Color.Rgb(0x4A4470);

    private SpriteRenderer _rim = null!, _disc = null!, _shine = null!;
    private TextRenderer _words = null!;
    private SpriteRenderer? _trace;
    private Color _color;
    private Tween? _pulse;

    /// <summary>Its place in the path, from 0, and the number that is written on it.</summary>
    public int index, number;

    /// <summary>Whether it is one of those that are counted aloud.</summary>
    public bool IsGoal { get; private set; }

    public bool IsReached { get; private set; }

    internal static PathDot Add(Node parent, int index, int number, bool isGoal, Vector2 at, float size, Color color, Picture? look, int order)
    {
        var node = new Node($"dot {number}", parent) { LocalPosition = new(at, 0) };
        var shine = node.Picture(s_shine, default, size * 1.9f, order);
        shine.Node.IsSwitchedOn = false;
        var rim = node.Picture(look ?? s_disc, default, size * (look is null ? 1 : LookSize), order + 1);
        rim.Color = color;
        return node.Add<PathDot>(dot =>
        {
            (dot.index, dot.number, dot.IsGoal, dot._color, dot._shine, dot._rim) = (index, number, isGoal, color, shine, rim);
            dot._disc = node.Picture(s_disc, default, size * (1 - (2 * Rim)), order + 2);
            dot._words = node.Words($"{number}", new(0, size * 0.02f), size * (number > 9 ? 0.56f : 0.68f), s_ink, order + 3);
        });
    }

    /// <summary>Hides it until it is the goal. <see cref="LeaveTrace"/> shows this instead.</summary>
    public void Hide(Picture trace, float height)
    {
        _trace = Node.Picture(trace, default, height, _disc.SortingOrder);
        _trace.Node.IsSwitchedOn = false;
        Show(false);
    }

    /// <summary>The child has come here.</summary>
    public void Reach()
    {
        IsReached = true;
        Mark(false);
        if (_trace is not null && !IsGoal)
            return;
        Show(true);
        var color = IsGoal ? s_gold : _color;
        _rim.Color = IsGoal ? s_gold.Darker(0.15f) : color;
        _disc.ColorTo(color, ReachSeconds);
        _words.Style = _words.Style with { Color = Color.White };
        Node.Pulse(Swollen);
    }

    /// <summary>Whoever follows the child has come here, too.</summary>
    public void LeaveTrace()
    {
        if (_trace is null || IsGoal)
            return;
        _trace.Node.IsSwitchedOn = true;
        _trace.Node.Pulse(Swollen);
    }

    /// <summary>Shines and swells again and again: this is where to go.</summary>
    public void Mark(bool isMarked)
    {
        _shine.Node.IsSwitchedOn = isMarked;
        Show(isMarked || _trace is null);
        _pulse?.Kill();
        _shine.Node.LocalScale = Vector3.One;
        _pulse = isMarked ? _shine.Node.ScaleTo(Swollen, PulseSeconds).BackAndForth() : null;
    }

    /// <summary>Shows for a moment that it is counted now.</summary>
    public void Flash(float seconds)
    {
        _shine.Node.IsSwitchedOn = true;
        Show(true);
        Node.Pulse(Swollen, seconds).OnComplete(() => Mark(_pulse is { IsActive: true }));
    }

    public void FadeOut(float seconds)
    {
        Mark(false);
        foreach (var part in Node.FindAll<Renderer>())
            part.FadeTo(0, seconds);
    }

    private void Show(bool isShown) => _rim.Node.IsSwitchedOn = _disc.Node.IsSwitchedOn = _words.Node.IsSwitchedOn = isShown;
}
