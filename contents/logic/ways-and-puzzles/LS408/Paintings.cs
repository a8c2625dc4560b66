namespace Tovana.Contents.Logic.LS408;

/// <summary>The magician's pictures.</summary>
internal static class Paintings
{
    public const float Width = 720, Height = 500;

    public static Picture Unicorn { get; } = Paint(Backdrops.FairyLand, 0.62f, new(-90, -10), ("unicorn", new(-30, -95), 290), ("butterfly", new(-250, 30), 90), ("mushroom", new(235, -170), 100));

    public static Picture Whale { get; } = Paint(Backdrops.UnderWater, 0.56f, new(0, 20), ("spouting whale", new(-130, 85), 290), ("octopus", new(225, 60), 190), ("tropical fish", new(50, -120), 120), ("crab", new(-230, -175), 100));

    public static Picture Dinosaurs { get; } = Paint(Backdrops.DinosaurLand, 0.6f, new(60, 0), ("sauropod", new(-190, -40), 330), ("t-rex", new(190, -70), 260));

    public static Picture Rocket { get; } = Paint(Backdrops.Space, 0.62f, new(-120, 0), ("rocket", new(-50, 10), 310), ("alien", new(250, -140), 130), ("star", new(-280, 170), 80), ("flying saucer", new(240, 110), 130));

    public static Picture Dragon { get; } = Paint(Backdrops.Castle, 0.6f, new(0, 0), ("dragon", new(-165, -60), 320), ("peacock", new(235, -120), 190), ("balloon", new(90, 140), 110));

    /// <summary>A part of a place, and who is there.</summary>
    private static Picture Paint(Backdrop place, float size, Vector2 shift, params (string Name, Vector2 At, float Height)[] things) => Picture.Draw($"painting of the {place}", Width, Height, p =>
        p.Within(Shape.Box(new(-Width / 2, -Height / 2, Width, Height)), p =>
        {
            p.Draw(place.ToPicture(), Rect.Around(shift, new Vector2(Backdrop.Width, Backdrop.Height) * size));
            foreach (var (name, at, height) in things)
                p.Draw(Pictures.Get(name), Rect.Around(at, new(height)));
        }));
}
