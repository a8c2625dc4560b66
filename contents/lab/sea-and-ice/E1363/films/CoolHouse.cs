namespace Tovana.Contents.Exp.E1363;

/// <summary>Penguins whose ice has melted, and the house that stays cool.</summary>
internal static class CoolHouse
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    public static Backdrop Land => Backdrops.IceFloes;

    private static Picture House => PenguinHouse.Whole();

    public static Storyboard IceIsGone()
    {
        var story = new Storyboard(Land);
        story.Music("BGM010", 0.25f);
        var (penguin, vezez) = (story.Add(Animals.Get("penguin"), x: -190, size: 1.3f, order: 2), story.Add(Cast.Vezez, x: 260, size: 1.3f, order: 2));
        penguin.Say("It's so hot! Our ice is melting away.", "wrong");
        vezez.Say("Then let's build you a cool house!", "correct");
        return story;
    }

    public static Storyboard IsTooWarm()
    {
        var (story, penguin, dodu) = AtTheHouse();
        penguin.Say("What a lovely house! But it's still warm inside.", "wrong");
        dodu.Think(PartPictures.Blades).Say("A fan makes a nice breeze! But it needs power that makes no smoke.", "correct");
        return story;
    }

    /// <summary>Goes on and on while the child thinks. There is room below for the answers.</summary>
    public static Storyboard Wonders()
    {
        var (story, penguin, dodu) = AtTheHouse();
        dodu.Act("curious");
        story.Wait(2.5f);
        penguin.Act("curious");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard ShowsThePhoto()
    {
        var story = new Storyboard(Land.At(Daytime.Evening));
        story.Music("BGM010", 0.2f);
        story.Add(PenguinHouse.Home, new(330, story.Ground + 180), 430);
        var penguin = story.Add(Animals.Get("penguin"), x: 30, size: 1.2f, order: 2);
        story.Add(Cast.Dodu, x: 640, order: 3).Act("clap");
        story.Cue(Photo);
        story.Sound("sparkle");
        penguin.Say("Look, your photo! We'll hang it up in our new house.", "dance");
        story.Wait(1);
        return story;
    }

    public static Storyboard SaysGoodbye()
    {
        var story = new Storyboard(Land.At(Daytime.Night));
        story.Music("BGM006", 0.25f);
        story.Add(PenguinHouse.HomeAtNight, new(330, story.Ground + 180), 430);
        var (penguin, dodu) = (story.Add(Animals.Get("penguin"), x: -420, size: 1.2f, order: 2), story.Add(Cast.Dodu, x: -100, size: 1.25f, order: 2));
        penguin.Say("So nice and cool! Thank you for our house.", "dance");
        dodu.Say("And remember: switch off what you don't need. That helps the ice, too. Bye-bye!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Penguin, Actor Dodu) AtTheHouse()
    {
        var story = new Storyboard(Land);
        story.Add(House, new(300, story.Ground + 200), 430);
        return (story, story.Add(Animals.Get("penguin"), x: -60, size: 1.2f, order: 2), story.Add(Cast.Dodu, x: -400, size: 1.3f, order: 2));
    }
}
