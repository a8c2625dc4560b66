namespace Tovana.Contents.Exp.E1961;

/// <summary>Why one can't just move to the moon.</summary>
internal static class MoonStory
{
    /// <summary>Where the packed hold stands.</summary>
    public static readonly Vector2 HoldAt = new(260, -130);

    private const float LookSeconds = 5;

    private static SkeletonData Lina => Guests.Get("spacewoman");

    /// <summary>The valley that was chosen for its ice.</summary>
    private static Backdrop Valley => Backdrops.Moon.With(static place =>
    {
        place.Picture(MoonPictures.IceLake, new(640, -265), 100, order: -1);
        place.Picture(MoonPictures.IceLake, new(-760, -225), 66, order: -1);
    });

    /// <summary>Where rockets stand, and are loaded.</summary>
    public static Backdrop Harbour => Backdrops.Bay;

    public static Storyboard HasFoundAPlace()
    {
        var (story, lina, vezo) = OnTheMoon();
        story.Music("BGM007", 0.25f);
        vezo.Say("This is where we'll live!", "correct");
        lina.Think(Pictures.Get("house with garden")).Say("But what do we need for a house up here?", "curious");
        return story;
    }

    public static Storyboard CrewCalls()
    {
        var (story, lina, vezo) = OnTheMoon();
        lina.Say("There you are! Wave to us!", "greeting");
        story.SeeYourself();
        vezo.Act("greeting", then: "greeting");
        story.Wait(LookSeconds);
        vezo.Say("On the moon we hop very slowly. Hop with me!", "jump");
        story.Wait(LookSeconds);
        lina.Say("And now stretch out your arms, and fly like a rocket!", "arms_up");
        story.Wait(LookSeconds);
        vezo.Say("There's no air up here, no rain, and no shop!", "wrong");
        lina.Say("So we have to bring everything along.");
        story.SeeTheFriendAlone();
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, lina, vezo) = OnTheMoon();
        foreach (var friend in new[] { lina, vezo })
            friend.Act("greeting");
        story.Wait(4);
        return story;
    }

    public static Storyboard BoxIsEmpty()
    {
        var story = new Storyboard(Harbour);
        story.Music("BGM002", 0.2f);
        story.Add(MoonPictures.Hold, new(130, -130), MoonPictures.Hold.Size.Y);
        // He is back from the moon. No palm stands behind the rocket.
        var rocket = story.Add(Vehicles.Get("rocket"), x: -410, size: 1.2f);
        story.Sound("rocket", 0.4f);
        rocket.Act("down");
        story.Wait(1.8f);
        var vezo = story.Add(Cast.Vezo, x: -180, y: -400, size: 1.1f, order: 5).Appear();
        vezo.Run(600);
        vezo.Say("Our box is still empty. Come on, let's pack!", "greeting");
        return story;
    }

    /// <summary>The child has forgotten the solar panels.</summary>
    public static Storyboard HasNoPower() => IsDark(MoonModule.Home.Dome);

    /// <summary>The child has forgotten the solar panels, and the house, too.</summary>
    public static Storyboard HasNoPowerAndNoHouse() => IsDark();

    /// <summary>The child has forgotten the house that is full of air. The panels stand in the open: under a dome they would look like one.</summary>
    public static Storyboard HasNoAir()
    {
        var (story, lina, vezo) = OnTheMoon(MoonModule.SolarPanels.Inside);
        vezo.Say("I'd like to take my helmet off!", "curious");
        lina.Think(MoonModule.Home.Dome).Say("Stop! There's no air out here. We've forgotten the house that's full of air.", "refusal");
        return story;
    }

    public static Storyboard IsReady()
    {
        var story = new Storyboard(Harbour);
        story.Music("BGM002", 0.25f);
        story.Add(MoonPictures.PackedHold, HoldAt, MoonPictures.PackedHold.Size.Y);
        var (lina, vezo) = (story.Add(Lina, x: -480, size: 1.1f), story.Add(Cast.Vezo, x: -230, size: 1.2f));
        vezo.Say("All packed! Our whole house fits into one box.", "clear");
        lina.Say("Tomorrow we'll take off. I can hardly wait!", "correct");
        story.Wait(-1);
        story.Cue(FarewellStage.NearlyOver);
        return story;
    }

    private static Storyboard IsDark(Picture? built = null)
    {
        var (story, lina, vezo) = OnTheMoon(built);
        story.Sound("sink");
        story.Add(MoonPictures.Dark, default, Backdrop.Height, order: 20);
        vezo.Say("Help, it's dark! No lamp is on.", "surprise");
        lina.Think(MoonModule.SolarPanels.Inside).Say("And it's so cold! We've forgotten the solar panels. They make power.", "shiver");
        return story;
    }

    /// <param name="built">What stands there already.</param>
    private static (Storyboard Story, Actor Lina, Actor Vezo) OnTheMoon(Picture? built = null)
    {
        var story = new Storyboard(Valley);
        if (built is not null)
            story.Add(built, new(380, -150), 420);
        return (story, story.Add(Lina, x: -330, size: 1.2f, order: 2).WearSpaceHelmet(), story.Add(Cast.Vezo, x: -30, size: 1.2f, order: 2).WearSpaceHelmet());
    }
}
