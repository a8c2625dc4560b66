namespace Tovana.Contents.Exp.E0163;

/// <summary>How papa bear comes up to his house, and what he says when he wakes up at last.</summary>
internal static class RockStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private const float RockEdge = 270;

    public static Storyboard HouseUpThere()
    {
        var story = new Storyboard(BearRock.From(RockEdge));
        story.Music("BGM017", 0.2f);
        LayPapa(story, -90);
        var tobi = story.Add(BearFamily.Tobi, x: -450, order: 4);
        var vezez = story.Add(Cast.Vezez, x: -720, order: 4);
        tobi.Say("How will papa get up to our house?", "curious");
        vezez.Think(Pulley.Picture).Say("With a wheel and a rope! I've got both.", "correct");
        return story;
    }

    /// <summary>Papa is up on the first rock, and there is a second one. Tobi has climbed it already.</summary>
    public static Storyboard AnotherRock()
    {
        const float Height = 300, Edge = 330;
        var story = new Storyboard(BearRock.From(Edge, Height));
        LayPapa(story, 0);
        story.Add(BearFamily.Tobi, x: Edge + 110, story.Ground + Height - 40, 0.7f, order: 3);
        var vezez = story.Add(Cast.Vezez, x: -620, order: 4);
        var dozo = story.Add(Cast.Dozo, x: -400, order: 5);
        vezez.Say("One more rock! But my arms are so tired.", "wrong");
        dozo.Think(Pulley.Picture).Say("This wheel has a motor. We only have to tell it which way to turn!", "correct");
        return story;
    }

    public static Storyboard PapaWakesUp()
    {
        var story = new Storyboard(BearRock.Home);
        story.Music("BGM017", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: -20, size: 1.15f, order: 2);
        papa.Act("sleep", then: "sleep");
        var tobi = story.Add(BearFamily.Tobi, x: -330, order: 3);
        var bimo = story.Add(Cast.Bimo, x: -620, order: 3);
        story.Wait(0.8f);
        papa.Act("surprise");
        story.Sound("yawn");
        story.Wait(1);
        papa.Say("Aah, what a lovely nap! Did I sleep for a long time?", "greeting");
        tobi.Say("Papa! You're awake, and we're home!", "correct");
        bimo.Act("cheer", then: "cheer");
        story.SeeYourself();
        papa.Say("Did you bring me all the way up here? Thank you, my friends!", "clear");
        return story;
    }

    public static Storyboard HangsUpThePhoto()
    {
        var story = new Storyboard(BearRock.Home);
        story.Music("BGM017", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: 290, size: 1.15f, order: 2);
        story.Add(BearFamily.Tobi, x: 600, order: 3).Act("clap");
        story.Cue(Photo);
        papa.Say("What a beautiful photo! I'll hang it up over my bed.", "correct");
        return story;
    }

    /// <summary>It goes on behind the open hand, and behind the faces.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var story = new Storyboard(BearRock.Home);
        story.Add(BearFamily.Papa, x: -120, size: 1.5f).Act("smile", then: "smile");
        story.Wait(4);
        return story;
    }

    /// <summary>So much fun makes him tired.</summary>
    public static Storyboard FallsAsleepAgain()
    {
        var story = new Storyboard(BearRock.HomeInTheEvening);
        story.Music("BGM017", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: 220, size: 1.15f, order: 2);
        var tobi = story.Add(BearFamily.Tobi, x: -90, order: 3);
        var bimo = story.Add(Cast.Bimo, x: -380, order: 3);
        papa.Say("Thank you for your help! Now I'll just have a little ...", "greeting");
        papa.Act("sleep", then: "sleep");
        story.Sound("snore");
        story.Wait(1.4f);
        tobi.Say("Oh, Papa! Not again!", "surprise");
        bimo.Say("Shh! Good night, Papa bear. Bye-bye!", "greeting");
        return story;
    }

    /// <summary>Asleep on his wagon.</summary>
    private static void LayPapa(Storyboard story, float x)
    {
        const float Size = 0.8f;
        story.Add(BearFamily.Papa, x + 30, story.Ground + (PapasWagon.Look.Rim * Size), 0.95f, order: 2).Act("sleep", then: "sleep");
        story.Add(PapasWagon.Look.Front, x, size: Size, order: 3);
    }
}
