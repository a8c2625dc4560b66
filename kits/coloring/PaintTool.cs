namespace Tovana.Modules.Coloring;

/// <summary>A pot of paint or a crayon for the pieces with certain numbers. It is carried to a piece, or touched before the piece.</summary>
public sealed class PaintTool : Component
{
    private const float PickSeconds = 0.4f;

    /// <summary>A crayon at work has its point at the lower left, as a brush has, and hides nobody's face.</summary>
    private const float Held = 141;

    public LoosePiece piece = null!;

    /// <summary>What is seen of it; it comes forward when it is picked.</summary>
    public Node look = null!;

    /// <summary>What moves over the piece while it is painted.</summary>
    public Picture brush = null!;

    public Color color;

    /// <summary>The numbers that it paints, both ends included.</summary>
    public int startNumber, endNumber;

    /// <summary>Where its look goes when it is picked.</summary>
    public Vector2 forward;

    public bool IsPicked { get; private set; }

    /// <summary>A pot of paint with a number.</summary>
    public static PaintTool Pot(Node stage, int number, Color color, Vector2 at, float size) =>
        Add(new($"pot {number}", stage) { LocalPosition = new(at, 0) }, number, color, new(size), Things.PaintPot(color, $"{number}"), Things.Brush(color));

    /// <summary>A crayon with a number. It stands upright.</summary>
    public static PaintTool Crayon(Node stage, int number, Color color, Vector2 at, float height) =>
        Add(new($"crayon {number}", stage) { LocalPosition = new(at, 0) }, number, color, new(MathF.Max(130, height * 0.4f), height), Things.Crayon(color, $"{number}"), CrayonAtWork(color));

    public static Picture CrayonAtWork(Color color) => Picture.Draw($"crayon at work {color}", 400, 400, p => p.At(Craft.Turned(0, 0, Held), Things.Crayon(color).Draw));

    private static PaintTool Add(Node node, int number, Color color, Vector2 size, Picture look, Picture brush)
    {
        node.Area(size);
        return node.Add<PaintTool>(tool =>
        {
            (tool.piece, tool.look, tool.brush, tool.color) = (node.Add<LoosePiece>(), new Node("look", node), brush, color);
            (tool.startNumber, tool.endNumber, tool.forward) = (number, number, new(0, 60));
            tool.look.Picture(look, default, size.Y, order: 40);
        });
    }

    public bool HasOneNumber => startNumber == endNumber;

    public bool Fits(int number) => startNumber <= number && number <= endNumber;

    public void Pick(bool isPicked)
    {
        IsPicked = isPicked;
        look.MoveLocalTo(isPicked ? new Vector3(forward, 0) : default, PickSeconds);
    }
}
