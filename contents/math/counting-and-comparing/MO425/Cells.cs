namespace Tovana.Contents.Math.MO425;

/// <summary>Squares that hang together, each given by its column and its row, from the lower left.</summary>
public sealed record Cells(params (int X, int Y)[] All)
{
    public const float Size = 150;

    private const float Round = 20;

    public Vector2 Middle => new Vector2(All.Min(static cell => cell.X) + All.Max(static cell => cell.X) + 1, All.Min(static cell => cell.Y) + All.Max(static cell => cell.Y) + 1) * Size / 2;

    private Vector2 Span => new Vector2(All.Max(static cell => cell.X) - All.Min(static cell => cell.X) + 1, All.Max(static cell => cell.Y) - All.Min(static cell => cell.Y) + 1) * Size;

    public Cells Move(int x, int y) => new([.. All.Select(cell => (cell.X + x, cell.Y + y))]);

    /// <summary>Whether it would cover these squares, wherever they lie.</summary>
    public bool HasShapeOf((int X, int Y)[] squares) => squares.Length == All.Length && FromCorner(All).SetEquals(FromCorner(squares));

    /// <summary>The squares as blocks of one colour, seen from their middle.</summary>
    public Picture Blocks(Color color) => Draw($"blocks {color}", (p, at) =>
    {
        p.Solid(Shape.Box(Rect.Around(at, new(Size - 6)), Round), color, 10);
        p.Fill(Shape.Box(Rect.Around(at + new Vector2(0, 4), new(Size - 44)), Round * 0.6f), color.Lighter(0.3f));
    });

    /// <summary>What these squares show of a picture in the middle of the whole.</summary>
    public Picture Part(Picture picture, Cells whole, float size) => Draw($"part of {picture.Name} {string.Join(' ', whole.All)}", (p, at) =>
        p.Within(Shape.Box(Rect.Around(at, new(Size)), 2), p =>
        {
            p.Fill(Shape.Box(Rect.Around(at, new(Size))), Color.Rgb(0xFFF4D6));
            p.Draw(picture, Rect.Around(whole.Middle - Middle, new(MathF.Min(whole.Span.X, whole.Span.Y) * size)));
        }));

    private static HashSet<(int, int)> FromCorner((int X, int Y)[] squares)
    {
        var (left, bottom) = (squares.Min(static square => square.X), squares.Min(static square => square.Y));
        return [.. squares.Select(square => (square.X - left, square.Y - bottom))];
    }

    private Picture Draw(string name, Action<Painter, Vector2> draw) => Picture.Draw($"{name} {string.Join(' ', All)}", Span.X + 20, Span.Y + 20, p =>
    {
        foreach (var (x, y) in All)
            draw(p, (new Vector2(x + 0.5f, y + 0.5f) * Size) - Middle);
    });
}
