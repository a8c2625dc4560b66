namespace Tovana.Stock;

/// <summary>Draws the bodies of animals on four legs.</summary>
internal static class BeastParts
{
    /// <summary>The origin is the hip.</summary>
    public static Attachment Trunk(Beast beast)
    {
        var (r, d) = (beast.Radius, beast.Back);
        var trunk = beast.IsWoolly ? Wool(r, d) : Shape.Draw(o => o.Move(0, r)
            .Curve(d * 0.3f, r * 0.9f, d * 0.7f, r * 0.9f, d, r * 0.98f)
            .Curve(d + (r * 1.25f), r, d + (r * 1.25f), -r, d, -r)
            .Curve(d * 0.7f, -r * 0.88f, d * 0.3f, -r * 0.88f, 0, -r * 0.96f)
            .Curve(-r * 1.3f, -r, -r * 1.3f, r, 0, r).Close());
        var size = new Vector2(d + (r * 4), r * 4);
        return BodyParts.Part(Rigs.Body, size.X, size.Y, new(r * 2 / size.X, 0.5f), p =>
        {
            p.Fill(trunk, beast.Coat);
            p.Within(trunk, p =>
            {
                p.Fill(Shape.Ellipse(new(-r * 0.5f, -r * 1.75f, d + (r * 1.1f), r * 1.25f)), beast.Belly);
                Mark(p, beast);
                SpottedAnimals.DrawOnCoat(p, beast.CountedSpots, r, beast.MarkColor);
            });
        });
    }

    /// <summary>In two rows, the tallest in the middle of the back.</summary>
    public static Attachment Plates(Beast beast, Color color) => BodyParts.Part("plates", beast.Length * 2, beast.Height * 4, new(0.5f, 0.5f), p =>
    {
        var (r, d) = (beast.Radius, beast.Back);
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 4 - row; i++)
            {
                var along = (i + (row * 0.5f)) / 3;
                var (height, lean) = (r * (1.25f - (1.9f * (along - 0.5f) * (along - 0.5f))), (0.5f - along) * 0.9f);
                p.At(Matrix3x2.CreateRotation(lean) * Matrix3x2.CreateTranslation((along * (d + (r * 0.9f))) - (r * 0.5f), r * (0.62f + (0.3f * (1 - (4 * (along - 0.5f) * (along - 0.5f)))))), p =>
                    p.Fill(Shape.Rounded(9, new(0, height), new(r * 0.4f, height * 0.46f), new(r * 0.2f, -r * 0.2f), new(-r * 0.2f, -r * 0.2f), new(-r * 0.4f, height * 0.46f)), row == 0 ? color.Darker(0.14f) : color));
            }
    });

    /// <summary>A shield over all of the back, with rows of knobs, and thorns along its edge.</summary>
    public static Attachment Armour(Beast beast, Color color) => BodyParts.Part("armour", beast.Length * 2, beast.Height * 4, new(0.5f, 0.5f), p =>
    {
        var (r, d) = (beast.Radius, beast.Back);
        for (var i = 0; i < 7; i++)
        {
            var x = (-r * 0.9f) + (i * (d + (r * 1.9f)) / 6);
            p.Fill(Shape.Rounded(4, new(x - (r * 0.2f), r * 0.12f), new(x - (r * 0.12f), -r * 0.34f), new(x + (r * 0.2f), r * 0.12f)), Color.Rgb(0xFFF1D6));
        }
        var shield = Shape.Draw(o => o.Move(-r * 1.16f, 0).Curve(-r * 1.1f, r * 1.3f, d * 0.2f, r * 1.28f, d * 0.5f, r * 1.28f)
            .Curve(d, r * 1.28f, d + (r * 1.1f), r * 1.1f, d + (r * 1.14f), 0).Curve(d * 0.7f, -r * 0.2f, d * 0.3f, -r * 0.2f, -r * 1.16f, 0).Close());
        p.Solid(shield, color, 10);
        p.Within(shield, p =>
        {
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 7; i++)
                {
                    var at = new Vector2((-r * 0.86f) + ((i + (row % 2 * 0.5f)) * (d + (r * 1.8f)) / 6), r * (0.22f + (row * 0.38f)));
                    p.Fill(Shape.Circle(at, r * 0.15f), color.Darker(0.17f));
                    p.Fill(Shape.Circle(at + new Vector2(0, r * 0.04f), r * 0.12f), color.Lighter(0.35f));
                }
        });
    });

    /// <summary>Falls over the legs, and ends in locks.</summary>
    public static Attachment Hair(Beast beast) => BodyParts.Part("hair", beast.Length * 2, beast.Height * 4, new(0.5f, 0.5f), p =>
    {
        var (r, left, right, low) = (beast.Radius, -beast.Radius * 0.92f, beast.Back + (beast.Radius * 0.86f), -beast.Radius - 14);
        const int Locks = 7;
        var step = (right - left) / Locks;
        for (var i = 0; i < Locks; i++)
        {
            var x = left + (i * step);
            p.Fill(Shape.Draw(o => o.Move(x - 4, r * 0.1f).Curve(x - 6, low * 0.6f, x + (step * 0.3f), low, x + (step * 0.5f), low - (i % 2 * 8)).Curve(x + (step * 0.8f), low, x + step + 6, low * 0.6f, x + step + 4, r * 0.1f).Close()), beast.Coat.Darker(i % 2 == 0 ? 0.02f : 0.06f));
        }
        p.Fill(Shape.Ellipse(new(left, -r * 0.35f, right - left, r * 0.9f)), beast.Coat);
    });

    public static Limb Leg(Beast beast, float shade) => new(beast.LegWidth, beast.Legs + (beast.Radius * 0.7f) - 10, beast.LegColor.Darker(shade)) { Bend = new(1, 0) };

    public static Limb Neck(Beast beast, Color color) => new(beast.NeckWidth, 1, color);

    /// <summary>The origin is the ankle.</summary>
    public static Attachment Foot(Beast beast, float shade) => BodyParts.Part("foot", 100, 70, new(0.5f, 0.5f), p =>
    {
        var (width, ground, color) = (beast.LegWidth * 0.5f, -beast.Ankle, beast.Feet.Darker(shade));
        if (beast.HasHooves)
            p.Fill(Shape.Rounded(5, new(-width, 8), new(width, 8), new(width + 4, ground), new(-width - 2, ground)), color);
        else
            p.Fill(Shape.Draw(o => o.Move(-width, 4).Curve(-width - 4, ground, 0, ground).Curve(width + 16, ground, width + 9, 0).Curve(width + 2, 10, 0, 9).Curve(-width, 10, -width, 4).Close()), color);
    });

    public static Attachment Shadow(Beast beast) => BodyParts.Part("shadow", beast.Length + 60, 40, new(0.5f, 0.5f), p =>
        p.Fill(Shape.Ellipse(Rect.Around(new(8, 0), new(beast.Length + 16, 26))), Color.Rgb(0x3A2B3C, 0.15f)));

    private static Shape Wool(float r, float d)
    {
        var wool = Shape.Box(new(-r * 0.7f, -r * 0.8f, d + (r * 1.4f), r * 1.6f), r * 0.8f);
        var (center, reach) = (new Vector2(d / 2, 0), new Vector2((d / 2) + (r * 0.72f), r * 0.66f));
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13);
            wool = wool.Add(Shape.Circle(center + (reach * new Vector2(cos, sin)), r * 0.4f));
        }
        return wool;
    }

    private static void Mark(Painter p, Beast beast)
    {
        var (r, d, color) = (beast.Radius, beast.Back, beast.MarkColor);
        switch (beast.Marks)
        {
            case Marks.Spots:
                foreach (var (x, y, size) in new[] { (-0.1f, 0.7f, 0.62f), (0.52f, 0.2f, 0.5f), (0.92f, 0.9f, 0.5f), (-0.34f, -0.1f, 0.3f) })
                    p.Fill(Blot(new(x * d, y * r), size * r), color);
                break;
            case Marks.Dots:
                for (var i = 0; i < 9; i++)
                    p.Fill(Shape.Circle(new(((i % 5 * 0.28f) - 0.1f + (i / 5 * 0.14f)) * d, (0.62f - (i / 5 * 0.55f)) * r), r * 0.12f), color);
                break;
            case Marks.Stripes:
                for (var i = 0; i < 5; i++)
                    p.Fill(Shape.Draw(o =>
                    {
                        var x = ((i * 0.3f) - 0.22f) * d;
                        o.Move(x - (r * 0.13f), r * 1.1f).Curve(x + (r * 0.02f), r * 0.4f, x + (r * 0.1f), r * (i % 2 == 0 ? -0.1f : 0.2f)).Curve(x + (r * 0.2f), r * 0.5f, x + (r * 0.17f), r * 1.1f).Close();
                    }), color);
                break;
            case Marks.Freckles:
                foreach (var (x, y, size) in new[] { (-0.3f, 0.5f, 0.16f), (-0.04f, 0.8f, 0.11f), (0.14f, 0.36f, 0.17f), (0.4f, 0.72f, 0.14f), (0.62f, 0.28f, 0.12f), (0.84f, 0.66f, 0.17f), (-0.12f, 0.02f, 0.12f), (0.38f, -0.04f, 0.15f), (0.86f, 0.02f, 0.13f), (1.12f, 0.3f, 0.12f), (0.14f, -0.34f, 0.1f), (0.64f, -0.4f, 0.12f) })
                    p.Fill(Blot(new(x * d, y * r), size * r), color);
                break;
            case Marks.Saddle:
                p.Fill(Shape.Ellipse(new(d * 0.05f, r * 0.1f, d * 0.8f, r * 1.6f)), color);
                break;
        }
    }

    /// <summary>A patch without corners, a little different at each place.</summary>
    private static Shape Blot(Vector2 center, float size) => Shape.Soft([.. Enumerable.Range(0, 7).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
        return center + (new Vector2(cos, sin) * size * (1 + (0.28f * MathF.Sin((i * 2.4f) + center.X))));
    })]);
}
