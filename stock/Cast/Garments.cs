namespace Tovana.Stock;

/// <summary>Clothes to dye and to print on, cut to the size of whoever wears them.</summary>
public static class Garments
{
    private const float Seam = 3.5f;

    private static readonly Color s_seam = Color.Rgb(0x5F5570), s_fold = Color.Rgb(0xE4E2EC);

    /// <summary>How each is cut for somebody.</summary>
    public static IReadOnlyList<Func<Look, Garment>> All { get; } = [Tshirt, Shirt, Dress, Hoodie, Coat, Sweater];

    public static Garment Tshirt(Look look) => Sew("T-shirt", look, 14, 46, 0.42f, 8, (p, cut) =>
    {
        var shirt = cut.Body(room: 5, hem: -24, flare: 2);
        Cover(p, shirt);
        p.Within(shirt, p => p.Stroke(Shape.Ellipse(Rect.Around(new(0, cut.Top + 4), new(96, 56))), s_seam, Seam));
    });

    /// <summary>With a collar and a row of buttons.</summary>
    public static Garment Shirt(Look look) => Sew("shirt", look, 16, 42, 0.86f, 7, (p, cut) =>
    {
        Cover(p, cut.Body(room: 5, hem: -34, flare: 4));
        p.Stroke(Shape.Draw(o => o.Move(0, cut.Top - 20).Line(0, -38)), s_seam, Seam);
        foreach (var y in new[] { 66, 38, 10, -16 })
            p.Fill(Shape.Circle(new(11, y), 5.5f), s_seam);
        foreach (var side in new[] { -1, 1 })
        {
            var collar = Shape.Rounded(5, new(0, cut.Top - 22), new(side * 20, cut.Top - 46), new(side * 52, cut.Top - 14), new(side * 44, cut.Top + 8));
            p.Fill(collar, Color.White);
            p.Stroke(collar, s_seam, Seam);
        }
        p.Stroke(Shape.Box(new(-50, 34, 30, 30), 6), s_seam, Seam);
    });

    /// <summary>Narrow in the middle, with a belt and a wide skirt.</summary>
    public static Garment Dress(Look look) => Sew("dress", look, 62, 28, 0.3f, 14, (p, cut) =>
    {
        var (waist, hem) = (cut.Width + 4, -cut.Ground * 0.74f);
        var skirt = Shape.Draw(o => o.Move(-waist + 6, 34).Curve(-waist - 10, 0, -waist - 46, hem).Curve(-waist * 0.75f, hem - 22, -waist * 0.5f, hem - 4).Curve(0, hem - 26, waist * 0.5f, hem - 4)
            .Curve(waist * 0.75f, hem - 22, waist + 46, hem).Curve(waist + 10, 0, waist - 6, 34).Close());
        Cover(p, skirt);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 26, 20).Curve(side * 34, hem / 2, side * 48, hem + 10)), s_fold.Darker(0.08f), 5);
        Cover(p, cut.Body(room: 3, hem: 26, flare: -2));
        p.Fill(Craft.Box(0, 26, (waist * 2) - 4, 18, 8), s_seam);
        p.Fill(Shape.Ellipse(Rect.Around(new(-17, 26), new(34, 26))).Add(Shape.Ellipse(Rect.Around(new(17, 26), new(34, 26)))), s_seam);
    });

    /// <summary>Soft and wide, with a hood on the back and a pocket for both hands.</summary>
    public static Garment Hoodie(Look look) => Sew("hoodie", look, 26, 46, 0.94f, 14, (p, cut) =>
    {
        var hood = Shape.Ellipse(Rect.Around(new(0, cut.Top - 8), new((cut.Shoulder * 2) + 62, 74)));
        Cover(p, cut.Body(room: 12, hem: -30, flare: 0));
        Cover(p, hood);
        var pocket = Shape.Rounded(8, new(-30, 40), new(30, 40), new(48, 4), new(48, -14), new(-48, -14), new(-48, 4));
        p.Stroke(pocket, s_seam, Seam);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 16, cut.Top - 40).Curve(side * 20, 74, side * 15, 58)), s_seam, 5);
            p.Fill(Shape.Circle(new(side * 15, 56), 5), s_seam);
        }
        p.Stroke(Shape.Draw(o => o.Move(-cut.Width - 10, -16).Curve(0, -28, cut.Width + 10, -16)), s_seam, Seam);
    });

    /// <summary>Long, with wide lapels and large buttons.</summary>
    public static Garment Coat(Look look) => Sew("coat", look, 32, 26, 0.96f, 13, (p, cut) =>
    {
        var hem = -cut.Ground * 0.72f;
        Cover(p, cut.Body(room: 11, hem, flare: 12));
        p.Stroke(Shape.Draw(o => o.Move(0, 62).Line(0, hem - 8)), s_seam, Seam);
        foreach (var (x, y) in new[] { (-18, 44), (18, 44), (-18, 8), (18, 8) })
            p.Fill(Shape.Circle(new(x, y), 7.5f), s_seam);
        foreach (var side in new[] { -1, 1 })
        {
            var lapel = Shape.Rounded(6, new(0, 62), new(side * 40, 82), new(side * 34, 92), new(side * 56, cut.Top - 18), new(side * 40, cut.Top + 4));
            p.Fill(lapel, Color.White);
            p.Stroke(lapel, s_seam, Seam);
            p.Stroke(Shape.Draw(o => o.Move(side * 40, -12).Line(side * 68, -8)), s_seam, 6);
        }
    });

    /// <summary>Knitted, with a high collar and plaits.</summary>
    public static Garment Sweater(Look look) => Sew("sweater", look, 20, 46, 0.92f, 10, (p, cut) =>
    {
        var body = cut.Body(room: 8, hem: -26, flare: 0);
        Cover(p, body);
        p.Within(body, p =>
        {
            foreach (var x in new[] { -44, 0, 44 })
                for (var y = -6; y < 84; y += 18)
                    p.Stroke(Shape.Draw(o => o.Move(x - 9, y + 9).Line(x, y).Line(x + 9, y + 9)), s_seam, Seam);
            for (var x = -90; x <= 90; x += 12)
                p.Stroke(Shape.Draw(o => o.Move(x, -40).Line(x, -16)), s_seam, 3);
        });
        var collar = Craft.Box(0, cut.Top - 12, 104, 34, 16);
        p.Fill(collar, Color.White);
        p.Stroke(collar, s_seam, Seam);
    });

    /// <summary>White cloth with a shade along its edge.</summary>
    private static void Cover(Painter p, Shape shape)
    {
        p.Fill(shape, Color.White);
        p.Stroke(shape, s_fold, 6);
    }

    /// <summary>The cloth is square, as a painting is, so that the middle of both is the same.</summary>
    private static Garment Sew(string name, Look look, float room, float middle, float sleeveLength, float sleeveRoom, Action<Painter, Cut> draw)
    {
        var cut = new Cut(look.Build.BellyWidth, look.Build.ShoulderWidth, look.Build.Neck + 16, look.Build.HipHeight);
        var size = (cut.Width + room) * 2;
        return new(BodyParts.Part($"{name} of {look.Name}", size, size, new(0.5f, 0.5f - (middle / size)), p => draw(p, cut)), sleeveLength, sleeveRoom, look.Build.Shoulder);
    }

    /// <summary>The measures of who wears it, seen from the hip.</summary>
    private readonly record struct Cut(float Width, float Shoulder, float Top, float Ground)
    {
        /// <summary>From the shoulders down to the hem.</summary>
        public Shape Body(float room, float hem, float flare)
        {
            var (top, side, shoulder) = (Top, Width + room, Shoulder + room);
            return Shape.Draw(o => o.Move(0, top)
                .Curve(shoulder * 0.8f, top, shoulder + 6, top - 18, shoulder + 12, top - 42)
                .Curve(side, 64, side + 2, 40, side, 24)
                .Line(side + flare, hem).Curve(0, hem - 14, -side - flare, hem).Line(-side, 24)
                .Curve(-side - 2, 40, -side, 64, -shoulder - 12, top - 42)
                .Curve(-shoulder - 6, top - 18, -shoulder * 0.8f, top, 0, top).Close());
        }
    }
}
