namespace Tovana.Contents.Exp.E1461;

/// <summary>The story of a little rover who fell asleep on Mars.</summary>
internal static class RoverStory
{
    public static Backdrop Evening { get; } = Backdrops.HillTop.At(Daytime.Night);

    private static Picture Rover => OpenVehicles.Rover().Front.ToPicture();

    public static Storyboard StarsAreOut()
    {
        var story = new Storyboard(Evening);
        story.Music("BGM012", 0.2f);
        var bimo = story.Add(Cast.Bimo, x: -300, size: 1.2f);
        var dozo = story.Add(Cast.Dozo, x: 260, size: 1.2f);
        story.Add(FromSpace.Mars, new(65, 380), 50);
        dozo.Say("Look, a little red star!", "surprise");
        bimo.Say("That isn't a star. That's Mars!", "curious");
        story.Sound("phone");
        return story;
    }

    public static Storyboard VezoCalls()
    {
        var (story, vezo) = AtHome();
        vezo.Say("Hello! Can you see me?", "greeting");
        story.SeeYourself();
        vezo.Say("I can see you, too! How nice.", "correct");
        vezo.Think(Rover).Say("This is my little rover. He drives around on Mars, all by himself.", "curious");
        vezo.Say("But he doesn't answer any more. I can't find him!", "wrong");
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, vezo) = AtHome();
        vezo.Act("greeting");
        story.Wait(3);
        return story;
    }

    public static Storyboard OffToSpace()
    {
        var story = new Storyboard(Evening);
        var rocket = story.Add(Vehicles.Get("rocket"), 0, story.Ground, 1.1f);
        var vezo = story.Add(Cast.Vezo, x: -420, size: 1.1f);
        vezo.Say("Thank you! Three, two, one, lift-off!", "correct");
        vezo.Run(-60);
        story.Wait(0.7f);
        story.Do(() =>
        {
            vezo.Figure.Node.IsSwitchedOn = false;
            rocket.Figure.Seat(Cast.Vezo);
        });
        story.Sound("rocket");
        rocket.Act("up", then: "up");
        rocket.Slide(new(0, 1300), 2);
        story.Wait(1.8f);
        return story;
    }

    /// <summary>Dust lies on him, so that he gets no power.</summary>
    public static Storyboard WakesUp()
    {
        var story = new Storyboard(Backdrops.Mars);
        var rover = story.Add(OpenVehicles.Rover().Front, x: 0, size: 1.1f, order: 2);
        var dust = story.Add(MarsThings.Dust, new(-80, rover.Place.Y + 400), 110, order: 3);
        story.Sound("snore");
        story.Wait(1.2f);
        story.Sound("wind", 0.5f);
        dust.Slide(new(1500, 300), 1.6f);
        story.Wait(1.2f);
        rover.Say("Oh! Good morning. I was covered in dust.", "surprise");
        rover.Say("Now the sun is shining on my panel again, and I can drive!", "jump");
        return story;
    }

    public static Storyboard PicturesArrive()
    {
        var (story, vezo) = AtHome();
        story.Sound("message");
        vezo.Say("My rover has sent me pictures!", "surprise");
        story.Add(Finds.Ice.Inside, new(440, 130), 330, order: 3).Appear();
        vezo.Say("Ice! There's ice on Mars!", "jump");
        vezo.Think(OpenVehicles.Rover(isBig: true).Front.ToPicture()).Say("I want to know more. Let's send a big rover, too!", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Vezo) AtHome()
    {
        var story = new Storyboard(Backdrops.ToyRoom.At(Daytime.Night));
        return (story, story.Add(Cast.Vezo, x: -220, size: 1.5f, order: 2));
    }
}
