namespace Tovana.Modules.Coloring;

/// <summary>A pot of paint or a crayon for the pieces with certain numbers. It is carried to a piece, or touched before the piece.</summary>
public sealed class PaintTool : Component
{
    private const float PickSeconds = 0.3f;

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

    public bool Fits(int number) => startNumber <= number && number <= endNumber;

    public void Pick(bool isPicked)
    {
        IsPicked = isPicked;
        look.MoveLocalTo(isPicked ? new Vector3(forward, 0) : default, PickSeconds);
    }
}
