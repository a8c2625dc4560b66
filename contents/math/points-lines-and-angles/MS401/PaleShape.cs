namespace Tovana.Contents.Math.MS401;

/// <summary>An outline that takes what fits it, and gets its colour then.</summary>
public sealed class PaleShape : Component
{
    private const float LineSeconds = 0.8f;

    private Node _pale = null!, _full = null!;
    private Node? _line;

    public static PaleShape Add(Node stage, Vector2 at, Picture pale, Picture full, float size)
    {
        var node = new Node("outline", stage) { LocalPosition = new(at, 0) };
        node.Area(new(size));
        node.Add<DropPlace>();
        return node.Add<PaleShape>(own =>
        {
            own._pale = node.Picture(pale, default, size * pale.Size.Y / full.Size.Y, order: 8).Node;
            own._full = new Node("full", node);
            own._full.Picture(full, default, size, order: 9);
            own._full.IsSwitchedOn = false;
        });
    }

    /// <summary>Gives it something to stand on, which comes with the colour.</summary>
    public void StandOn(Picture ground, Vector2 at, float height) => _full.Picture(ground, at, height, order: 8);

    /// <summary>Gives it a line around it, which comes with the colour and stays until <see cref="LoseLine"/>.</summary>
    public void AddLine(Picture line, float height)
    {
        _line = Node.Picture(line, default, height, order: 8).Node;
        _line.IsSwitchedOn = false;
    }

    public void LoseLine() => _line?.ExFadeActive(false, LineSeconds);

    public void Fill(float seconds)
    {
        _line?.ExFadeActive(true, seconds);
        _pale.ExFadeActive(false, seconds);
        _full.ExFadeActive(true, seconds);
        // It is glad of its colour when it has it.
        Node.Pulse(1.15f).After(seconds);
    }
}
