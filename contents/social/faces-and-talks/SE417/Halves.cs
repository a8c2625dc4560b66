namespace Tovana.Contents.Social.SE417;

/// <summary>Two places side by side, as one sees two who are on the telephone.</summary>
internal static class Halves
{
    private const float Shift = 480, Slant = 24, Line = 16;

    private static readonly Vector2 s_ear = new(106, 4);

    public static Picture Draw(Backdrop left, Backdrop right) => Picture.Draw($"{left} {left.Season} and {right} {right.Season}", Backdrop.Width, Backdrop.Height, p =>
    {
        var (size, top) = (new Vector2(Backdrop.Width, Backdrop.Height), Backdrop.Height / 2);
        p.Draw(left.ToPicture(), Rect.Around(new(-Shift, 0), size));
        p.Within(Shape.Polygon(new(Slant, top), new(size.X / 2, top), new(size.X / 2, -top), new(-Slant, -top)), p => p.Draw(right.ToPicture(), Rect.Around(new(Shift, 0), size)));
        p.Stroke(Shape.Polygon(new(Slant, top), new(-Slant, -top)), Color.White, Line);
    });

    /// <summary>Has a telephone at the ear.</summary>
    public static void Call(this SkeletonRenderer friend) => friend.Put(Fit.Eyes, Pictures.Get("telephone receiver"), 88, s_ear);
}
