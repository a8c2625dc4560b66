namespace Tovana.Contents.Math.MO618;

/// <summary>Something pale with a sum on it, which tells what paint it needs.</summary>
public sealed class MO618_DrawPaper : Component
{
    private const float PaintSeconds = 1.4f, SumSize = 74;

    private SpriteRenderer _drawing = null!;
    private Func<Color, Picture> _painted = null!;
    private float _height;

    public Formula Formula { get; private set; } = null!;

    public bool IsPainted { get; private set; }

    /// <param name="pale">How it looks without colour.</param>
    /// <param name="painted">How it looks in a colour.</param>
    /// <param name="sum">A whole sum; its answer is asked for.</param>
    public MO618_DrawPaper Draw(SpriteRenderer pale, Func<Color, Picture> painted, float height, string sum, Vector2 sumAt)
    {
        (_drawing, _painted, _height) = (pale, painted, height);
        Formula = new Node("sum", Node) { LocalPosition = new(sumAt, 0) }.Add<Formula>().Write(sum, SumSize, Colors.Ink, order: pale.SortingOrder + 2);
        Formula.Ask(Formula.Parts.Count - 1);
        return this;
    }

    /// <summary>Colour spreads over it, and the sum gets its answer.</summary>
    public void Paint(Color color)
    {
        IsPainted = true;
        var paint = _drawing.Node.Picture(_painted(color), default, _height, _drawing.SortingOrder + 1);
        paint.Color = Color.White.WithAlpha(0);
        paint.FadeTo(1, PaintSeconds);
        Formula.Show(Formula.Parts.Count - 1);
    }
}
