namespace Tovana.Contents.Coding.C0366;

/// <summary>The photos of the tour: whoever stood at a road, in the snow.</summary>
internal static class ArcticPhotos
{
    private const float Width = 930, Height = 620, OnRopeScale = 0.4f, Apart = 430;

    private static readonly string[] s_poses = ["greeting", "clear", "smile"];

    /// <summary>The light of a camera.</summary>
    public static Picture Flash { get; } = Picture.Draw("camera flash", 300, 300, static p =>
        p.Fill(Shape.Circle(150), Paint.Radial(default, 150, Color.White, Color.White.WithAlpha(0.7f), Color.White.WithAlpha(0))));

    /// <summary>Blue ice on which an animal waits for its photo: white fur is seen before it, too.</summary>
    public static Picture Spot { get; } = Picture.Draw("ice spot", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), Color.Rgb(0x8CC8E8));
        p.Fill(Shape.Circle(new(0, 6), 88), Color.Rgb(0xAEDCF2));
    });

    /// <summary>On which photos hang.</summary>
    public static Picture Rope { get; } = Picture.Draw("rope", Backdrop.Width, 60, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-Backdrop.Width / 2, 20).Curve(-500, -16, 500, -16, Backdrop.Width / 2, 20)), Color.Rgb(0xA9764A), 9));

    /// <param name="number">From one photo to the next the day goes on.</param>
    public static Picture Of(IReadOnlyList<string> animals, int number) => Picture.Draw($"photo {number}", Width, Height, p => p.Within(Craft.Box(0, 0, Width, Height), p =>
    {
        var land = Backdrops.SnowField.At(number switch { 2 or 3 => Daytime.Evening, 4 => Daytime.Night, _ => Daytime.Day }).ToPicture();
        p.Draw(land, Rect.Around(new((number - 2) * 120, 60), land.Size * 0.72f));
        foreach (var (i, animal) in animals.Index())
        {
            var look = Animals.Get(animal).ToPicture(s_poses[i], 0.35f);
            var size = look.Size * (330 / look.Size.Y);
            p.Draw(look, Rect.Around(new((i - ((animals.Count - 1) / 2f)) * 290, -200 + (size.Y / 2)), size));
        }
    }));

    /// <summary>Small, with a white edge and a peg.</summary>
    public static Picture OnRope(IReadOnlyList<string> animals, int number) => Picture.Draw($"photo on the rope {number}", 420, 310, p =>
    {
        var photo = Of(animals, number);
        var card = Craft.Box(0, -6, (Width * OnRopeScale) + 28, (Height * OnRopeScale) + 34, 10);
        p.Lift(card);
        p.Fill(card, Color.White);
        p.Draw(photo, Rect.Around(new(0, 0), photo.Size * OnRopeScale));
        p.Solid(Craft.Box(0, 138, 18, 34, 6), Colors.Eight[number], 5);
    });

    /// <summary>Three above, two below them, beside whoever looks at them.</summary>
    public static Vector2 PlaceOnRope(int number) => number < 3 ? new((number - 1) * Apart, 250) : new(((number - 3) * Apart) - 40 + (Apart / 2f), -70);
}
