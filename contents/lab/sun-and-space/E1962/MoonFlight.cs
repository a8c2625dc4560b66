namespace Tovana.Contents.Exp.E1962;

/// <summary>The story of a house that flies to the moon.</summary>
internal static class MoonFlight
{
    public const float HouseHeight = 290;

    /// <summary>Two of its domes: those that every child has packed.</summary>
    public static IReadOnlyList<(Picture Dome, Vector2 At)> House => field ??= [(MoonModule.Home.Dome, new(-162, -190)), (MoonModule.SolarPanels.Dome, new(162, -190))];

    public static Storyboard IsPacked()
    {
        var story = new Storyboard(Backdrops.Bay);
        story.Music("BGM001", 0.2f);
        var leo = story.Add(Guests.Get("spaceman"), x: -330, size: 1.2f, order: 2);
        var bimo = story.Add(Cast.Bimo, x: 330, size: 1.1f, order: 2);
        leo.Think(MoonModule.Home.Dome).Say("Today we're flying to the moon!", "correct");
        bimo.Say("And our house is coming along!", "clear");
        return story;
    }

    public static Storyboard Lands()
    {
        var story = new Storyboard(Backdrops.Space);
        story.Music("BGM012", 0.2f);
        var ship = story.Add(CargoShip.Empty, new(60, 800), 330, order: 1);
        story.Sound("rocket");
        ship.Slide(new(60, story.Ground + 150), 2.2f);
        story.Wait(2.3f);
        story.Effect(Particles.Puff, new(60, story.Ground + 20));
        var leo = story.Add(Guests.Get("spaceman"), x: -330, size: 1.1f, order: 2);
        leo.Appear().WearSpaceHelmet();
        leo.Say("We've landed on the moon!", "clear");
        return story;
    }

    public static Storyboard MovesIn()
    {
        var story = new Storyboard(Backdrops.Space);
        story.Music("BGM010", 0.2f);
        foreach (var (dome, at) in House)
            story.Add(dome, at, HouseHeight, order: 1);
        var leo = story.Add(Guests.Get("spaceman"), x: -480, y: story.Ground - 60, order: 2);
        var bimo = story.Add(Cast.Bimo, x: 490, y: story.Ground - 60, order: 2);
        leo.WearSpaceHelmet();
        bimo.WearSpaceHelmet();
        leo.Say("I'm going to sleep on the moon tonight!", "clear");
        bimo.Say("And when you wake up, you'll see the earth!", "surprise");
        return story;
    }
}
