namespace Tovana.Contents.Exp.E0261;

/// <summary>High grass in which small things hide.</summary>
internal static class E0261_Grass
{
    private const int Blades = 15;

    public static Picture Picture { get; } = Picture.Draw("high grass", 220, 110, static p =>
    {
        var green = Color.Rgb(0x5DA83E);
        for (var i = 0; i < Blades; i++)
        {
            var (x, lean, height) = ((i - (Blades / 2)) * 13f, (i * 7 % 5 * 7) - 14f, 44 + (i * 5 % 7 * 7f));
            p.Fill(Shape.Draw(o => o.Move(x - 11, -50).Curve(x - 8, -20, x + (lean / 2), height - 70, x + lean, height - 50).Curve(x + 8, height - 80, x + 11, -20, x + 11, -50).Close()), i % 2 == 0 ? green : green.Lighter(0.18f));
        }
        foreach (var (x, y, color) in new[] { (-62f, -4f, Colors.Pink), (48, 4, Color.White) })
        {
            for (var petal = 0; petal < 5; petal++)
            {
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
                p.Fill(Shape.Circle(new(x + (cos * 9), y + (sin * 9)), 8), color);
            }
            p.Fill(Shape.Circle(new(x, y), 6), Colors.Yellow);
        }
    });
}
