namespace Tovana.Contents.Exp.E1161;

/// <summary>The story at the end: friends sit beside the sloth, and hear what it dreams of.</summary>
internal static class SlothHasVisitors
{
    private const float Top = 330, Seat = -150, Sink = 25;

    public static Storyboard IsHappy()
    {
        var (story, sloth, bimo, dozo) = Visit();
        sloth.Say("You climbed up here, just for me!");
        dozo.Say("We looked for you everywhere!");
        sloth.Say("The best leaves grow up here. They're only for sloths!");
        bimo.Say("Then enjoy your dinner!", "smile");
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, _, bimo, dozo) = Visit();
        bimo.Act("smile");
        story.Wait(2.5f);
        dozo.Act("smile");
        story.Wait(2.5f);
        return story;
    }

    /// <summary>Another tree is far away for somebody so slow.</summary>
    public static Storyboard WouldLikeToBeFast()
    {
        var (story, sloth, bimo, dozo) = Visit();
        sloth.Think(Pictures.Get("evergreen tree")).Say("My friend lives in that tree over there.");
        sloth.Say("But I'm so slow! I need a whole day.");
        sloth.Think(null);
        dozo.Say("A whole day? Oh dear!", "surprise");
        bimo.Think(Pictures.Get("rope")).Say("We'll think of something fast!", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Sloth, Actor Bimo, Actor Dozo) Visit()
    {
        var story = new Storyboard(Backdrops.Treetops.At(Daytime.Evening));
        story.Add(SlothTrees.Bough(2400), new(0, Top), 140, order: 1);
        story.Add(SlothTrees.Bough(2400), new(0, Seat - 20), 140, order: 1);
        foreach (var (i, x) in new[] { -560f, -130, 270, 620 }.Index())
            story.Add(SlothTrees.Leaves(i), new(x, Top - 70), 150);
        var sloth = story.Add(SlothTrees.Sloth, x: 60, y: Top - (SlothTrees.HangingHeight * 1.1f), size: 1.1f, order: 2);
        sloth.Stay("hang");
        var (bimo, dozo) = (story.Add(Cast.Bimo, x: -330, y: Seat - Sink, order: 3), story.Add(Cast.Dozo, x: 430, y: Seat - Sink, order: 3));
        bimo.Stay("sit");
        dozo.Stay("sit");
        return (story, sloth, bimo, dozo);
    }
}
