/*
 * Draws the robot car for two views. FromAbove is one finished picture whose front points to the
 * right, while Add builds the side view from a ready-made car skeleton and hangs the face and the
 * roof light on its node, so that they move along with it. Both views share the same paint, screen
 * and glow colours.
 */
namespace Tovana.Contents.Coding.C1263;

/// <summary>A car that is a robot: it has a screen with eyes where others have a driver, and a light on its roof.</summary>
internal static class Kerry
{
    private static readonly Color s_paint = Colors.Green, s_screen = Color.Rgb(0x24324F), s_glow = Color.Rgb(0x9CF5FF);

    public static Picture FromAbove { get; } = Picture.Draw("robot car from above", 260, 150, static p =>
    {
        p.Draw(VehiclesFromAbove.Car(s_paint), Rect.Around(default, new(250, 140)));
        // Its face looks ahead, from the bonnet.
        p.Solid(Craft.Box(72, 0, 44, 84, 16), s_screen, 6);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(76, side * 21), new(18, 22))), s_glow);
        // The mouth bends towards the back of the car, away from the eyes, so it smiles when the
        // front is turned up.
        p.Stroke(Shape.Draw(static o => o.Move(62, -10).Curve(56, -4, 56, 4, 62, 10)), s_glow, 5);
        p.Solid(Shape.Circle(new(-20, 0), 22), Color.White, 5);
        p.Fill(Shape.Circle(new(-20, 0), 13), Colors.Orange);
    });

    private static readonly Picture s_face = Picture.Draw("face of a robot car", 150, 110, static p =>
    {
        p.Solid(Craft.Box(0, 0, 140, 100, 26), s_screen, 7);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 30, 12), new(22, 30))), s_glow);
        p.Stroke(Shape.Draw(static o => o.Move(-20, -20).Curve(-8, -32, 8, -32, 20, -20)), s_glow, 7);
    });

    private static readonly Picture s_light = Picture.Draw("light of a robot car", 60, 90, static p =>
    {
        p.Fill(Craft.Box(0, -22, 10, 46, 4), Colors.Steel);
        p.Solid(Shape.Circle(new(0, 18), 22), Colors.Orange, 6);
        p.Fill(Shape.Circle(new(-6, 25), 7), Color.White.WithAlpha(0.7f));
    });

    /// <summary>As one sees it from the side.</summary>
    public static SkeletonRenderer Add(Node stage, Vector2 at, float height, int order)
    {
        var car = stage.Figure(Vehicles.Get("car"), at, order: order, height: height);
        car.Skeleton.SetSkin("green");
        // Places and sizes are shares of the height, so they fit at any scale: at 300 the face
        // sits at (84, 198) with size 102.
        car.Node.Picture(s_face, new(height * 0.28f, height * 0.66f), height * 0.34f, order + 1);
        // One order behind the car, so that the roof hides the foot of the post.
        car.Node.Picture(s_light, new(-height * 0.1f, height * 1.06f), height * 0.26f, order - 1);
        return car;
    }
}
