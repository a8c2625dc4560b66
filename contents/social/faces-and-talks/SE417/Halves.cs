/*
 * Draws the split picture of a telephone call and puts headsets on those who talk. Draw lays two
 * backdrops side by side with a slanting white line between them, and Call fits the shared headset
 * to a friend's eyes. Both the calls and the film before them use the two.
 */
namespace Tovana.Contents.Social.SE417;

/// <summary>Two places side by side, as one sees two who are on the telephone.</summary>
internal static class Halves
{
    private const float Shift = 480, Slant = 24, Line = 16;

    private static readonly Vector2 s_head = new(0, 22);

    private static readonly Picture s_headset = Picture.Draw("headset", 270, 212, static p =>
    {
        // The same curve is drawn twice: the wider, darker stroke lies below and leaves a rim of
        // (17 - 11) / 2 = 3 on each side.
        p.Stroke(Shape.Draw(static o => o.Move(-112, -20).Curve(-112, 136, 112, 136, 112, -20)), Colors.Red.Darker(0.15f), 17);
        p.Stroke(Shape.Draw(static o => o.Move(-112, -20).Curve(-112, 136, 112, 136, 112, -20)), Colors.Red, 11);
        // The microphone comes round to the mouth.
        p.Stroke(Shape.Draw(static o => o.Move(112, -50).Curve(108, -92, 84, -96, 58, -94)), Colors.Ink.Lighter(0.2f), 7);
        p.Fill(Craft.Box(54, -93, 26, 18, 9), Colors.Ink);
        foreach (var x in new[] { -114, 114 })
            p.Solid(Craft.Box(x, -32, 38, 70, 18), Colors.Red, 7);
    });

    public static Picture Draw(Backdrop left, Backdrop right) => Picture.Draw($"{left} {left.Season} and {right} {right.Season}", Backdrop.Width, Backdrop.Height, p =>
    {
        var (size, top) = (new Vector2(Backdrop.Width, Backdrop.Height), Backdrop.Height / 2);
        p.Draw(left.ToPicture(), Rect.Around(new(-Shift, 0), size));
        // The left place is drawn whole, and the right one covers it from the slanting edge on,
        // which runs from x = 24 at the top to -24 at the bottom. The white line follows the same
        // two points and hides the seam.
        p.Within(Shape.Polygon(new(Slant, top), new(size.X / 2, top), new(size.X / 2, -top), new(-Slant, -top)), p => p.Draw(right.ToPicture(), Rect.Around(new(Shift, 0), size)));
        p.Stroke(Shape.Polygon(new(Slant, top), new(-Slant, -top)), Color.White, Line);
    });

    /// <summary>Talks through a headset, with both hands free.</summary>
    public static void Call(this SkeletonRenderer friend) => friend.Put(Fit.Eyes, s_headset, 212, s_head);
}
