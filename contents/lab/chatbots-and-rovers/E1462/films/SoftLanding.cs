namespace Tovana.Contents.Exp.E1462;

/// <summary>The story of a big rover that is too heavy for cushions of air.</summary>
internal static class SoftLanding
{
    /// <summary>The moment from which on one can make noise.</summary>
    public const string MakeNoise = "make noise";

    /// <summary>The moment at which there was enough of it.</summary>
    public const string BeQuiet = "be quiet";

    /// <summary>Over this place hangs the hook of the crane.</summary>
    private const float HangsAt = 130;

    public static Backdrop Site => Backdrops.ConstructionSite;

    /// <summary>Where the rovers are tried out, with the crane that lets them down.</summary>
    private static Backdrop Plot => Backdrops.BuildingPlot.With(static place => TestCrane.Add(place, new(-650, Backdrops.BuildingPlot.Where(Place.Ground).Bottom + 60), HangsAt, order: 10));

    private static SkeletonData BigRover => OpenVehicles.Rover(isBig: true).Front;

    /// <summary>An egg breaks on the ground, but not on a cushion.</summary>
    public static Storyboard DropsEggs()
    {
        const float High = 260, FallSeconds = 0.55f, NoiseSeconds = 1;
        var story = new Storyboard(Site);
        var vezo = story.Add(Cast.Vezo, x: -430, size: 1.3f, order: 2).Wear(Things.HardHat());
        story.Add(Animals.Get("chicken"), x: 370, size: 1, order: 2);
        var ground = story.Ground;
        foreach (var x in new[] { -110, 190 })
            story.Add(Eggs.Clip, new(x, High + 170), Eggs.ClipLength, order: 4);
        story.Add(Airbag.Look, new(190, ground + 70), 170, order: 1);
        var (first, second) = (story.Add(Eggs.Whole, new(-110, High), 90, order: 3), story.Add(Eggs.Whole, new(190, High), 90, order: 3));
        vezo.Say("What happens when an egg falls down?", "curious");
        story.Cue(MakeNoise);
        vezo.Say("Touch the buttons, and make some noise!", "cheer");
        story.Wait(NoiseSeconds);
        first.Slide(new(-110, ground + 40), FallSeconds);
        story.Wait(FallSeconds);
        story.Sound("egg");
        first.Vanish();
        story.Add(Eggs.Broken, new(-110, ground + 20), 90, order: 3).Appear();
        vezo.Say("Oops! Too hard.", "surprise");
        second.Slide(new(190, ground + 190), FallSeconds);
        story.Wait(FallSeconds);
        story.Sound("boing");
        second.Act("jump");
        vezo.Say("But on an airbag it stays whole!", "cheer");
        story.Cue(BeQuiet);
        return story;
    }

    public static Storyboard LooksAtTheCrane()
    {
        const float Up = 240, Top = 262;
        var (story, vezo, bimo, rover) = Beside(Up);
        Hook(rover.Place.Y + Top, 0.01f);
        story.Music("BGM001", 0.15f);
        vezo.Say("Our big rover is too heavy for airbags. What now?", "wrong");
        story.Sound("crane", 0.4f);
        rover.Slide(rover.Middle - new Vector2(0, Up), 2.6f);
        Hook(rover.Place.Y + Top, 2.6f);
        bimo.Say("Look! The crane puts him down very softly.", "curious");
        vezo.Say("But there's no crane on Mars!", "wrong");
        bimo.Say("Then he'll have to take one with him!", "correct");
        return story;

        void Hook(float y, float seconds) => story.Do(() => Game.Current.Scenes.Find<TestCrane>()!.HookTo(y, seconds));
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, _, bimo, _) = Beside();
        bimo.Act("greeting");
        story.Wait(3);
        return story;
    }

    public static Storyboard DrawsAFlyingCrane()
    {
        var (story, vezo, _, _) = Beside();
        story.Music("BGM001", 0.15f);
        story.Add(Things.Blueprint(560, 400), new(640, 265), 400, order: 30).Appear();
        story.Add(LandingGear.Crane, new(640, 330), 170, order: 31).Appear();
        story.Add(BigRover.ToPicture(), new(640, 185), 150, order: 31).Appear();
        vezo.Say("A crane that flies! It'll let him down on ropes, as softly as a feather.", "cheer");
        vezo.Say("Come on, let's build it!", "jump");
        return story;
    }

    public static Storyboard LiftsOff()
    {
        var story = new Storyboard(Backdrops.HillTop);
        story.Music("BGM001", 0.2f);
        var rocket = story.Add(Vehicles.Get("rocket"), 250, story.Ground, 1.05f);
        var (vezo, bimo) = (story.Add(Cast.Vezo, x: -460, size: 1.2f, order: 2), story.Add(Cast.Bimo, x: -250, size: 1.1f, order: 2));
        rocket.Seat(BigRover);
        vezo.Say("All aboard! Have a good trip, big rover!", "greeting");
        story.Sound("rocket");
        rocket.Act("move", then: "move").Slide(new(250, 1400), 3.4f);
        story.Wait(1.6f);
        bimo.Say("See you on Mars!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Vezo, Actor Bimo, Actor Rover) Beside(float up = 0)
    {
        var story = new Storyboard(Plot);
        var hat = Things.HardHat();
        return (story, story.Add(Cast.Vezo, x: -480, size: 1.3f, order: 20).Wear(hat), story.Add(Cast.Bimo, x: -240, size: 1.2f, order: 20).Wear(hat), story.Add(BigRover, x: HangsAt, y: story.Ground + up, size: 0.7f, order: 12));
    }
}
