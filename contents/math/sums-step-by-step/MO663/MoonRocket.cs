/*
 * Draws the rocket from back to front as one still picture: fins, hull, door, and then the ladder
 * that ends at the door's sill.
 */
namespace Tovana.Contents.Math.MO663;

/// <summary>The large rocket on the moon: a ladder leads up to its door.</summary>
internal static class MoonRocket
{
    private const float Width = 420, Height = 1080;

    public static Picture Ladder { get; } = Picture.Draw("moon rocket", Width, Height, static p =>
    {
        var (white, red, steel, dark) = (Color.Rgb(0xF6F3F8), Colors.Red, Color.Rgb(0xA9B4CC), Color.Rgb(0x3E4468));
        // The factor side mirrors one fin to the other. Fins come before the hull, which covers
        // their inner edges.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(100 * side, -200).Curve(190 * side, -280, 190 * side, -500).Curve(150 * side, -470, 100 * side, -440).Close()), red.Darker(0.1f));
        var body = Shape.Draw(static o => o.Move(0, 536).Curve(150, 420, 158, 100).Curve(150, -250, 100, -490).Line(-100, -490).Curve(-150, -250, -158, 100).Curve(-150, 420, 0, 536).Close());
        p.Fill(body, white);
        // These boxes are larger than the hull, and drawing within it gives them its outline.
        p.Within(body, p =>
        {
            p.Fill(Shape.Box(new(-200, 430, 400, 140)), red);
            p.Fill(Shape.Box(new(96, -520, 90, 950)), Color.Rgb(0x8F86A8, 0.2f));
            p.Fill(Shape.Box(new(-200, -500, 400, 36)), red);
        });
        // The door, with light behind it.
        p.Solid(Craft.Box(0, 285, 168, 214, 84), steel, 10);
        p.Fill(Craft.Box(0, 285, 136, 182, 68), dark);
        p.Fill(Shape.Circle(new(0, 330), 26), Colors.Yellow);
        p.Solid(Craft.Box(0, 172, 190, 20, 10), steel.Darker(0.15f), 6);
        // The rails reach from -530 to 170, just up to the sill at 172.
        foreach (var x in new[] { -52, 52 })
            p.Solid(Craft.Box(x, -180, 18, 700, 8), steel, 6);
        // Eleven rungs, 62 apart, the last at 120, so the step onto the sill is 52. If the door
        // moves, the rails and this limit must move too.
        for (var y = -500; y < 160; y += 62)
            p.Solid(Craft.Box(0, y, 110, 16, 8), steel, 6);
    });
}
