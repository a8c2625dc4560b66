/*
 * Draws one piece of clothing for a given status, right or spoilt. Draw picks the cut and the
 * ground colour, lays blots and prints inside the cut as the status asks, and finishes with
 * outline and seams. The order of these layers tells what was done first, so a blot over a print
 * means dye on a printed cloth. Coordinates run from the middle of a 250 square, with Y going up.
 */
namespace Tovana.Contents.Coding.C0762;

/// <summary>Clothes as they hang on a line, in each state of the work.</summary>
/// <param name="Type">How it is cut.</param>
/// <param name="Cloth">The colour that it gets.</param>
/// <param name="Motif">What is printed on it.</param>
public sealed record C0762Clothes(ETargetType Type, Color Cloth, Picture Motif)
{
    public const float Size = 250;

    private static readonly Color s_white = Color.Rgb(0xFBF9F5);

    /// <summary>
    /// Only left halves, which Cut mirrors. Each type that is drawn needs an entry here, or the
    /// lookup in Draw throws.
    /// </summary>
    private static readonly Dictionary<ETargetType, Shape> s_cuts = new()
    {
        [ETargetType.Tshirt] = Cut((-36, 112), (-74, 104), (-120, 46), (-86, 14), (-66, 40), (-68, -108)),
        [ETargetType.Shirt] = Cut((-34, 112), (-72, 104), (-116, -52), (-82, -62), (-64, 24), (-66, -108)),
        [ETargetType.Hoodie] = Cut((-40, 112), (-78, 102), (-120, -60), (-80, -72), (-72, 14), (-74, -108)),
        [ETargetType.Pants] = Cut((-66, 112), (-70, 60), (-88, -112), (-22, -112), (-3, 34)),
    };

    /// <summary>Where pictures are printed, and how large.</summary>
    private (Vector2 At, float Size)[] Places => Type == ETargetType.Pants ? [(new(-44, -34), 66), (new(44, -34), 66)] : [(new(0, -6), 112)];

    /// <summary>
    /// The name is put together from all that the look depends on: type, cloth, motif and status.
    /// </summary>
    public Picture Draw(ETargetStatus status) => Picture.Draw($"{Type} {Cloth} {Motif} {status}", Size, Size, p =>
    {
        // These two are the states without dye, so the cloth is still white; all others show the
        // dyed colour.
        var (cut, color) = (s_cuts[Type], status is ETargetStatus.None or ETargetStatus.PrintOnEmpty ? s_white : Cloth);
        p.Solid(cut, color, 7);
        p.Within(cut, p =>
        {
            if (status == ETargetStatus.DyeOnDyed)
                Blots(p, Cloth.Darker(0.42f), 0.85f);
            // The first print comes before the blots and the second print, which have to lie over
            // it.
            if (status is ETargetStatus.Print or ETargetStatus.DyeOnPrinting or ETargetStatus.PrintOnPrinting)
                Print(p, default, 0);
            if (status == ETargetStatus.DyeOnPrinting)
                Blots(p, Cloth.Darker(0.22f), 0.62f);
            // Shifted and turned, so that both prints can be seen.
            if (status == ETargetStatus.PrintOnPrinting)
                Print(p, new(26, 20), 35);
            if (status == ETargetStatus.PrintOnEmpty)
                p.Faded(0.35f, Run);
        });
        // Drawn after the inside, so that blots and prints don't cover the edge or the seams.
        p.Stroke(cut, color.Darker(0.2f), 4);
        Sew(p, color);
    });

    /// <summary>Left half of a cut, from the collar down; the right one is the same.</summary>
    private static Shape Cut(params (float X, float Y)[] left) =>
        Shape.Rounded(9, [.. left.Select(static at => new Vector2(at.X, at.Y)), .. left.Reverse().Select(static at => new Vector2(-at.X, at.Y))]);

    private void Print(Painter p, Vector2 aside, float turn)
    {
        // The longer side of the motif is fitted to the place and the proportions stay: 200 by 100
        // in a place of 112 is scaled by 0.56 to 112 by 56. On pants this happens once for each
        // leg.
        foreach (var (at, size) in Places)
            p.At(Craft.Turned(at.X + aside.X, at.Y + aside.Y, turn), p => p.Draw(Motif, Rect.Around(default, Motif.Size * (size / MathF.Max(Motif.Size.X, Motif.Size.Y)))));
    }

    /// <summary>White cloth doesn't hold a print: it runs down.</summary>
    private void Run(Painter p)
    {
        // From the lowest copy up: (6, -51), (0, -34), (6, -17) and last (0, 0), so the print in
        // its proper place lies on top of its trail.
        for (var i = 3; i >= 0; i--)
            Print(p, new(i % 2 * 6, -i * 17), 0);
    }

    private static void Blots(Painter p, Color color, float strength)
    {
        // Each entry is a middle and a size. A strip 18 wide runs down from each blot, from 10
        // below the middle to size + 30 below it: for (-52, 70, 44) from 60 down to -4. Some blots
        // reach past the cloth, so Draw calls this inside the cut.
        foreach (var (x, y, size) in new[] { (-52f, 70f, 44f), (40, 84, 36), (6, 24, 52), (-60, -30, 40), (58, -20, 44), (-8, -78, 48), (100, 20, 30), (-100, 10, 32) })
        {
            p.Fill(Shape.Circle(new(x, y), size), color.WithAlpha(strength));
            p.Fill(Shape.Box(new(x - 9, y - size - 30, 18, size + 20), 9), color.WithAlpha(strength));
        }
    }

    /// <summary>Seams, buttons and pockets.</summary>
    private void Sew(Painter p, Color color)
    {
        // Taken from the colour that Draw chose, so undyed clothes get seams in a darker white.
        var seam = color.Darker(0.24f);
        switch (Type)
        {
            case ETargetType.Tshirt:
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 112), new(66, 36))), seam);
                break;
            case ETargetType.Shirt:
                p.Fill(Craft.Box(0, -4, 4, 204), seam);
                // The gap leaves room for the motif, which can reach from 50 down to -62.
                foreach (var y in new[] { 62, -66, -92 })
                    p.Fill(Shape.Circle(new(10, y), 5), seam);
                // Side mirrors the collar: one half for -1 and one for 1.
                foreach (var side in new[] { -1, 1 })
                    p.Solid(Shape.Rounded(4, new(0, 90), new(side * 18, 68), new(side * 48, 102), new(side * 36, 118)), color.Lighter(0.25f), 4);
                break;
            case ETargetType.Hoodie:
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 104), new(112, 40))), seam);
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 108), new(84, 26))), seam.Darker(0.2f));
                p.Stroke(Shape.Rounded(8, new(-34, -56), new(34, -56), new(52, -88), new(52, -98), new(-52, -98), new(-52, -88)), seam, 4);
                foreach (var x in new[] { -16, 16 })
                    p.Fill(Craft.Box(x, 66, 5, 40, 2), color.Lighter(0.5f));
                break;
            case ETargetType.Pants:
                p.Fill(Craft.Box(0, 102, 136, 18, 6), seam);
                p.Fill(Shape.Circle(new(0, 102), 6), Colors.Yellow);
                p.Fill(Craft.Box(0, 66, 4, 52), seam);
                foreach (var side in new[] { -1, 1 })
                    p.Stroke(Shape.Draw(o => o.Move(side * 34, 92).Curve(side * 38, 66, side * 68, 62)), seam, 4);
                break;
        }
    }
}
