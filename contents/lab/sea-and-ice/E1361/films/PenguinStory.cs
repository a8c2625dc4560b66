namespace Tovana.Contents.Exp.E1361;

/// <summary>Penguins whose ice melts.</summary>
internal static class PenguinStory
{
    private const float FloeHeight = 150;

    private static readonly SkeletonData s_penguin = Animals.Get("penguin");

    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.IceFloes);
        var penguin = story.Add(s_penguin, x: 0, y: -660, size: 2.9f, order: 2);
        penguin.Say("Hello! I'm Pip, the penguin.", "greeting");
        story.SeeYourself();
        penguin.Say("It's getting so warm here!", "wrong");
        story.Sound("crack");
        penguin.Say("The ice is melting under our feet. Please help us!", "surprise");
        return story;
    }

    /// <summary>The ice has begun to break.</summary>
    public static Storyboard IceBreaks()
    {
        var story = new Storyboard(Backdrops.OpenIce);
        var (left, right) = (Floe(story, -270, 560), Floe(story, 290, 600));
        var pip = story.Add(s_penguin, x: -260, size: 1.3f, order: 2);
        var others = new[] { 90, 230, 360, 480 }.Select((x, i) => story.Add(s_penguin, x, size: 1 - (i * 0.08f), order: 2)).ToArray();
        pip.Say("There you are! We've been waiting for you.", "correct");
        story.Sound("crack");
        // What looked like one floe drifts apart, and takes along whoever stands on it.
        foreach (var actor in (Actor[])[left, pip])
            actor.Slide(actor.Middle - new Vector2(110, 0), 4);
        foreach (var actor in (Actor[])[right, .. others])
            actor.Slide(actor.Middle + new Vector2(130, 0), 4);
        foreach (var other in others)
            other.Act("surprise");
        pip.Say("Oh no! Did you hear that? The ice is breaking!", "surprise");
        return story;
    }

    /// <summary>All have come to where the ice holds.</summary>
    public static Storyboard StandOnThickIce()
    {
        var (story, pip, others) = ThickIce();
        story.Music("BGM017", 0.25f);
        foreach (var other in others)
            other.Act("jump");
        pip.Say("We're all here! This ice doesn't crack.", "correct");
        story.EndGladly("jump", [.. others, pip]);
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, pip, others) = ThickIce();
        foreach (var other in others)
            other.Act("jump");
        pip.Act("greeting");
        story.Wait(3);
        return story;
    }

    /// <summary>They are safe for now. But nobody knows yet what makes it so warm.</summary>
    public static Storyboard WhyIsItWarm()
    {
        var (story, pip, _) = ThickIce();
        var dodu = story.Add(Cast.Dodu, x: 560, order: 3).Enter();
        pip.Say("Thank you! Now we have firm ground under our feet.", "correct");
        dodu.Think(Pictures.Get("thermometer")).Say("But why is it getting warmer and warmer?", "curious");
        return story;
    }

    /// <summary>Those who stand on it stand on the ground of the place.</summary>
    private static Actor Floe(Storyboard story, float x, float width) => story.Add(Things.IceFloe(width), new(x, story.Ground - 42), FloeHeight, order: 1);

    private static (Storyboard Story, Actor Pip, Actor[] Others) ThickIce()
    {
        var story = new Storyboard(Backdrops.PolarLand);
        Actor[] others = [.. new[] { -680, -550, -420, -300 }.Select((x, i) => story.Add(s_penguin, x, size: 1 - (i % 2 * 0.15f), order: 1))];
        return (story, story.Add(s_penguin, x: -140, size: 1.5f, order: 2), others);
    }
}
