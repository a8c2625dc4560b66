namespace Tovana.Contents.Coding.C0266;

/// <summary>The machines of the stall, and what they hang on.</summary>
internal static class BunStall
{
    public const float MachineHeight = 210, SpoutX = 66;

    private const float Width = 230;

    /// <summary>On two posts behind the belt.</summary>
    public static Picture Beam { get; } = Picture.Draw("beam of the machines", 620, 560, static p =>
    {
        foreach (var x in new[] { -270, 270 })
        {
            p.Fill(Craft.Box(x, -20, 30, 500, 8), Colors.Wood);
            p.Fill(Craft.Box(x + 9, -20, 10, 500, 5), Colors.Wood.Darker(0.12f));
        }
        p.Solid(Craft.Box(0, 110, 600, 34, 12), Colors.Wood.Sunny(0.2f), 9);
        // An awning keeps the snow off.
        for (var i = 0; i < 10; i++)
        {
            var x = -270 + (i * 60);
            p.Solid(Shape.Draw(o => o.Move(x - 30, 270).Line(x + 30, 270).Line(x + 30, 206).Curve(x + 30, 176, x, 176).Curve(x - 30, 176, x - 30, 206).Close()), i % 2 == 0 ? Colors.Red : Colors.Cream, 7);
        }
    });

    /// <summary>Its spout is on the right.</summary>
    public static Picture Machine(EIngredient ingredient) => Picture.Draw($"machine for {ingredient}", Width, MachineHeight, p =>
    {
        var color = ingredient == EIngredient.Dough ? Colors.Yellow : Colors.Red;
        p.Solid(Shape.Polygon(new(0, -50), new(70, -30), new(84, -100), new(48, -100)), Colors.Steel, 8);
        p.Solid(Craft.Box(-8, 18, 186, 132, 44), color, 12);
        p.Fill(Craft.Box(-8, 92, 120, 22, 10), color.Darker(0.25f));
        p.Fill(Shape.Circle(new(-44, 30), 38), Color.White.WithAlpha(0.85f));
        p.Draw(FishBun.Drop(ingredient), Rect.Around(new(-44, 30), new(58)));
        foreach (var x in new[] { 24, 58 })
        {
            p.Fill(Shape.Circle(new(x, 38), 13), Color.White);
            p.Fill(Shape.Circle(new(x + 3, 36), 7), Colors.Ink);
        }
        p.Stroke(Shape.Draw(static o => o.Move(24, 8).Curve(41, -8, 58, 8)), Colors.Ink, 6);
    });

    /// <summary>What has fallen beside all moulds.</summary>
    public static Picture Splash(EIngredient ingredient) => Picture.Draw($"splash of {ingredient}", 240, 90, p =>
    {
        foreach (var (x, y, size) in new[] { (-70, -12, 58), (0, 0, 84), (72, -14, 54) })
            p.Draw(FishBun.Drop(ingredient), Rect.Around(new(x, y), new(size)));
    });
}
