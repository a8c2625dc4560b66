namespace Tovana.Contents.Math.MO618;

/// <summary>Something pale with a sum on it, which tells what paint it needs.</summary>
public sealed class MO618_DrawPaper : Component
{
    private const float PaintSeconds = 1.4f;

    public Formula formula = null!;

    /// <summary>What is drawn on it, still without colour.</summary>
    public SpriteRenderer drawing = null!;

    /// <summary>How it looks in a colour.</summary>
    public Func<Color, Picture> painted = null!;

    public float height;

    public bool IsPainted { get; private set; }

    /// <summary>Colour spreads over it, and the sum gets its answer.</summary>
    public void Paint(Color color)
    {
        IsPainted = true;
        var paint = drawing.Node.Picture(painted(color), default, height, drawing.SortingOrder + 1);
        paint.Color = Color.White.WithAlpha(0);
        paint.FadeTo(1, PaintSeconds);
        formula.Show(formula.Parts.Count - 1);
    }
}
