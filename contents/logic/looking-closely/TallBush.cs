namespace Tovana.Contents.Logic.Looking;

/// <summary>A bush so high that a horse can hide behind it.</summary>
internal static class TallBush
{
    public const float Width = 480, Height = 440;

    private static readonly (float X, float Y, float Size)[] s_tufts =
        [(-130, 60, 92), (130, 60, 92), (0, 116, 100), (-146, -50, 90), (146, -50, 90), (0, 10, 130), (-130, -140, 84), (130, -140, 84), (0, -110, 112)];

    public static Picture Draw(Color leaves) => Picture.Draw($"tall bush {leaves}", Width, Height, p =>
    {
        foreach (var (i, (x, y, size)) in s_tufts.Index())
        {
            p.Solid(Shape.Circle(new(x, y), size), leaves.Lighter(i % 3 * 0.05f), 14);
            p.Stroke(Shape.Draw(o => o.Move(x - (size * 0.5f), y + (size * 0.35f)).Curve(x - (size * 0.2f), y + (size * 0.75f), x + (size * 0.2f), y + (size * 0.62f))), leaves.Lighter(0.22f), 9);
        }
        foreach (var (x, y) in new[] { (-90, -20), (60, 70), (110, -90), (-40, -130), (-20, 150) })
            p.Fill(Shape.Circle(new(x, y), 11), Colors.Red);
    });
}
