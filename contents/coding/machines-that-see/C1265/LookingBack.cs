namespace Tovana.Contents.Coding.C1265;

/// <summary>The last film: a look back at all whom the child has told what to do. The music of the goodbye goes on under it.</summary>
internal static class LookingBack
{
    public const string Name = "C1265_LookingBack";

    /// <summary>The moment at which the friends begin to say goodbye.</summary>
    public const string Goodbye = "goodbye";

    private const float CircleSize = 560, Open = 5, Closed = 0.001f, CloseSeconds = 1.4f, EndSeconds = 1, DriveSeconds = 3, FlySeconds = 3;
    private const float CardWidth = 760, CardHeight = 640, CardsFrom = 950, CardsApart = 900, FlowWay = 3700, FlowSeconds = 12;
    private const int AboveAll = 900;

    private static readonly StoryPicture[] s_cards =
    [
        new StoryPicture(Colors.Green, CardWidth, CardHeight).Friend(Cast.Bimo, -210, Mood.Glad, "cheer").Friend(Animals.Get("dinosaur"), 130, Mood.Glad, "sit", size: 0.72f),
        new StoryPicture(Colors.Pink, CardWidth, CardHeight).Friend(Guests.Get("bee fairy"), -180, Mood.Glad, "fly", up: 40, size: 0.8f).Friend(Guests.Get("fairy"), 180, Mood.Glad, "greeting"),
        new StoryPicture(Colors.Orange, CardWidth, CardHeight).Friend(Guests.Get("farm robot"), -200, Mood.Glad, "greeting").Friend(Animals.Get("pig"), 90, Mood.Glad).Friend(Animals.Get("chicken"), 280, Mood.Glad),
    ];

    private static Picture Circle { get; } = Picture.Draw("circle that closes", CircleSize, CircleSize, static p => p.Fill(Shape.Circle(CircleSize / 2), Color.White));

    private static Picture Dark { get; } = Picture.Draw("dark around a circle", 100, 100, static p => p.Fill(Craft.Box(0, 0, 100, 100, 0), Colors.Ink));

    public static Storyboard AllWorlds()
    {
        var story = new Storyboard(Backdrops.Road);
        var car = story.Add(Vehicles.Get("car"), x: -900);
        var drone = story.Add(Vehicles.Get("drone"), x: 250, y: 40);
        car.Walk(120);
        for (var i = 0; i < 2; i++)
        {
            story.Sound("engine", 0.4f);
            story.Wait(DriveSeconds / 2);
        }
        story.Sound("success", 0.4f);
        story.Wait(1);
        story.Say("Do you remember? You showed cars the way, and a drone.");
        // It is still there when it is named.
        story.Wait(-1.5f);
        story.Sound("propeller", 0.4f);
        drone.Slide(new(500, 690), FlySeconds);
        story.Wait(FlySeconds);

        // A card for each of the others flows past, from the right to the left.
        story.Sound("whoosh", 0.4f);
        story.Change(Backdrops.Sky);
        foreach (var (i, card) in s_cards.Index())
            story.Add(card.ToPicture(), new(CardsFrom + (i * CardsApart), 0), CardHeight, order: 5).Slide(new(CardsFrom + (i * CardsApart) - FlowWay, 0), FlowSeconds);
        story.Wait(1);
        foreach (var line in new[] { "A dinosaur sat down when you told it to.", "Fairies flew home, and wore what you painted.", "And robots did just what you had written." })
            story.Say(line);
        story.Wait(1.5f);

        story.Change(Backdrops.Stage);
        var bimo = story.Add(Cast.Bimo, x: -330);
        var dozo = story.Add(Cast.Dozo, x: 20);
        var zoder = story.Add(Cast.Zoder, x: 400);
        foreach (var x in new[] { -560, -160, 220, 610 })
            story.Add(Cast.Bimo, x, size: 0.45f, order: 5).Act("cheer", then: "cheer");
        story.Cue(Goodbye);
        story.Wait(0.5f);
        bimo.Say("You can tell cars, fairies and robots what to do. That's wonderful!", "cheer");
        story.Wait(0.2f);
        dozo.Say("What will you do next?", "curious");
        story.Wait(1);
        foreach (var friend in new[] { bimo, dozo })
            friend.Act("greeting", then: "greeting");
        story.Effect(Particles.Confetti, new(0, 400));
        bimo.Say("Bye-bye! See you soon!");
        // Both at once, as friends do.
        story.Wait(-1);
        dozo.Say("Goodbye, my friend!");
        story.Wait(0.5f);
        // Somebody hasn't listened.
        zoder.Act("eat");
        story.Look(zoder);
        story.Sound("whoosh", 0.4f);
        Node? circle = null;
        story.Do(() => circle = CloseAround(zoder));
        story.Wait(1);
        zoder.Say("Oh! Is it over already?", "surprise");
        story.Wait(0.7f);
        zoder.Say("Bye-bye!", "greeting");
        story.Wait(0.7f);
        story.Do(() => circle!.ScaleTo(Closed, EndSeconds));
        story.Wait(EndSeconds);
        return story;
    }

    /// <summary>All gets dark but for a circle around somebody.</summary>
    private static Node CloseAround(Actor who)
    {
        var place = who.Figure.Node.Parent!;
        var dark = place.Picture(Dark, who.Middle, 5 * Backdrop.Height, AboveAll);
        (dark.SortingLayer, dark.Masking) = (SortingLayers.Foreground, Masking.Outside);
        var circle = new Node("circle", place) { LocalPosition = new(who.Middle, 0), LocalScale = new(Open) };
        circle.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(Circle));
        circle.ScaleTo(1, CloseSeconds);
        return circle;
    }
}
