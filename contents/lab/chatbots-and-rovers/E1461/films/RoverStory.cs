namespace Tovana.Contents.Exp.E1461;

/// <summary>The story of a little rover who fell asleep on Mars.</summary>
internal static class RoverStory
{
    public static Backdrop Evening { get; } = Backdrops.HillTop.At(Daytime.Night);

    /// <summary>Over the cameras of a rover while he sleeps.</summary>
    private static readonly Picture s_lids = Picture.Draw("lids of a rover", 130, 70, static p =>
    {
        foreach (var x in new[] { -31, 31 })
        {
            p.Fill(Shape.Circle(new(x, 0), 28), Color.Rgb(0xD5DAE6));
            p.Stroke(Shape.Draw(o => o.Move(x - 20, -2).Curve(x, -16, x + 20, -2)), Colors.Ink, 6);
        }
    });

    private static Picture Rover => OpenVehicles.Rover().Front.ToPicture();

    public static Storyboard StarsAreOut()
    {
        var story = new Storyboard(Evening);
        story.Music("BGM007", 0.2f);
        var bimo = story.Add(Cast.Bimo, x: -300, size: 1.2f);
        var dozo = story.Add(Cast.Dozo, x: 260, size: 1.2f);
        story.Add(FromSpace.Mars, FromSpace.MarsOverTheHill, 50);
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
        vezo.Say("How nice! I'd like you to meet somebody.", "correct");
        vezo.Think(Rover).Say("This is my little rover. He drives around on Mars, all by himself.", "curious");
        vezo.Say("But now he isn't answering, and I can't find him!", "wrong");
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
        story.Add(FromSpace.Mars, FromSpace.MarsOverTheHill, 50);
        var rocket = story.Add(Vehicles.Get("rocket"), 0, story.Ground, 1.1f).Seat(Cast.Vezo);
        foreach (var (friend, x) in new[] { (Cast.Bimo, -600f), (Cast.Dozo, 600) })
            story.Add(friend, x, size: 1.1f, order: 2).Act("greeting", then: "greeting");
        rocket.Say(Cast.Vezo, "Thank you! Three, two, one, lift-off!");
        story.Sound("rocket");
        rocket.Act("move", then: "move").Slide(new(0, 1300), 3);
        story.Wait(2.4f);
        return story;
    }

    /// <summary>Dust lies on him, so that he gets no power.</summary>
    public static Storyboard WakesUp()
    {
        var story = new Storyboard(Backdrops.Mars);
        var rover = story.Add(OpenVehicles.Rover().Front, x: 0, size: 1.1f, order: 2);
        var dust = story.Add(MarsThings.Dust, new(-80, rover.Place.Y + 400), 110, order: 3);
        Node lids = null!;
        story.Do(() => lids = rover.Figure.Bone("head").Picture(s_lids, new(9, 180), 98, order: 3).Node);
        story.Sound("snore");
        story.Wait(1.2f);
        story.Sound("wind", 0.5f);
        dust.Slide(new(1500, 300), 1.6f);
        story.Wait(1.2f);
        story.Do(() => lids.Destroy());
        rover.Say("Oh! Good morning. I was covered in dust.", "surprise");
        rover.Say("Now the sun is shining on my panel again, and I can drive!", "jump");
        return story;
    }

    public static Storyboard PicturesArrive()
    {
        // He has flown there himself, and floats above the red planet.
        var story = new Storyboard(Backdrops.OpenSpace);
        story.Add(FromSpace.Mars, new(690, -260), 420);
        var vezo = story.Add(Cast.Vezo, x: -300, y: -330, size: 1.4f, order: 2).WearSpaceHelmet().Stay("float");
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
