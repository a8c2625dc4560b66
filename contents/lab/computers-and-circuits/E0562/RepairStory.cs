namespace Tovana.Contents.Exp.E0562;

/// <summary>The story around the repair.</summary>
internal static class RepairStory
{
    private const float LaptopHeight = 430;

    /// <summary>Short, since the child waits to look for the parts.</summary>
    public static Storyboard ThreePartsAreMissing()
    {
        var (story, zerodavi, vezez) = AtTheComputer(LaptopPictures.Whole(inside: LaptopPictures.BoardWithGaps));
        story.Music("BGM017", 0.2f);
        zerodavi.Say("My computer won't start!", "wrong");
        vezez.Say("Look, three parts are missing. Let's find them!", "curious");
        return story;
    }

    /// <summary>It goes on behind the open hand.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, zerodavi, vezez) = AtTheComputer(Works);
        zerodavi.Act("greeting");
        vezez.Act("correct");
        story.Wait(4);
        return story;
    }

    private static Picture Works => LaptopPictures.Whole(LaptopPictures.Wallpaper(Colors.Blue, Pictures.Get("sun-with-face")));

    private static (Storyboard Story, Actor Zerodavi, Actor Vezez) AtTheComputer(Picture laptop)
    {
        var story = new Storyboard(Backdrops.Nursery);
        story.Add(Things.Table(Colors.Wood), new(0, -250), 330, order: 1);
        story.Add(laptop, new(0, 20), LaptopHeight, order: 2);
        return (story, story.Add(Cast.Zerodavi, x: 430, size: 1.25f, order: 3), story.Add(Cast.Vezez, x: -430, size: 1.25f, order: 3));
    }
}
