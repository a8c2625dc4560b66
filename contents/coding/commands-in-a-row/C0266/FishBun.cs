namespace Tovana.Contents.Coding.C0266;

/// <summary>A bun in the shape of a fish, and the mould in which it is baked.</summary>
internal static class FishBun
{
    public const float Width = 210, Height = 136;

    private static readonly Color s_iron = Color.Rgb(0x7C8496), s_dough = Color.Rgb(0xFFE9B8), s_beans = Color.Rgb(0x7A2F3A), s_crust = Color.Rgb(0xE9A94F);

    private static readonly Shape s_fish = Shape.Draw(static o => o
        .Move(-78, 0).Curve(-70, 50, -10, 52).Curve(34, 50, 50, 18).Line(84, 44).Curve(72, 0, 84, -44).Line(50, -18).Curve(34, -50, -10, -52).Curve(-70, -50, -78, 0).Close());

    /// <summary>Made of iron, and empty.</summary>
    public static Picture Mould { get; } = Draw("mould of a fish bun", static p =>
    {
        p.Solid(Craft.Box(0, 0, Width - 6, Height - 8, 26), s_iron, 10);
        p.Fill(s_fish, s_iron.Darker(0.6f));
        p.Fill(s_fish.Move(0, -5).Common(s_fish), s_iron.Darker(0.45f));
    });

    public static Picture Dough { get; } = Draw("dough in a mould", static p => p.Solid(s_fish, s_dough, 7));

    public static Picture Beans { get; } = Draw("beans in a mould", static p =>
    {
        foreach (var (x, y) in new[] { (-40, 4), (-20, 20), (-18, -14), (4, 4), (8, 24), (10, -20), (30, -2) })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(30, 23))), s_beans);
            p.Fill(Shape.Ellipse(Rect.Around(new(x - 5, y + 5), new(9, 5))), s_beans.Lighter(0.5f));
        }
    });

    /// <summary>The upper half of the mould, which presses the bun.</summary>
    public static Picture Lid { get; } = Draw("lid of a mould", static p =>
    {
        p.Solid(Craft.Box(0, 0, Width - 6, Height - 8, 26), s_iron.Lighter(0.12f), 10);
        p.Stroke(s_fish, s_iron.Darker(0.15f), 6);
        p.Solid(Craft.Box(0, 0, 60, 18, 9), Colors.Wood, 5);
    });

    /// <summary>Baked, with a smile.</summary>
    public static Picture Bun { get; } = Draw("fish bun", static p =>
    {
        p.Solid(s_fish, s_crust, 9);
        p.Within(s_fish, static p =>
        {
            foreach (var (x, y) in new[] { (-8, 20), (-8, -14), (18, 4), (18, -32), (18, 38) })
                p.Stroke(Shape.Draw(o => o.Move(x + 8, y + 17).Curve(x - 12, y, x + 8, y - 17)), s_crust.Darker(0.22f), 5);
            for (var i = -1; i <= 1; i++)
                p.Fill(Craft.Box(70, i * 18, 26, 5, 2), s_crust.Darker(0.22f));
        });
        p.Fill(Shape.Circle(new(-46, 12), 7), Colors.Ink);
        p.Stroke(Shape.Draw(static o => o.Move(-68, -12).Curve(-56, -24, -42, -16)), Colors.Ink, 5);
    });

    /// <summary>What one sees of a machine's ingredient on a block, and in the air.</summary>
    public static Picture Drop(EIngredient ingredient) => ingredient == EIngredient.Dough ? s_doughDrop : s_beanDrop;

    /// <summary>So many buns that somebody orders.</summary>
    public static Picture Order(int buns)
    {
        var rows = buns > 2 ? 2 : 1;
        var places = Arrange.Rows(buns, rows, new(112, 78));
        return Picture.Draw($"order of {buns} buns", (places.Max(static at => at.X) * 2) + 104, rows * 78, p =>
        {
            foreach (var at in places)
                p.Draw(Bun, Rect.Around(at, new(104, 104 * Height / Width)));
        });
    }

    private static readonly Picture s_doughDrop = Picture.Draw("drop of dough", 100, 100, static p =>
    {
        p.Solid(Shape.Soft(new(0, 46), new(-20, 8), new(-38, -16), new(-20, -42), new(20, -42), new(38, -16), new(20, 8)), s_dough.Darker(0.06f), 6);
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, -12), new(14, 22))), Color.White.WithAlpha(0.7f));
    });

    private static readonly Picture s_beanDrop = Picture.Draw("handful of beans", 100, 100, static p =>
    {
        foreach (var (x, y) in new[] { (-20, -16), (20, -16), (0, 16) })
        {
            p.Solid(Shape.Ellipse(Rect.Around(new(x, y), new(44, 33))), s_beans, 5);
            p.Fill(Shape.Ellipse(Rect.Around(new(x - 8, y + 6), new(12, 7))), s_beans.Lighter(0.55f));
        }
    });

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, draw);
}
