namespace Tovana.Contents.Math.MN680;

/// <summary>Where puppies live.</summary>
public static class Kennel
{
    public static Picture Picture { get; } = Engine.Picture.Draw("kennel", 460, 440, static p =>
    {
        var wall = Colors.Wood.Sunny(0.35f);
        p.Solid(Shape.Polygon(new(-160, -215), new(160, -215), new(160, 40), new(0, 170), new(-160, 40)), wall, 12);
        for (var y = -160; y < 60; y += 52)
            p.Fill(Craft.Box(0, y, 318, 5), wall.Darker(0.12f));
        p.Fill(Shape.Circle(new(0, -70), 92).Add(Craft.Box(0, -142, 184, 146)), Color.Rgb(0x5B3A2A));
        p.Stroke(Shape.Draw(static o => o.Move(-205, 10).Line(0, 180).Line(205, 10)), Color.Rgb(0xC9453E), 50);
        p.Stroke(Shape.Draw(static o => o.Move(-205, 18).Line(0, 188).Line(205, 18)), Colors.Red, 36);
        p.Draw(Pictures.Get("bone"), Rect.Around(new(0, 72), new(84)));
    });
}
