namespace Tovana.Contents.Exp.E0563;

/// <summary>The story of the computer that works again.</summary>
internal static class AppStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private const float LaptopHeight = 430;

    private static readonly Vector2 s_laptop = new(0, 20);

    /// <summary>The middle of the computer's screen.</summary>
    public static Vector2 Screen => s_laptop + ((LaptopPictures.HingeOfWhole + LaptopPictures.ScreenMiddle) * LaptopHeight / LaptopPictures.WholeHeight);

    /// <summary>Short, since the child waits to touch something.</summary>
    public static Storyboard WillItWork()
    {
        var (story, _, zerodavi) = AtTheComputer(LaptopPictures.Whole());
        story.Music("BGM009", 0.2f);
        zerodavi.Say("Will my computer work today?", "curious");
        return story;
    }

    /// <summary>It goes on behind the button that switches it on.</summary>
    public static Storyboard IsStillOff()
    {
        var (story, dozo, _) = AtTheComputer(LaptopPictures.Whole());
        dozo.Act("curious");
        story.Wait(4);
        return story;
    }

    public static Storyboard IsOn()
    {
        var (story, dozo, zerodavi) = AtTheComputer(On);
        story.Sound("chime");
        zerodavi.Act("correct");
        dozo.Say("Hooray, it works!", "correct");
        return story;
    }

    /// <summary>So many pictures make a computer hot.</summary>
    public static Storyboard GetsHot()
    {
        var (story, _, zerodavi) = AtTheComputer(On);
        ShowFace(story, "hot-face");
        zerodavi.Say("Oh dear! My computer is getting hot.", "wrong");
        return story;
    }

    /// <summary>It goes on behind the fan.</summary>
    public static Storyboard IsHot()
    {
        var (story, dozo, _) = AtTheComputer(On);
        ShowFace(story, "hot-face");
        dozo.Act("curious");
        story.Wait(4);
        return story;
    }

    public static Storyboard CoolsDown()
    {
        var (story, dozo, zerodavi) = AtTheComputer(On);
        var face = ShowFace(story, "hot-face");
        story.Add(Things.Fan(), new(-240, -25), 260, order: 4);
        story.Sound("fan");
        dozo.Say("Nice cool air for the processor!", "greeting");
        face.Vanish();
        ShowFace(story, "smiling face").Appear();
        zerodavi.Say("Ah, that's better! Now it can go on thinking.", "correct");
        return story;
    }

    /// <summary>The photo comes out of the computer.</summary>
    public static Storyboard OpensThePhoto()
    {
        var (story, dozo, zerodavi) = AtTheComputer(On);
        story.Sound("chime");
        story.Cue(Photo);
        zerodavi.Say("Look, my computer can show photos, too!", "correct");
        dozo.Say("Hooray! There's our photo!", "clear");
        return story;
    }

    /// <summary>It goes on behind the question.</summary>
    public static Storyboard Celebrates()
    {
        var (story, dozo, zerodavi) = AtTheComputer(On);
        dozo.Act("dance", then: "dance");
        zerodavi.Act("dance", then: "dance");
        story.Wait(5);
        return story;
    }

    private static Picture On => LaptopPictures.Whole(Screens.Desktop);

    /// <summary>The computer shows how it feels.</summary>
    private static Actor ShowFace(Storyboard story, string face) => story.Add(Pictures.Get(face), Screen, 150, order: 3);

    private static (Storyboard Story, Actor Dozo, Actor Zerodavi) AtTheComputer(Picture laptop)
    {
        var story = new Storyboard(Backdrops.Nursery);
        story.Add(Things.Table(Colors.Wood), new(0, -250), 330, order: 1);
        story.Add(laptop, s_laptop, LaptopHeight, order: 2);
        return (story, story.Add(Cast.Dozo, x: -430, size: 1.25f, order: 3), story.Add(Cast.Zerodavi, x: 430, size: 1.25f, order: 3));
    }
}
