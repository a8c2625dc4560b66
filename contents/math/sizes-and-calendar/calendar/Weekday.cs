namespace Tovana.Contents.Math.Calendar;

/// <summary>A day of the week. Who can't read its name yet knows it by its picture and its colour.</summary>
/// <param name="Badge">The picture on its colour.</param>
public sealed record Weekday(Color Color, Picture Badge)
{
    public const float BadgeSize = 120;

    /// <summary>What a day of swimming has on it.</summary>
    public static Picture SwimRing => Things.SwimRing(Colors.Blue, Colors.Yellow);

    /// <summary>From Sunday to Saturday, as in every calendar in America.</summary>
    public static IReadOnlyList<Weekday> All { get; } =
    [
        Make(Pictures.Get("sun"), 0xF26D6D), Make(Pictures.Get("crescent-moon"), 0x7D6BD6), Make(Pictures.Get("artist palette"), 0xF7C9B8), Make(Pictures.Get("soccer ball"), 0xBFE3FA),
        Make(SwimRing, 0xCDEBB0), Make(Pictures.Get("books"), 0x4A86D8), Make(Pictures.Get("house"), 0xF3B27A),
    ];

    private static Weekday Make(Picture picture, uint color) => new(Color.Rgb(color), Picture.Draw($"day of {picture.Name}", BadgeSize, BadgeSize, p =>
    {
        p.Solid(Craft.Box(0, 0, BadgeSize - 6, BadgeSize - 6, 30), Color.Rgb(color), 8);
        p.Draw(picture, Rect.Around(new(0, 4), new(88)));
    }));
}
