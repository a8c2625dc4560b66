using static Tovana.Stock.Sewing;

namespace Tovana.Stock;

/// <summary>Clothes to dye and to print on, cut to the size of whoever wears them.</summary>
public static class Garments
{
    /// <summary>How each is cut for somebody.</summary>
    public static IReadOnlyList<Func<Look, Garment>> All { get; } = [Tshirt, Shirt, Dress, Hoodie, Coat, Sweater, Jacket, Windbreaker, Jersey];

    public static Garment Tshirt(Look look) => Sew("T-shirt", look, 14, 46, 0.42f, 8, (p, cut) =>
    {
        var shirt = cut.Body(room: 5, hem: -24, flare: 2);
        Cover(p, shirt);
        p.Within(shirt, p => p.Stroke(Shape.Ellipse(Rect.Around(new(0, cut.Top + 4), new(96, 56))), Yarn, Seam));
    });

    /// <summary>With a collar and a row of buttons.</summary>
    public static Garment Shirt(Look look) => Sew("shirt", look, 16, 42, 0.86f, 7, (p, cut) =>
    {
        Cover(p, cut.Body(room: 5, hem: -34, flare: 4));
        p.Stroke(Shape.Draw(o => o.Move(0, cut.Top - 20).Line(0, -38)), Yarn, Seam);
        foreach (var y in new[] { 66, 38, 10, -16 })
            p.Fill(Shape.Circle(new(11, y), 5.5f), Yarn);
        foreach (var side in new[] { -1, 1 })
        {
            var collar = Shape.Rounded(5, new(0, cut.Top - 22), new(side * 20, cut.Top - 46), new(side * 52, cut.Top - 14), new(side * 44, cut.Top + 8));
            p.Fill(collar, Color.White);
            p.Stroke(collar, Yarn, Seam);
        }
        p.Stroke(Shape.Box(new(-50, 34, 30, 30), 6), Yarn, Seam);
    });

    /// <summary>Narrow in the middle, with a belt and a wide skirt.</summary>
    public static Garment Dress(Look look) => Sew("dress", look, 62, 28, 0.3f, 14, (p, cut) =>
    {
        var (waist, hem) = (cut.Width + 4, -cut.Ground * 0.74f);
        var skirt = Shape.Draw(o => o.Move(-waist + 6, 34).Curve(-waist - 10, 0, -waist - 46, hem).Curve(-waist * 0.75f, hem - 22, -waist * 0.5f, hem - 4).Curve(0, hem - 26, waist * 0.5f, hem - 4)
            .Curve(waist * 0.75f, hem - 22, waist + 46, hem).Curve(waist + 10, 0, waist - 6, 34).Close());
        Cover(p, skirt);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 26, 20).Curve(side * 34, hem / 2, side * 48, hem + 10)), Fold.Darker(0.08f), 5);
        Cover(p, cut.Body(room: 3, hem: 26, flare: -2));
        p.Fill(Craft.Box(0, 26, (waist * 2) - 4, 18, 8), Yarn);
        p.Fill(Shape.Ellipse(Rect.Around(new(-17, 26), new(34, 26))).Add(Shape.Ellipse(Rect.Around(new(17, 26), new(34, 26)))), Yarn);
    });

    /// <summary>Soft and wide, with a hood on the back and a pocket for both hands.</summary>
    public static Garment Hoodie(Look look) => Sew("hoodie", look, 26, 46, 0.94f, 14, (p, cut) =>
    {
        var hood = Shape.Ellipse(Rect.Around(new(0, cut.Top - 8), new((cut.Shoulder * 2) + 62, 74)));
        Cover(p, cut.Body(room: 12, hem: -30, flare: 0));
        Cover(p, hood);
        var pocket = Shape.Rounded(8, new(-30, 40), new(30, 40), new(48, 4), new(48, -14), new(-48, -14), new(-48, 4));
        p.Stroke(pocket, Yarn, Seam);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 16, cut.Top - 40).Curve(side * 20, 74, side * 15, 58)), Yarn, 5);
            p.Fill(Shape.Circle(new(side * 15, 56), 5), Yarn);
        }
        p.Stroke(Shape.Draw(o => o.Move(-cut.Width - 10, -16).Curve(0, -28, cut.Width + 10, -16)), Yarn, Seam);
    });

    /// <summary>Long, with wide lapels and large buttons.</summary>
    public static Garment Coat(Look look) => Sew("coat", look, 32, 26, 0.96f, 13, (p, cut) =>
    {
        var hem = -cut.Ground * 0.72f;
        Cover(p, cut.Body(room: 11, hem, flare: 12));
        p.Stroke(Shape.Draw(o => o.Move(0, 62).Line(0, hem - 8)), Yarn, Seam);
        foreach (var (x, y) in new[] { (-18, 44), (18, 44), (-18, 8), (18, 8) })
            p.Fill(Shape.Circle(new(x, y), 7.5f), Yarn);
        foreach (var side in new[] { -1, 1 })
        {
            var lapel = Shape.Rounded(6, new(0, 62), new(side * 40, 82), new(side * 34, 92), new(side * 56, cut.Top - 18), new(side * 40, cut.Top + 4));
            p.Fill(lapel, Color.White);
            p.Stroke(lapel, Yarn, Seam);
            p.Stroke(Shape.Draw(o => o.Move(side * 40, -12).Line(side * 68, -8)), Yarn, 6);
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
                    p.Stroke(Shape.Draw(o => o.Move(x - 9, y + 9).Line(x, y).Line(x + 9, y + 9)), Yarn, Seam);
            for (var x = -90; x <= 90; x += 12)
                p.Stroke(Shape.Draw(o => o.Move(x, -40).Line(x, -16)), Yarn, 3);
        });
        var collar = Craft.Box(0, cut.Top - 12, 104, 34, 16);
        p.Fill(collar, Color.White);
        p.Stroke(collar, Yarn, Seam);
    });

    /// <summary>Short, with a zip and a band around neck, waist and wrists.</summary>
    public static Garment Jacket(Look look) => Sew("jacket", look, 24, 46, 0.92f, 13, static (p, cut) =>
    {
        var body = cut.Body(room: 11, hem: -18, flare: -6);
        Cover(p, body);
        p.Within(body, p =>
        {
            p.Fill(Craft.Box(0, -14, 260, 26), Yarn);
            for (var x = -96; x <= 96; x += 12)
                p.Fill(Craft.Box(x, -14, 4, 26), Fold);
        });
        p.Stroke(Shape.Draw(o => o.Move(0, cut.Top - 22).Line(0, -4)), Yarn, 7);
        p.Fill(Craft.Box(0, cut.Top - 14, 104, 26, 12), Yarn);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 34, 44).Line(side * 52, 16)), Yarn, 7);
    });

    /// <summary>Thin and wide, with a hood, and a bright band across.</summary>
    public static Garment Windbreaker(Look look) => Sew("windbreaker", look, 28, 44, 0.96f, 16, static (p, cut) =>
    {
        var body = cut.Body(room: 14, hem: -32, flare: 6);
        Cover(p, Shape.Ellipse(Rect.Around(new(0, cut.Top - 6), new((cut.Shoulder * 2) + 66, 78))));
        Cover(p, body);
        p.Within(body, p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-120, 62).Line(0, 40).Line(120, 62)), Yarn, 15);
            p.Stroke(Shape.Draw(static o => o.Move(-120, 40).Line(0, 18).Line(120, 40)), Yarn, Seam);
        });
        p.Stroke(Shape.Draw(o => o.Move(0, cut.Top - 18).Line(0, -40)), Yarn, Seam);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 26, -6).Line(side * 62, -2)), Yarn, 6);
    });

    /// <summary>For playing football, with a large number.</summary>
    public static Garment Jersey(Look look) => Sew("jersey", look, 16, 46, 0.46f, 12, static (p, cut) =>
    {
        var jersey = cut.Body(room: 7, hem: -26, flare: 3);
        Cover(p, jersey);
        p.Within(jersey, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box(side * (cut.Width - 2), 20, 12, 200), Yarn);
            p.Stroke(Shape.Draw(o => o.Move(-34, cut.Top + 6).Line(0, cut.Top - 36).Line(34, cut.Top + 6)), Yarn, 9);
        });
        p.Stroke(Shape.Draw(static o => o.Move(-17, 62).Line(17, 62).Line(-6, 2)), Yarn, 13);
    });
}
