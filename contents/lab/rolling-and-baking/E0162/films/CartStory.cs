namespace Tovana.Contents.Exp.E0162;

/// <summary>How it begins: papa bear has to be brought home.</summary>
internal static class CartStory
{
    private static readonly Picture s_wheel = OpenVehicles.CartWheel("round");

    /// <summary>Papa has slept the whole night in the woods.</summary>
    public static Storyboard MorningComes()
    {
        var story = new Storyboard(BearFamily.MorningWoods);
        story.Music("BGM010", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: 60, size: 1.25f);
        papa.Act("sleep", then: "sleep");
        story.Sound("snore");
        var tobi = story.Add(BearFamily.Tobi, x: -330);
        var bimo = story.Add(Cast.Bimo, x: 460, order: 1);
        tobi.Say("Papa has slept here all night!", "surprise");
        bimo.Think(s_wheel).Say("Then let's build a wagon and take him home.", "correct");
        return story;
    }
}
