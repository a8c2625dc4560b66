namespace Tovana.Stock;

/// <summary>
/// The trees that a child can plant. Those that wait for blossoms, leaves or fruit are pale or bare, so that one sees what hangs in them.
/// </summary>
public static class Trees
{
    private const float Margin = 12;

    private static readonly Color s_cherry = Color.Rgb(0xFAD3DE), s_magnolia = Color.Rgb(0xDCC8F0), s_forsythia = Color.Rgb(0xF6E58E), s_maple = Color.Rgb(0xF3B36B);

    public static Tree Cherry { get; } = Leafy("cherry tree", Season.Spring, s_cherry, Palette.Bark,
        (-112, 232, 88), (112, 238, 86), (0, 216, 92), (-62, 330, 100), (66, 334, 96), (0, 396, 84));

    /// <summary>A low cherry tree with wide branches.</summary>
    public static Tree WideCherry { get; } = Leafy("wide cherry tree", Season.Spring, s_cherry.Lighter(0.35f), Palette.Bark,
        (-158, 204, 72), (158, 206, 70), (-78, 250, 92), (80, 254, 90), (0, 212, 88), (0, 296, 84));

    public static Tree Magnolia { get; } = Leafy("magnolia tree", Season.Spring, s_magnolia, Palette.Slate,
        (-60, 216, 80), (62, 220, 78), (0, 270, 108), (-42, 352, 88), (44, 356, 84), (0, 424, 68));

    /// <summary>A magnolia tree that is still young.</summary>
    public static Tree YoungMagnolia { get; } = Leafy("young magnolia tree", Season.Spring, s_magnolia.Lighter(0.4f), Palette.Slate,
        (-84, 196, 74), (86, 200, 72), (0, 200, 84), (-34, 278, 90), (44, 284, 82));

    public static Tree Forsythia { get; } = Hedge("forsythia bush", s_forsythia, 1);

    /// <summary>A forsythia bush that has only begun to grow.</summary>
    public static Tree SmallForsythia { get; } = Hedge("small forsythia bush", s_forsythia.Lighter(0.3f), 0.76f);

    public static Tree Maple { get; } = Leafy("maple tree", Season.Autumn, s_maple, Palette.Bark,
        (-128, 236, 84), (128, 240, 82), (0, 222, 96), (-74, 334, 100), (78, 338, 96), (0, 404, 80));

    public static Tree Fruit { get; } = Leafy("fruit tree", Season.Summer, Color.Rgb(0x94CC66), Palette.Bark,
        (-132, 222, 78), (132, 226, 76), (0, 214, 94), (-80, 306, 96), (84, 310, 92), (0, 356, 92));

    /// <summary>A tree whose leaves have all fallen.</summary>
    public static Tree Bare { get; } = Twigs("bare tree", Palette.Bark.Lighter(0.1f), 1);

    /// <summary>A bare tree that is still young, with a lighter bark.</summary>
    public static Tree YoungBare { get; } = Twigs("young bare tree", Palette.Oak, 0.8f);

    private static Tree Leafy(string name, Season season, Color leaves, Color bark, params (float X, float Y, float Radius)[] puffs)
    {
        var crown = new Crown(puffs);
        return Make(name, season, crown.Outline, leaves, s =>
        {
            Trunk(s, bark, crown.Outline.Bounds.Center.Y);
            crown.Draw(s, leaves);
            // Twigs shine through, or the crown would be a cloud.
            s.Within(crown.Outline, s =>
            {
                foreach (var (x, y, radius) in puffs)
                    s.Line(bark.WithAlpha(0.22f), 9, Shape.Draw(o => o.Move(0, 130).Curve(x * 0.1f, y * 0.7f, x * 1.05f, y + (radius * 0.3f))));
                foreach (var at in Scatter.Over(crown.Outline.Bounds, 46))
                    s.Oval(at.X, at.Y, 13, 10, leaves.Lighter(0.6f).WithAlpha(0.8f));
            });
        });
    }

    /// <summary>A bush without a trunk: long twigs lean over to all sides.</summary>
    private static Tree Hedge(string name, Color leaves, float size)
    {
        var crown = new Crown([.. new[] { (-140f, 92f, 76f), (140, 94, 74), (-66, 150, 88), (72, 154, 86), (0, 96, 90), (0, 200, 76) }.Select(puff => (puff.Item1 * size, puff.Item2 * size, puff.Item3 * size))]);
        return Make(name, Season.Spring, crown.Outline, leaves, s =>
        {
            crown.Draw(s, leaves);
            s.Within(crown.Outline, s =>
            {
                for (var i = -4; i <= 4; i++)
                    s.Line(Palette.Oak.WithAlpha(0.5f), 7, Shape.Draw(o => o.Move(i * 7 * size, 0).Curve(i * 14 * size, 170 * size, i * 46 * size, (250 - (i * i * 9)) * size)));
                foreach (var at in Scatter.Over(crown.Outline.Bounds, 40))
                    s.Fill(Shape.Star(4, 12, 5).Move(at.X, at.Y), leaves.Lighter(0.65f));
            });
        });
    }

    private static Tree Twigs(string name, Color bark, float size)
    {
        var crown = Shape.Ellipse(Rect.Around(new(0, 310 * size), new(480 * size, 380 * size)));
        return Make(name, Season.Autumn, crown, bark, s => s.At(0, 0, size, s =>
        {
            Trunk(s, bark, 210);
            foreach (var (turn, length) in new[] { (-62f, 200f), (-34, 250), (-8, 270), (20, 255), (48, 225) })
                Branch(s, bark, new(0, 150), turn, length, 24);
        }));
    }

    /// <summary>A branch that grows thinner to its tip, with smaller ones to both sides.</summary>
    private static void Branch(Scenery s, Color bark, Vector2 foot, float turn, float length, float width)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        var (tip, bend, side) = (foot + (new Vector2(sin, cos) * length), foot + new Vector2(sin * length * 0.3f, cos * length * 0.6f), new Vector2(cos, -sin) * width / 2);
        var (left, right) = (tip - (side * 0.4f), tip + (side * 0.4f));
        s.Fill(Shape.Draw(o => o.Move(foot.X - side.X, foot.Y - side.Y).Curve(bend.X - side.X, bend.Y - side.Y, left.X, left.Y)
            .Line(right.X, right.Y).Curve(bend.X + side.X, bend.Y + side.Y, foot.X + side.X, foot.Y + side.Y).Close()), bark);
        s.Circle(tip.X, tip.Y, width * 0.2f, bark);
        if (width < 7)
            return;
        foreach (var (share, turned) in new[] { (0.45f, -34f), (0.62f, 32f), (0.82f, -24f) })
            Branch(s, bark, Vector2.Lerp(foot, tip, share), turn + turned, length * 0.42f, width * 0.48f);
    }

    private static void Trunk(Scenery s, Color bark, float height)
    {
        s.Fill(Shape.Draw(o => o.Move(-44, 0).Curve(-20, 14, -20, 70).Line(-15, height).Line(15, height).Line(20, 70).Curve(20, 14, 44, 0).Close()), bark);
        s.Box(4, 20, 9, height - 40, 4, bark.Darker(0.14f));
        s.Line(bark, 18, new(0, 110), new(62, 190));
        s.Line(bark, 16, new(0, 96), new(-58, 184));
    }

    private static Tree Make(string name, Season season, Shape crown, Color leaves, Action<Scenery> draw)
    {
        var size = new Vector2((MathF.Max(crown.Bounds.Right, -crown.Bounds.Left) + Margin) * 2, crown.Bounds.Top + Margin + Tree.Underside);
        return new(Picture.Draw(name, size.X, size.Y, p => p.At(0, Tree.Underside - (size.Y / 2), p => draw(new Scenery(p, new Light(season, Daytime.Day)) { HasShadows = false }))), crown, leaves);
    }
}
