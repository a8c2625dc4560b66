namespace Tovana.Contents.Exp.E0162;

/// <summary>What is wrong with some wheels, and how the right ones roll.</summary>
internal static class WheelStory
{
    private const float WheelHeight = 300;

    /// <summary>A heavy stone squashes a slice of an orange.</summary>
    public static Storyboard OrangesAreSoft()
    {
        var story = new Storyboard(BearFamily.MorningWoods);
        var (floor, rock) = (story.Ground, Pictures.Get("rock"));
        var slice = story.Add(Wheel("orange"), new(0, floor + (WheelHeight / 2)), WheelHeight);
        var vezez = story.Add(Cast.Vezez, x: -520, size: 1.1f);
        vezez.Say("An orange is soft. Look!", "curious");
        var stone = story.Add(rock, new(0, floor + 800), 330, order: 2).Appear();
        stone.Slide(new(0, floor + 190), 0.5f);
        story.Wait(0.45f);
        story.Sound("splash");
        story.Effect(Particles.Splash with { Colors = [Colors.Orange, Colors.Yellow], Also = [] }, new(0, floor + 90));
        story.Do(() => slice.Figure.Node.ScaleTo(new Vector3(1.35f, 0.16f, 1), 0.15f));
        story.Wait(0.6f);
        vezez.Say("Heavy things squash it.", "wrong");
        return story;
    }

    /// <summary>A square falls back onto its side.</summary>
    public static Storyboard SquaresHaveCorners()
    {
        var story = new Storyboard(BearFamily.MorningWoods);
        var square = story.Add(Wheel("square"), new(0, story.Ground + (WheelHeight / 2)), WheelHeight);
        var vezez = story.Add(Cast.Vezez, x: -520, size: 1.1f);
        vezez.Say("A square wheel has corners.", "curious");
        for (var i = 0; i < 2; i++)
        {
            story.Sound("bump");
            story.Do(() => square.Figure.Node.PunchTurn(-16, 0.9f, swings: 2));
            story.Wait(0.9f);
        }
        vezez.Say("It always lands on a flat side again, and stays there.", "wrong");
        return story;
    }

    /// <summary>The journey begins.</summary>
    public static Storyboard OffTheyGo()
    {
        var story = new Storyboard(BearFamily.MorningWoods);
        var wagon = new StoryWagon(story, -560);
        wagon.Roll(700, 6);
        wagon.Tobi.Say("Hooray! Round wheels roll, and papa sleeps on.");
        wagon.Bimo.Say("Hold on tight, Tobi! We're going home.");
        return story;
    }

    private static Picture Wheel(string look) => OpenVehicles.CartWheel(look);
}
