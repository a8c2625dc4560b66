namespace Tovana.Contents.Exp.E1761;

/// <summary>Bimo dives to the whale shark, and learns what it is.</summary>
internal static class WhaleSharkStory
{
    /// <summary>How near one looks at the map in the end, and at which place.</summary>
    public const float Nearness = 1.7f;

    private const float PinHeight = 170;

    private static readonly SkeletonData s_whaleShark = Animals.Get("whale shark");

    public static Vector2 Closer { get; } = WorldMap.At(115, -10);

    /// <summary>Bimo on the telephone, near and with a grown-up.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.Beach);
        story.Add(Guests.Get("father"), x: 420, y: -330);
        var bimo = story.Add(Cast.Bimo, x: -120, y: -480, size: 1.35f, order: 2);
        bimo.Say("Hello! I'm at the beach today.", "greeting");
        story.SeeYourself();
        bimo.Say("Oh! What's that in the water?", "surprise");
        bimo.Say("Wait, I'll send you a message!", "correct");
        return story;
    }

    /// <summary>It stays there; this one goes on and on.</summary>
    public static Storyboard Swims()
    {
        var (story, bimo) = Dive();
        var one = story.Add(s_whaleShark, x: -140, y: -60, size: 1.25f);
        one.Act("swim", then: "swim");
        bimo.Act("curious");
        story.Wait(4);
        return story;
    }

    /// <summary>A whale has to come up for air. A whale shark hasn't.</summary>
    public static Storyboard IsNoWhale()
    {
        var (story, bimo) = Dive();
        var whale = story.Add(Animals.Get("whale"), x: -330, y: -190, size: 1.3f);
        whale.Say("I'm a whale. Whales need air!", "greeting");
        story.Sound("whoosh");
        whale.Act("swim", then: "swim").Slide(new(-200, 900), 2.6f);
        bimo.Say("It has to go up to breathe.", "curious");
        story.Wait(0.6f);
        var one = story.Add(s_whaleShark, x: -1500, y: -60, size: 1.25f);
        one.Slide(new(-140, 110), 2.4f);
        story.Wait(2.4f);
        one.Say("I don't! I can breathe under water.", "greeting");
        bimo.Say("Then you're not a whale!", "correct");
        return story;
    }

    /// <summary>It is a shark, and a friendly one.</summary>
    public static Storyboard IsAShark()
    {
        var (story, bimo) = Dive();
        var one = story.Add(s_whaleShark, x: -140, y: -60, size: 1.25f);
        bimo.Say("A shark! Sharks are fish. And this is the largest fish in the world!", "correct");
        bimo.Say("Will you bite me?", "surprise");
        var food = Enumerable.Range(0, 7).Select(i => story.Add(Pictures.Get("shrimp"), new(330 + (i % 3 * 60), 20 + (i * 29)), 34, order: 2).Appear()).ToArray();
        one.Say("Oh no! I only eat tiny little things. Yum!", "eat");
        foreach (var tiny in food)
            tiny.Vanish();
        story.Effect(Particles.Bubbles, new(260, 120));
        bimo.Say("Phew! But where do you all live? Let's look at the map!", "clear");
        return story;
    }

    /// <summary>On the map, as near as the child has left it, two warm places are marked. There many of them meet.</summary>
    public static Storyboard MeetsOthers()
    {
        var story = new Storyboard(Backdrops.UnderWater);
        story.Add(WorldMap.WhenWarm, OnScreen(default), Nearness * Backdrop.Height);
        foreach (var place in E1761Scene.WarmPlaces)
            story.Add(E1761_WorldWhaleShark.Dot, OnScreen(place), Nearness * E1761_WorldWhaleShark.DotSize, order: 5);
        Mark(WorldMap.At(98, -18), "Here, near Australia, the sea is nice and warm.");
        Mark(WorldMap.At(124, 0), "And here, too, between many little islands!");
        story.Change(Backdrops.UnderWater);
        string[] kinds = ["grey whale shark", "whale shark", "young whale shark"];
        foreach (var (i, kind) in kinds.Index())
            story.Add(Animals.Get(kind), x: -1500 - (i * 260), y: 200 - (i * 260), size: 0.95f, order: i).Slide(new(240 - (i * 250), 300 - (i * 260)), 3.2f);
        story.Sound("bubble");
        story.Wait(1);
        story.Say("Many whale sharks meet there every year.");
        story.Wait(0.8f);
        return story;

        static Vector2 OnScreen(Vector2 place) => Nearness * (place - Closer);

        void Mark(Vector2 place, string line)
        {
            story.Add(Pictures.Get("round pushpin"), OnScreen(place) + new Vector2(0, PinHeight / 2), PinHeight, order: 10).Appear();
            story.Sound("pop");
            story.Say(line);
        }
    }

    /// <summary>The largest fish says hello to the child.</summary>
    public static Storyboard SaysHello()
    {
        var (story, bimo) = Dive();
        var one = story.Add(s_whaleShark, x: -140, y: -60, size: 1.25f);
        bimo.Say("Hello! Somebody would like to meet you.", "greeting");
        story.SeeYourself();
        one.Say("Hello, my friend! I'm a whale shark, and I'm a fish.", "greeting");
        one.Say("I like it warm. Come and visit me!", "smile");
        return story;
    }

    private static (Storyboard Story, Actor Bimo) Dive()
    {
        var story = new Storyboard(Backdrops.UnderWater);
        var bimo = story.Add(Cast.Bimo, x: 560, y: -360, order: 3);
        story.Do(() => bimo.Figure.Dive());
        return (story, bimo);
    }
}
