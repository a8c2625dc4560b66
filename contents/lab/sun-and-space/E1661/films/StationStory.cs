namespace Tovana.Contents.Exp.E1661;

/// <summary>What happens to the space station before the child helps, and after.</summary>
internal static class StationStory
{
    /// <summary>Where she floats when she wakes up.</summary>
    public static readonly Vector2 InTheMorning = new(-160, Feet);

    private const float Feet = -300, FlySeconds = 1.2f, LookSeconds = 5;

    /// <summary>Where each thing is kept, and where it floats after the bump.</summary>
    private static readonly (string Thing, float Height, Vector2 Kept, Vector2 Floats)[] s_things =
    [
        ("red apple", 90, new(-310, -95), new(-620, 80)), ("toothbrush", 100, new(-200, -90), new(-700, 350)), ("teddy bear", 130, new(310, -75), new(500, 330)),
        ("book", 100, new(430, -90), new(620, -60)), ("spoon", 100, new(200, -90), new(250, -390)), ("headphone", 110, new(550, -85), new(-520, -370)),
    ];

    public static Storyboard IsHit()
    {
        var (story, lina) = Inside(x: 0);
        var things = Lay(story);
        story.Music("BGM007", 0.2f);
        // One sees it through the right window, for a moment.
        var dark = story.Add(Pictures.Get("satellite").Silhouette(Color.Rgb(0x8E7FD0)), new(475, 235), 80).Appear();
        dark.Slide(new(645, 120), 1.1f);
        lina.Say("Here it comes!", "surprise");
        dark.Vanish();
        story.Sound("crash");
        story.Look(new Vector2(90, 40), 1.1f, 0.12f);
        story.Wait(0.12f);
        story.Look(new Vector2(-90, -40), 1.1f, 0.16f);
        foreach (var (actor, floats) in things)
            actor.Slide(floats, FlySeconds);
        story.Wait(0.16f);
        story.LookBack(0.5f);
        lina.Say("Whoa! Now everything's floating around!");
        return story;
    }

    public static Storyboard Calls()
    {
        var (story, lina) = Inside(x: -190, size: 1.5f);
        Scatter(story);
        lina.Say("There you are! Wave to me!", "greeting");
        story.SeeYourself();
        lina.Act("greeting");
        story.Wait(LookSeconds);
        story.SeeTheFriendAlone();
        lina.Say("Something has bumped into my station, and I can't find anything. Will you help me?");
        return story;
    }

    public static Storyboard IsThirsty()
    {
        var (story, lina) = Inside(x: -60, size: 1.2f);
        Scatter(story);
        lina.Think(Pictures.Get("droplet")).Say("I'm so thirsty! But water doesn't pour up here.", "curious");
        return story;
    }

    /// <summary>The next morning she sees what it was that flew by.</summary>
    public static Storyboard WakesUp()
    {
        var (story, lina) = Inside(InTheMorning.X);
        Scatter(story);
        // She has slept in it.
        story.Add(StationThings.BagBack, new(300, -40), StationThings.BagBack.Size.Y);
        story.Add(StationThings.BagFront, new(300, -195), StationThings.BagFront.Size.Y, order: 1);
        story.Music("BGM007", 0.25f);
        lina.Say("Good morning! I slept so well. Thank you for looking after me!", "greeting");
        story.Change(Backdrops.OpenSpace);
        foreach (var (thing, height, from, to) in new (string, float, Vector2, Vector2)[]
        {
            ("satellite", 260, new(-1300, 220), new(-380, 120)), ("wrench", 170, new(1300, 120), new(330, 250)), ("nut and bolt", 150, new(1300, -300), new(160, -210)), ("screwdriver", 150, new(-1300, -260), new(-560, -250)),
        })
            story.Add(Pictures.Get(thing), from, height).Slide(to, 4);
        lina = story.Add(Guests.Get("spacewoman"), x: 620, y: -480, size: 1.1f).WearSpaceHelmet().Stay("float");
        story.Wait(1.2f);
        lina.Say("Look out there! So many old things are flying around.");
        story.Wait(-1);
        story.Cue(FarewellStage.NearlyOver);
        return story;
    }

    private static (Storyboard Story, Actor Lina) Inside(float x, float size = 1.1f)
    {
        var story = new Storyboard(Backdrops.SpaceStation);
        return (story, story.Add(Guests.Get("spacewoman"), x, y: Feet, size, order: 5).Stay("float"));
    }

    private static IReadOnlyList<(Actor Thing, Vector2 Floats)> Lay(Storyboard story) =>
        [.. s_things.Select(one => (story.Add(Pictures.Get(one.Thing), one.Kept, one.Height), one.Floats))];

    private static void Scatter(Storyboard story)
    {
        foreach (var (i, (thing, height, _, floats)) in s_things.Index())
            story.Add(Pictures.Get(thing), floats, height).Slide(floats + new Vector2(i % 2 == 0 ? 50 : -40, i % 3 == 0 ? -40 : 30), 10);
    }
}
