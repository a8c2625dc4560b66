namespace Tovana.Contents.Math.Asking;

/// <summary>A table with a cloth along the bottom of the screen.</summary>
public static class LongTable
{
    /// <summary>Its edge: what stands at it is a little lower.</summary>
    public const float Top = -210;

    public static void Add(Node stage, Color cloth, int order)
    {
        var table = Draw(cloth);
        stage.Picture(table, new(0, -540 + (table.Size.Y / 2)), table.Size.Y, order);
    }

    public static Picture Draw(Color cloth) => Picture.Draw($"long table {cloth}", 2400, 330, p =>
    {
        p.Fill(Shape.Box(new(-1200, -165, 2400, 330)), cloth.Lighter(0.35f));
        p.Fill(Shape.Box(new(-1200, -165, 2400, 62)), cloth);
        for (var x = -1170; x < 1200; x += 60)
            p.Fill(Shape.Circle(new(x, -103), 30), cloth);
    });
}
