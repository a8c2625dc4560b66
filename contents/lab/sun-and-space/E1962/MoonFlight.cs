namespace Tovana.Contents.Exp.E1962;

/// <summary>The story of a house that flies to the moon.</summary>
internal static class MoonFlight
{
    /// <summary>The moon with the house that the child has set up.</summary>
    public static Backdrop Base
    {
        get
        {
            var packed = PackedModules.Load();
            return Backdrops.Moon.With(place => (Made.Find<MoonBase>() ?? place.Add<MoonBase>()).SetUp(place, packed));
        }
    }

    public static Storyboard IsPacked()
    {
        var story = new Storyboard(Backdrops.Bay);
        story.Music("BGM001", 0.2f);
        story.Add(E1961.MoonPictures.PackedHold, new(0, -170), 440);
        var lina = story.Add(Guests.Get("spacewoman"), x: 520, size: 1.2f, order: 2);
        var bimo = story.Add(Cast.Bimo, x: -520, size: 1.1f, order: 2);
        lina.Think(MoonModule.Home.Dome).Say("Today we're flying to the moon!", "correct");
        bimo.Say("And our house is coming along!", "clear");
        return story;
    }

    public static Storyboard Lands()
    {
        var story = new Storyboard(Backdrops.Moon);
        story.Music("BGM001", 0.2f);
        var ship = story.Add(CargoShip.Loaded(PackedModules.Load()), new(60, 800), 330, order: 1);
        story.Sound("rocket");
        ship.Slide(new(60, story.Ground + 150), 2.2f);
        story.Wait(2.3f);
        story.Effect(Particles.Puff, new(60, story.Ground + 20));
        var lina = story.Add(Guests.Get("spacewoman"), x: -330, size: 1.1f, order: 2).Enter().WearSpaceHelmet();
        story.Add(Cast.Bimo, x: 450, size: 1.1f, order: 2).Enter().WearSpaceHelmet();
        lina.Say("We've landed on the moon!", "clear");
        return story;
    }

    public static Storyboard MovesIn()
    {
        var story = new Storyboard(Base);
        story.Music("BGM001", 0.2f);
        var lina = story.Add(Guests.Get("spacewoman"), x: -680, y: story.Ground - 60, order: 50);
        var bimo = story.Add(Cast.Bimo, x: -430, y: story.Ground - 60, order: 50);
        lina.WearSpaceHelmet();
        bimo.WearSpaceHelmet();
        lina.Say("I'm going to sleep on the moon tonight!", "clear");
        bimo.Say("And when you wake up, you'll see the earth!", "surprise");
        story.Wait(-1);
        story.Cue(FarewellStage.NearlyOver);
        return story;
    }
}
