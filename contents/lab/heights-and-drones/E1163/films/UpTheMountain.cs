namespace Tovana.Contents.Exp.E1163;

/// <summary>The story until the car is on top of the mountain.</summary>
internal static class UpTheMountain
{
    /// <summary>The moment at which the child's car hangs there.</summary>
    public const string ShowCar = "show car";

    private const float RopeY = 330;

    private static readonly Vector2 s_hook = new(40, RopeY);

    /// <summary>A piece of cable from edge to edge.</summary>
    public static Picture Rope { get; } = Picture.Draw("cable from edge to edge", 2400, 20, static p => p.Fill(Craft.Box(0, 0, 2400, 14, 7), Colors.Steel.Darker(0.4f)));

    /// <summary>Where the car hangs in the films.</summary>
    public static Node Hook(Node film) => new("hook", film) { LocalPosition = new(s_hook, 0) };

    public static Storyboard WantsToGoUp()
    {
        var story = new Storyboard(Backdrops.Mountainside);
        story.Music("BGM010", 0.2f);
        var sloth = story.Add(SlothTrees.Sloth, x: -330, size: 1.1f);
        var vezez = story.Add(Cast.Vezez, x: 360, size: 1.2f);
        sloth.Say("It's so pretty up there! But I'm so slow.", "greeting");
        vezez.Say("Let's build a cable car!", "correct");
        return story;
    }

    /// <summary>It runs, and looks like any other.</summary>
    public static Storyboard LooksPlain()
    {
        const float Size = 0.85f;
        var story = AtTheCable();
        var vezez = story.Add(Cast.Vezez, x: 520, size: 1.2f, order: 4);
        story.Do(() =>
        {
            var car = vezez.Figure.Node.Parent!.Ride(CableCar.Make(), default, order: 3);
            foreach (var (i, friend) in new[] { SlothTrees.Sloth, Guests.Get("monkey") }.Index())
                car.Seat(friend, i);
            var place = s_hook - new Vector2(0, CableCars.Hangs * Size);
            (car.Node.Position, car.Node.LocalScale) = (new(place.X - 700, place.Y, 0), new(Size, Size, 1));
            car.Node.MoveTo(place, 2.4f);
        });
        vezez.Say("Our cable car runs! But it looks a bit plain.", "curious");
        var bimo = story.Add(Cast.Bimo, x: -480, size: 1.2f, order: 4);
        bimo.Enter().Hold(Pictures.Get("artist palette")).Say("I've brought paint and stickers!", "correct");
        return story;
    }

    /// <summary>The child's car is there as it was painted.</summary>
    public static Storyboard ListensToBlocks()
    {
        var story = AtTheCable();
        story.Cue(ShowCar);
        var dozo = story.Add(Cast.Dozo, x: 500, size: 1.2f, order: 4);
        var sloth = story.Add(SlothTrees.Sloth, x: -480, size: 1.1f, order: 4);
        sloth.Say("Ooh! What a beautiful cable car!", "correct");
        dozo.Say("And it listens to you! I've built a computer into it.", "greeting");
        dozo.Say("You tell it what to do, and we'll ride up. All aboard!", "correct");
        return story;
    }

    /// <summary>They have arrived, and see the clouds from above.</summary>
    public static Storyboard IsOnTop()
    {
        var story = Summit.Story();
        story.Add(Rope, new(0, RopeY), 20, order: 1);
        story.Cue(ShowCar);
        var sloth = story.Add(SlothTrees.Sloth, x: -430, y: Summit.Ground, size: 1.1f, order: 4);
        story.Add(Cast.Dozo, x: -640, y: Summit.Ground, size: 1.1f, order: 3);
        sloth.Think(Pictures.Get("deciduous tree")).Say("We're on top of the mountain! I can see my tree from here.", "correct");
        var bimo = story.Add(Cast.Bimo, x: 470, y: Summit.Ground, size: 1.1f, order: 4);
        bimo.Hold(Pictures.Get("camera"));
        bimo.Say("That calls for a photo!", "greeting");
        return story;
    }

    private static Storyboard AtTheCable()
    {
        var story = new Storyboard(Backdrops.Mountainside);
        story.Music("BGM010", 0.2f);
        story.Add(Rope, new(0, RopeY), 20, order: 1);
        return story;
    }
}
