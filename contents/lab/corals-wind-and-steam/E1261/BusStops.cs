namespace Tovana.Contents.Exp.E1261;

/// <summary>On the way to the party the bus stops. Why? And what does a bus drink?</summary>
internal static class BusStops
{
    private const float BusSize = 1.15f, TurtleSize = 1.05f, StickX = 90, StickSeconds = 1.2f;

    /// <summary>On the grass, behind the rail.</summary>
    private const float Verge = -180;

    public static Storyboard OnTheWay()
    {
        var story = new Storyboard(Backdrops.Road);
        story.Music("BGM001", 0.2f);
        var bus = FilmBus.Add(story, x: -1500, BusSize);
        bus.Drive(to: 60, seconds: 3.4f);
        story.Sound("engine", 0.5f);
        story.Wait(3.2f);
        bus.Stop();
        story.Sound("brake", 0.5f);
        story.Wait(1);
        var blue = story.Add(BandTurtles.Blue, x: 620, y: Verge, size: TurtleSize, order: 5).Appear();
        bus.Empty(1);
        blue.Say("Oh! Our bus has stopped, and it won't start again.", "surprise");
        var pink = story.Add(BandTurtles.Pink, x: -800, y: Verge, size: TurtleSize, order: 5).Appear();
        bus.Empty(4);
        pink.Say("Maybe its tank is empty!", "curious");
        return story;
    }

    /// <summary>One sees into the tank, but not what is at its bottom. There is room below for the answers.</summary>
    public static Storyboard LooksIntoTheTank()
    {
        var (story, blue) = AtTheTank();
        blue.Act("curious");
        story.Wait(2.5f);
        blue.Act("watch");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard IsDry()
    {
        var (story, blue) = AtTheTank();
        var stick = Dip(story, Sticks.Long, Sticks.Floor);
        story.Wait(1);
        blue.Say("It goes all the way down!", "correct");
        story.Effect(Particles.Clear, new(0, 100));
        story.Sound("clear");
        stick.Slide(MiddleOf(foot: Sticks.Mouth + 20), StickSeconds);
        story.Wait(StickSeconds);
        blue.Say("And it's still dry. So the tank is empty!", "surprise");
        return story;
    }

    public static Storyboard IsTooShort()
    {
        var (story, blue) = AtTheTank();
        Dip(story, Sticks.Short, 40);
        blue.Say("Too short! It doesn't reach the bottom.", "wrong");
        return story;
    }

    public static Storyboard IsBent()
    {
        var (story, blue) = AtTheTank();
        Dip(story, Sticks.Bent, Sticks.Mouth);
        story.Sound("knock");
        blue.Say("It's bent, so it gets stuck at the top.", "wrong");
        return story;
    }

    public static Storyboard IsTooThick()
    {
        var (story, blue) = AtTheTank();
        Dip(story, Sticks.Thick, Sticks.Mouth);
        story.Sound("knock");
        blue.Say("That one is too thick. It doesn't fit in!", "wrong");
        return story;
    }

    /// <summary>The purple turtle has brought her books along.</summary>
    public static Storyboard LooksForABook()
    {
        var (story, purple) = BesideTheBus();
        purple.Act("curious");
        story.Wait(2.5f);
        purple.Act("surprise");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard DrinksFuel()
    {
        var (story, purple) = BesideTheBus();
        purple.Hold(Pictures.Get("open book"), 130);
        purple.Act("watch");
        story.Wait(1);
        story.Effect(Particles.Clear, new(0, 100));
        story.Sound("clear");
        purple.Say("Here it is: a bus drinks fuel, and it comes out of a pump.", "correct");
        story.Wait(-1.5f);
        story.Effect(Particles.Clear, new(-100, 0));
        story.Wait(1.5f);
        purple.Think(Pictures.Get("fuel pump")).Say("We need a gas station!", "greeting");
        return story;
    }

    public static Storyboard IsTowed()
    {
        const float Way = 1800, Seconds = 4, BusX = -440;
        var story = new Storyboard(Backdrops.Road);
        var bus = FilmBus.Add(story, x: BusX, BusSize);
        var rope = story.Add(s_rope, new(20, story.Ground + 90), 20, order: 1);
        var truck = story.Add(Vehicles.Get("crane truck"), x: 470, size: 1.1f, order: 2);
        bus.Say(BandTurtles.Pink, "I can see one, just behind the hill!");
        bus.Say(BandTurtles.Blue, "And this tow truck will pull us there!");
        truck.Act("move", then: "move");
        bus.Roll(to: Way + BusX, Seconds);
        foreach (var actor in new[] { rope, truck })
            actor.Slide(actor.Middle + new Vector2(Way, 0), Seconds);
        story.Sound("engine", 0.5f);
        story.Wait(3);
        return story;
    }

    private static readonly Picture s_rope = Picture.Draw("tow rope", 240, 20, static p => p.Fill(Craft.Box(0, 0, 236, 12, 6), Colors.Wood.Darker(0.2f)));

    private static (Storyboard Story, Actor Blue) AtTheTank()
    {
        var story = new Storyboard(Backdrops.Road);
        story.Add(Sticks.Tank, default, Backdrop.Height, order: 1);
        return (story, story.Add(BandTurtles.Blue, x: -430, y: -490, size: 1.8f, order: 8));
    }

    /// <summary>Lets a stick down into the tank until its foot is there.</summary>
    private static Actor Dip(Storyboard story, Picture stick, float foot)
    {
        var actor = story.Add(stick, MiddleOf(foot: Backdrop.Height / 2), Sticks.Height, order: 3);
        actor.Slide(MiddleOf(foot), StickSeconds);
        story.Wait(StickSeconds);
        return actor;
    }

    private static Vector2 MiddleOf(float foot) => new(StickX, foot + (Sticks.Height / 2));

    private static (Storyboard Story, Actor Purple) BesideTheBus()
    {
        var story = new Storyboard(Backdrops.Road);
        FilmBus.Add(story, x: 470, BusSize, y: -236).Empty(1, 3, 4);
        story.Add(BandTurtles.Pink, x: -800, y: Verge, size: TurtleSize, order: 5);
        story.Add(BandTurtles.Blue, x: -610, y: Verge, size: TurtleSize, order: 5);
        story.Add(Pictures.Get("books"), new(-400, Verge + 70), 180, order: 6);
        return (story, story.Add(BandTurtles.Purple, x: -200, y: Verge - 10, size: 1.1f, order: 7));
    }
}
