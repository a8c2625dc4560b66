namespace Tovana.Contents.Exp.E1963;

/// <summary>Little stones from space keep hitting the base on the moon, until a wall stands before it.</summary>
internal static class BaseStory
{
    private const float BaseHeight = 220;

    /// <summary>All the stones that the child has printed.</summary>
    private static readonly Picture s_wall = Picture.Draw("wall before a base", WallPictures.Size.X, WallPictures.Size.Y, static p =>
    {
        for (var stone = 0; stone < WallPictures.Columns * WallPictures.Rows; stone++)
        {
            var (column, row) = (stone % WallPictures.Columns, stone / WallPictures.Columns);
            p.Draw(WallPictures.Stone, Rect.Around(((new Vector2(column, row) + new Vector2(0.5f)) * WallPictures.Cell) - (WallPictures.Size / 2), WallPictures.Cell));
        }
    });

    public static Storyboard IsHitByStones()
    {
        var (story, lina, dodu) = AtTheBase(hasWall: false);
        Throw(story, new(-430, story.Ground + 200), new(-620, story.Ground + 20));
        lina.Say("Ouch! Stones from space keep hitting my base.", "surprise");
        story.Wait(-2);
        Throw(story, new(-200, story.Ground + 240), new(-390, story.Ground + 10));
        Throw(story, new(-10, story.Ground + 200), new(140, story.Ground + 20));
        dodu.Say("Let's build a wall out of moon dust!", "correct");
        return story;
    }

    public static Storyboard RoverSetsOut()
    {
        var (story, lina, rover) = WithTheRover();
        rover.Run(-40);
        lina.Say("What a fine rover! It can dig for moon dust now.", "clear");
        return story;
    }

    public static Storyboard PrintsStones()
    {
        var (story, lina, rover) = WithTheRover();
        story.Add(MoonPictures.Dust, new(-640, story.Ground + 60), 200);
        story.Add(MoonPictures.Dust, new(-520, story.Ground + 30), 150, order: 1);
        rover.Act("work");
        lina.Say("So much dust! The rover can print stones out of it.", "clear");
        var stone = story.Add(WallPictures.Stone, new(190, story.Ground + 45), 110, order: 4);
        stone.Appear();
        story.Sound("placed");
        lina.Say("Look, that's the first one! Now we need a whole wall of them.", "correct");
        return story;
    }

    public static Storyboard IsSafe()
    {
        var (story, lina, dodu) = AtTheBase(hasWall: true);
        Throw(story, new(-760, story.Ground + 210), new(-930, story.Ground));
        lina.Say("Bonk! Not a single stone gets through.", "dance");
        dodu.Say("You guarded the whole base! Let's take a photo.", "correct");
        return story;
    }

    /// <summary>There is room for the photo on the left.</summary>
    public static Storyboard ShowsThePhoto()
    {
        var story = new Storyboard(Backdrops.Moon);
        story.Music("BGM010", 0.2f);
        var lina = Lina(story, 420, 1.3f);
        story.Cue(Photo);
        story.Sound("sparkle");
        lina.Say("Look, your photo! I'll hang it up in my house on the moon.", "correct");
        lina.Say("And now the work is done. Come with me!", "greeting");
        return story;
    }

    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    public static Storyboard DoduComes()
    {
        var story = new Storyboard(Backdrops.Moon);
        var dodu = story.Add(Cast.Dodu, x: -240, y: -620, size: 2.2f, order: 1).WearSpaceHelmet();
        dodu.Say("What a day! We built a rover, and a whole wall.", "clear");
        return story;
    }

    /// <summary>Goes on and on, until the child gives Dodu five.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var story = new Storyboard(Backdrops.Moon);
        var dodu = story.Add(Cast.Dodu, x: -240, y: -620, size: 2.2f, order: 1).WearSpaceHelmet();
        dodu.Act("greeting");
        story.Wait(2.4f);
        dodu.Act("curious");
        story.Wait(2);
        return story;
    }

    public static Storyboard SaysGoodbye()
    {
        var (story, lina, dodu) = AtTheBase(hasWall: true);
        story.Music("BGM006", 0.25f);
        dodu.Say("Up there is the earth! I think it's time to fly home.", "curious");
        story.Effect(Particles.Confetti, new(0, 300));
        lina.Say("Thank you for guarding my base. Come and see me again on the moon!", "greeting");
        story.Wait(0.5f);
        return story;
    }

    private static (Storyboard Story, Actor Lina, Actor Dodu) AtTheBase(bool hasWall)
    {
        var story = new Storyboard(Backdrops.Moon);
        story.Add(MoonPictures.Base, new(-210, story.Ground + (BaseHeight / 2)), BaseHeight);
        if (hasWall)
            story.Add(s_wall, new(-745, story.Ground + 75), 200, order: 1);
        return (story, Lina(story, 300), story.Add(Cast.Dodu, x: 600, order: 2).WearSpaceHelmet());
    }

    private static (Storyboard Story, Actor Lina, Actor Rover) WithTheRover()
    {
        var story = new Storyboard(Backdrops.Moon);
        return (story, Lina(story, 560), story.Add(OpenVehicles.Rover().Front, x: -260, order: 2));
    }

    private static Actor Lina(Storyboard story, float x, float size = 1) => story.Add(Guests.Get("spacewoman"), x, size: size, order: 2).WearSpaceHelmet();

    /// <summary>A stone comes flying, hits something, and falls down.</summary>
    private static void Throw(Storyboard story, Vector2 hits, Vector2 falls)
    {
        var stone = story.Add(Pictures.Get("rock"), new(-1100, 560), 90, order: 5);
        stone.Slide(hits, 0.7f);
        story.Wait(0.7f);
        story.Sound("thump");
        story.Effect(Particles.Pop, hits);
        stone.Slide(falls, 0.4f);
        story.Wait(0.3f);
    }
}
