namespace Tovana.Contents.Exp.E0262;

/// <summary>The story of the full graph.</summary>
internal static class TheGraphTells
{
    private const float Beside = 630, GraphHeight = 560;

    /// <summary>Where the graph hangs, and how large it is.</summary>
    public static Vector2 GraphPlace { get; } = new(0, 130);
    public static Vector2 GraphArea { get; } = new(GraphHeight);

    public static Storyboard IsReady()
    {
        var (story, bimo, puppy) = Graph();
        bimo.Say("Here's our graph! The more videos there are, the taller the column.", "correct");
        puppy.Say("What does it tell you about me?", "curious");
        return story;
    }

    /// <summary>Bimo waits beside the graph. There is room below for the answers.</summary>
    public static Storyboard Waits()
    {
        var (story, bimo, _) = Graph();
        bimo.Act("curious");
        story.Wait(2.5f);
        bimo.Act("greeting");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard WatchedForLong()
    {
        var (story, _, puppy) = Graph();
        puppy.Think(E0262_Signs.Watch).Say("Yes, three hourglasses! I watched those videos until it was dark.", "wrong");
        return story;
    }

    public static Storyboard LovesBalls()
    {
        var (story, _, puppy) = Graph(Mood.Glad);
        puppy.Think(Pictures.Get("soccer ball")).Say("Yes, the hearts! All those videos are about ball games. I love them!", "correct");
        return story;
    }

    public static Storyboard HatesNoise()
    {
        var (story, bimo, puppy) = Graph();
        puppy.Think(Pictures.Get("megaphone")).Say("Yes, the angry faces! Those videos were much too loud.", "wrong");
        bimo.Say("So that's what the data tells us!", "correct");
        return story;
    }

    /// <summary>One question is left for the next time.</summary>
    public static Storyboard WhoShowedThem()
    {
        var story = new Storyboard(PuppyCase.Garden.At(Daytime.Evening));
        var puppy = story.Add(PuppyCase.Puppy, x: 330, size: 1.2f).Feel(Mood.Sad);
        var detective = story.Add(PuppyCase.Detective, x: -330, size: 1.2f);
        var bimo = story.Add(Cast.Bimo, x: 0, size: 1.2f);
        detective.Say("You watched ball games all day. But you didn't play with your ball!", "curious");
        puppy.Say("Oh! That's why I'm so sad.", "surprise");
        var ball = story.Add(Pictures.Get("soccer ball"), new(-1200, story.Ground + 60), 120, order: 4);
        ball.Act("roll", then: "roll").Slide(new(180, story.Ground + 60), 1.4f);
        bimo.Say("Then come and play with us!", "greeting");
        puppy.Feel(Mood.Glad);
        puppy.Say("Hooray, my ball!", "correct");
        story.Cue(FarewellStage.NearlyOver);
        detective.Think(Pictures.Get("mobile phone")).Say("But who showed him all those videos? Hmm!", "curious");
        return story;
    }

    private static (Storyboard Story, Actor Bimo, Actor Puppy) Graph(Mood mood = Mood.Sad)
    {
        var story = new Storyboard(PuppyCase.Room);
        E0262_Signs.Hang(story, GraphPlace, GraphHeight);
        var (bimo, puppy) = (story.Add(Cast.Bimo, -Beside, size: 1.2f, order: 2), story.Add(PuppyCase.Puppy, Beside, size: 1.2f, order: 2));
        puppy.Feel(mood);
        return (story, bimo, puppy);
    }
}
