namespace Tovana.Stock;

public static partial class Things
{
    private const float HelmetWidth = 230, HelmetShell = 94, HelmetStrap = 118;

    /// <summary>For whoever rides, skates or skis: <c>friend.Wear(Things.Helmet())</c>. Its strap goes around the chin then, however long the face is.</summary>
    public static Picture Helmet(Color? color = null) => Make(HelmetWidth, HelmetShell + HelmetStrap, p => p.At(0, (HelmetStrap - HelmetShell) / 2, p =>
    {
        ChinStrap(p, HelmetStrap - 16);
        p.Solid(Shape.Draw(static o => o.Move(-102, 8).Curve(-104, 120, 104, 120, 102, 8).Close()), color ?? Colors.Red, 7);
        foreach (var x in new[] { -44, 0, 44 })
            p.Stroke(Shape.Draw(o => o.Move(x * 1.2f, 28).Line(x, 70)), Color.White, 12);
        p.Fill(Craft.Box(0, 10, 210, 16, 8), s_strap);
    }), $"{color}");

    private static readonly Color s_strap = Color.Rgb(0x3A4256);

    /// <summary>Whether this is a helmet, in whatever colour.</summary>
    internal static bool IsHelmet(Picture hat) => hat.Name.StartsWith(nameof(Helmet), StringComparison.Ordinal);

    /// <summary>A helmet without its strap.</summary>
    internal static Picture ShellOf(Picture helmet) => helmet.Part(new(0, HelmetStrap / (HelmetShell + HelmetStrap), 1, HelmetShell / (HelmetShell + HelmetStrap)));

    /// <summary>It hangs so far below the rim, whose middle is the origin.</summary>
    internal static void ChinStrap(Painter p, float length)
    {
        p.Stroke(Shape.Draw(o => o.Move(-88, 4).Curve(-100, -length * 0.66f, -62, -length, 0, -length).Curve(62, -length, 100, -length * 0.66f, 88, 4)), s_strap, 9);
        p.Fill(Craft.Box(0, -length, 34, 18, 6), s_strap);
    }
}
