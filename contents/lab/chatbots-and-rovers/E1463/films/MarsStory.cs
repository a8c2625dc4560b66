namespace Tovana.Contents.Exp.E1463;

/// <summary>The story of a big rover who flies to Mars, where a small one waits for him.</summary>
internal static class MarsStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private static SkeletonData BigRover => OpenVehicles.Rover(isBig: true).Front;

    private static Backdrop Home => Backdrops.HillTop.At(Daytime.Night);

    public static Storyboard LeavesTheEarth()
    {
        const float FlySeconds = 5, SeenSeconds = 3.8f;
        var story = new Storyboard(Backdrops.OpenSpace);
        story.Add(FromSpace.Earth, new(-480, -60), 620);
        var ship = story.Add(MarsShip.Look, new(-420, -20), 250, order: 1);
        story.Sound("rocket", 0.4f);
        ship.Slide(new(1300, 80), FlySeconds);
        story.Do(() => ship.Figure.Node.ScaleTo(1, FlySeconds).From(new(0.25f)).Ease(Ease.InOutSine));
        story.Wait(SeenSeconds);
        return story;
    }

    public static Storyboard FliesToMars()
    {
        const float EnterSeconds = 1.4f, RestSeconds = 0.5f, TellSeconds = 3.5f, ComeSeconds = 3, OnSeconds = 3.5f, SeenSeconds = 1;
        var story = new Storyboard(Backdrops.OpenSpace);
        var mars = story.Add(FromSpace.Mars, new(640, 150), 100);
        var ship = story.Add(MarsShip.Look, new(-900, -80), 250, order: 1);
        story.Sound("rocket", 0.4f);
        ship.Slide(new(-200, -60), EnterSeconds);
        story.Wait(EnterSeconds + RestSeconds);
        ship.Say("The earth is far away now. And that red ball over there is Mars!", "curious");
        story.At(EnterSeconds + RestSeconds + TellSeconds);
        story.Sound("rocket", 0.4f);
        // Mars comes nearer, until it is as large as in the flight that follows.
        mars.Slide(new(600, 145), ComeSeconds);
        story.Do(() =>
        {
            mars.Figure.Node.ScaleTo(1.7f, ComeSeconds).Ease(Ease.InOutSine);
            ship.Figure.Node.MoveBy(new(320, 150), ComeSeconds).Ease(Ease.Linear);
            ship.Figure.Node.ScaleTo(0.6f, ComeSeconds).Ease(Ease.Linear);
        });
        story.Wait(ComeSeconds);
        story.Do(() =>
        {
            ship.Figure.Node.MoveBy(new(380, 45), OnSeconds).Ease(Ease.OutSine);
            ship.Figure.Node.ScaleTo(0.3f, OnSeconds).Ease(Ease.OutSine);
        });
        // It is still on its way when the film ends.
        story.Wait(SeenSeconds);
        return story;
    }

    public static Storyboard MeetsHisFriend()
    {
        var (story, big, small) = OnMars();
        story.Music("BGM010", 0.15f);
        small.Run(-390);
        small.Say("Hooray, you're here! I've waited so long.", "jump");
        big.Face(small).Say("Hello, little rover! I had a good pilot.", "correct");
        return story;
    }

    public static Storyboard LooksAtThePhoto()
    {
        var (story, big, small) = OnMars(smallAt: -390);
        story.Music("BGM010", 0.15f);
        story.Cue(Photo);
        story.Sound("sparkle");
        small.Say("Is that our pilot?", "curious");
        big.Say("Yes! You brought me all the way to Mars.", "jump");
        story.Wait(1);
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, dozo) = AtHome();
        dozo.Act("greeting");
        story.Wait(3);
        return story;
    }

    public static Storyboard LooksUp()
    {
        var (story, dozo) = AtHome();
        dozo.Say("Do you see the little red dot? Two rovers are driving there now!", "surprise");
        return story;
    }

    /// <summary>There is room for the faces below.</summary>
    public static Storyboard Listens()
    {
        var (story, dozo) = AtHome();
        dozo.Act("curious");
        story.Wait(4);
        return story;
    }

    public static Storyboard SaysGoodNight()
    {
        var (story, dozo) = AtHome();
        story.Music("BGM002", 0.2f);
        story.Effect(Particles.Firework, new(0, 250));
        dozo.Say("You've flown, coded and landed! Good night, dear pilot.", "clear");
        dozo.Act("greeting");
        story.Wait(1);
        return story;
    }

    private static (Storyboard Story, Actor Big, Actor Small) OnMars(float smallAt = -1100)
    {
        var story = new Storyboard(Backdrops.Mars);
        return (story, story.Add(BigRover, x: 350, size: 0.85f, order: 1), story.Add(OpenVehicles.Rover().Front, x: smallAt, size: 0.8f, order: 2));
    }

    private static (Storyboard Story, Actor Dozo) AtHome()
    {
        var story = new Storyboard(Home);
        story.Add(FromSpace.Mars, FromSpace.MarsOverTheHill, 50);
        story.Add(Cast.Bimo, x: -560, size: 1.1f, order: 1);
        story.Add(Cast.Vezo, x: 560, size: 1.1f, order: 1);
        return (story, story.Add(Cast.Dozo, x: -140, size: 1.25f, order: 2));
    }
}
