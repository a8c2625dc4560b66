namespace Tovana.Contents.Exp.E0563;

/// <summary>The story of the computer that works again.</summary>
internal static class AppStory
{
    private const float LaptopHeight = 430;

    /// <summary>Short, since the child waits to touch the screen.</summary>
    public static Storyboard WorksAgain()
    {
        var (story, dozo, zerodavi) = AtTheComputer();
        story.Music("BGM001", 0.2f);
        zerodavi.Say("My computer works again!", "correct");
        dozo.Say("Let's try it out!", "greeting");
        return story;
    }

    /// <summary>It goes on behind the question.</summary>
    public static Storyboard Celebrates()
    {
        var (story, dozo, zerodavi) = AtTheComputer();
        dozo.Act("dance", then: "dance");
        zerodavi.Act("dance", then: "dance");
        story.Wait(5);
        return story;
    }

    private static (Storyboard Story, Actor Dozo, Actor Zerodavi) AtTheComputer()
    {
        var story = new Storyboard(Backdrops.Nursery);
        story.Add(Things.Table(Colors.Wood), new(0, -250), 330, order: 1);
        story.Add(LaptopPictures.Whole(LaptopPictures.Wallpaper(Colors.Green.Lighter(0.2f), Apps.IconOf(IconType.Bimo))), new(0, 20), LaptopHeight, order: 2);
        return (story, story.Add(Cast.Dozo, x: -430, size: 1.25f, order: 3), story.Add(Cast.Zerodavi, x: 430, size: 1.25f, order: 3));
    }
}
