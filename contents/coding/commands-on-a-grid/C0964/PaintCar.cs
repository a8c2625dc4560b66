namespace Tovana.Contents.Coding.C0964;

/// <summary>The car of the rally, seen from above: Vezez sits in it, and behind it a roller paints the road.</summary>
internal static class PaintCar
{
    public static Picture FromAbove(Color paint) => Picture.Draw($"paint car {paint}", 320, 150, p =>
    {
        p.Fill(Craft.Box(-112, 0, 60, 12, 5), Colors.Steel);
        p.Solid(Craft.Box(-138, 0, 36, 142, 16), paint, 7);
        p.Fill(Craft.Box(-130, 0, 8, 120, 4), Color.White.WithAlpha(0.45f));
        p.Draw(VehiclesFromAbove.Car(Colors.Yellow, CarRoof.Open), Rect.Around(new(30, 0), new(250, 140)));
        // The pot from which the paint comes.
        p.Solid(Shape.Circle(new(-62, 0), 25), Colors.Steel, 5);
        p.Fill(Shape.Circle(new(-62, 0), 18), paint);
        p.At(34, 0, DrawDriver);
    });

    private static void DrawDriver(Painter p)
    {
        var fur = Color.Rgb(0xF58B45);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Rounded(5, new(-10, side * 14), new(2, side * 38), new(14, side * 16)), fur.Darker(0.12f), 4);
        p.Solid(Shape.Circle(26), fur, 6);
        p.Fill(Shape.Ellipse(new(12, -11, 22, 22)), Color.Rgb(0xFFF0DC));
        p.Fill(Shape.Circle(new(33, 0), 4), Colors.Ink);
    }
}
