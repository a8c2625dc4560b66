/*
 * Draws the pictures for counting under the sea. The pearl has a fixed size, while shell, bubble
 * and chest are drawn for the size of the room they must hold, with a margin around it for
 * whatever sticks out. Shapes are laid from back to front around the middle of the picture, with y
 * growing upwards.
 */
namespace Tovana.Contents.Math.MO661.Scripts;

/// <summary>What is counted under the sea: pearls in shells, and a chest for all of them.</summary>
internal static class Treasures
{
    /// <summary>
    /// Bump is the margin on each side of a shell for its scalloped rim. Lid is the height of the
    /// chest's lid, and it is added twice to the picture's height because the lid rises above a
    /// drawing that stays centred.
    /// </summary>
    private const float Bump = 44, Lid = 64;

    public static Picture Pearl { get; } = Picture.Draw("pearl", 100, 100, static p =>
    {
        // The lighter circle sits 3 higher and is 1 smaller, so the darker one shows as a rim at
        // the bottom.
        p.Fill(Shape.Circle(new(0, -2), 46), Color.Rgb(0xC9A9CF));
        p.Fill(Shape.Circle(new(0, 1), 45), Color.Rgb(0xF8E9F6));
        p.Fill(Shape.Circle(new(-5, 6), 36), Color.Rgb(0xFFF8FD));
        p.Fill(Shape.Ellipse(new(-26, 12, 24, 16)), Color.White);
        p.Stroke(Shape.Draw(static o => o.Move(14, -30).Curve(32, -20, 34, 2)), Color.Rgb(0xD9C0E4), 6);
    });

    /// <summary>An open shell with room for pearls: a fan above its hinge.</summary>
    public static Func<Vector2, Picture> Shell(Color color) => size => Picture.Draw($"shell {size} {color}", size.X + (2 * Bump), size.Y + (2 * Bump), p =>
    {
        var (left, top, bottom) = (-size.X / 2, (size.Y / 2) - 10, -(size.Y / 2) - 6);
        // Bumps are about 74 wide and are then stretched to fit: a width of 300 gives 4 bumps of
        // 75. The width must be above 37, or the count is 0 and the next line divides by it.
        var count = (int)MathF.Round(size.X / 74);
        var step = size.X / count;
        var shell = Shape.Soft(new(left - 22, top), new(-left + 22, top), new(-left + 26, 0), new(-left - 30, bottom), new(left + 30, bottom), new(left - 26, 0))
            .Add(Craft.Box(0, 0, size.X + 20, size.Y, 56));
        // A radius of 0.58 steps is more than half a step, so neighbouring bumps overlap and leave
        // no gaps in the rim.
        for (var i = 0; i < count; i++)
            shell = shell.Add(Shape.Circle(new(left + ((i + 0.5f) * step), top + 8), step * 0.58f));
        var hinge = Craft.Box(0, bottom, 150, 58, 24);
        p.Lift(shell.Add(hinge));
        // The hinge comes before the shell, which then covers its upper part.
        p.Solid(hinge, color.Darker(0.12f), 10);
        p.Solid(shell, color, 10);
        // Its ribs run from the rim together to the hinge, below whatever lies in it.
        p.Within(shell, p =>
        {
            // One rib more than there are bumps, as both edges count. The factor 0.35 draws the
            // lower ends together: at a width of 300 the outer rib runs from -150 to about -52.
            for (var i = 0; i <= count; i++)
                p.Stroke(Shape.Draw(o => o.Move(left + (i * step), top + 44).Line((left + (i * step)) * 0.35f, bottom - 30)), color.Darker(0.16f), 8);
        });
    });

    /// <summary>A bubble in which some pearls float.</summary>
    public static Picture Bubble(Vector2 size) => Picture.Draw($"bubble {size}", size.X + 8, size.Y + 8, p =>
    {
        // Corners of half the height turn the box into a pill.
        var bubble = Craft.Box(0, 0, size.X, size.Y, size.Y / 2);
        p.Fill(bubble, Color.Rgb(0x2B6FB0, 0.4f));
        p.Stroke(bubble, Color.White.WithAlpha(0.75f), 5);
        p.Fill(Craft.Box(-size.X * 0.12f, (size.Y / 2) - 16, size.X * 0.4f, 9, 4), Color.White.WithAlpha(0.6f));
    });

    /// <summary>An open treasure chest; its lid leans back behind it.</summary>
    public static Picture Chest(Vector2 size) => Picture.Draw($"chest {size}", size.X + 60, size.Y + 60 + (2 * Lid), p =>
    {
        var (wood, gold) = (Color.Rgb(0x9A5B33), Color.Rgb(0xFFC53D));
        var chest = Craft.Box(0, 0, size.X + 24, size.Y + 24, 24);
        var (half, hinge) = ((size.X / 2) + 4, size.Y / 2);
        // The flat top runs between the two rounded corners of 70 each, so the chest must be wider
        // than 132 for them not to cross.
        var lid = Shape.Draw(o => o.Move(-half, hinge).Curve(-half, hinge + Lid, -half + 70, hinge + Lid).Line(half - 70, hinge + Lid).Curve(half, hinge + Lid, half, hinge).Close());
        p.Lift(lid.Add(chest));
        p.Solid(lid, wood.Sunny(0.12f), 8);
        p.Within(lid, p =>
        {
            foreach (var x in new[] { -1, 1 })
                p.Fill(Craft.Box(x * size.X / 5, hinge + (Lid / 2), 30, Lid + 20), gold);
        });
        p.Solid(chest, wood, 12);
        // Both layers end at the same lower edge, but the lighter one is 8 shorter at the top,
        // which leaves a dark strip below the rim.
        p.Fill(Craft.Box(0, 2, size.X - 6, size.Y - 6, 14), Color.Rgb(0x5B3A73));
        p.Fill(Craft.Box(0, -2, size.X - 6, size.Y - 14, 14), Color.Rgb(0x74508F));
        foreach (var x in new[] { -1, 1 })
        {
            foreach (var y in new[] { -1, 1 })
                p.Solid(Craft.Box(x * (size.X / 2), y * (size.Y / 2), 46, 46, 12), gold, 6);
            // Same x as the bands on the lid, so each band seems to run on into its fitting over
            // the seam.
            p.Solid(Craft.Box(x * size.X / 5, (size.Y / 2) + 3, 26, 22, 6), gold, 5);
        }
        p.Solid(Craft.Box(0, -(size.Y / 2) - 4, 74, 38, 10), gold, 6);
        p.Fill(Shape.Circle(new(0, -(size.Y / 2) - 1), 8), wood.Darker(0.4f));
    });
}
