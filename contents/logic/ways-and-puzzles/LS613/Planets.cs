namespace Tovana.Contents.Logic.LS613;

/// <summary>Round little worlds.</summary>
internal static class Planets
{
    public const float Radius = 268;

    public static Picture Sea { get; } = Paint(Backdrops.UnderWater, 0.62f, new(0, 15), (Pictures.Get("spouting whale"), new(-70, 90), 260), (Pictures.Get("octopus"), new(130, -60), 190), (Pictures.Get("tropical fish"), new(-110, -110), 120));

    public static Picture Snow { get; } = Paint(Backdrops.SnowField, 0.66f, new(110, 0), (Pictures.Get("snowman"), new(-80, -70), 290), (Pictures.Get("penguin"), new(110, -110), 190), (Pictures.Get("snowflake"), new(110, 130), 110));

    public static Picture Meadow { get; } = Paint(Backdrops.Meadow, 0.62f, new(250, 40), (Pictures.Get("ewe"), new(-80, -80), 240), (Pictures.Get("sunflower"), new(130, -70), 230), (Pictures.Get("rainbow"), new(60, 130), 230));

    public static Picture Castle { get; } = Paint(Backdrops.Castle, 0.6f, new(0, 60), (Pictures.Get("dragon"), new(-85, -50), 310), (Guests.Get("princess").ToPicture(), new(140, -85), 220), (Pictures.Get("kite"), new(110, 140), 130));

    public static Picture Dinosaurs { get; } = Paint(Backdrops.DinosaurLand, 0.62f, new(110, 30), (Pictures.Get("sauropod"), new(-85, 10), 330), (Pictures.Get("t-rex"), new(125, -65), 270));

    private static Picture Paint(Backdrop place, float size, Vector2 shift, params (Picture Look, Vector2 At, float Height)[] things) => Picture.Draw($"planet of the {place}", Radius * 2, Radius * 2, p =>
    {
        var ball = Shape.Circle(Radius);
        p.Within(ball, p =>
        {
            p.Draw(place.ToPicture(), Rect.Around(shift, new Vector2(Backdrop.Width, Backdrop.Height) * size));
            foreach (var (look, at, height) in things)
                p.Draw(look, Rect.Around(at, look.Size * (height / look.Size.Y)));
            // Its right side lies in the shade.
            p.Fill(ball.Cut(Shape.Circle(new(-34, 24), Radius)), Colors.Ink.WithAlpha(0.16f));
        });
    });
}
