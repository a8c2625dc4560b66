namespace Tovana.Contents.Exp.E0763;

/// <summary>The story of the parcels: from an empty stomach to a high five.</summary>
internal static class ParcelStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    /// <summary>Without its loop, and how much of that height it has with it, above and, to keep its middle, below.</summary>
    private const float CrateHeight = 250, Looped = 1.68f;

    /// <summary>Of rope, for the hook; it fits a box 250 high.</summary>
    public static Picture Loop { get; } = Picture.Draw("loop of rope", 130, 120, static p =>
    {
        var loop = Shape.Draw(static o => o.Move(-42, -50).Curve(-40, 62, 40, 62, 42, -50));
        p.Stroke(loop, Color.Rgb(0x9C6A35), 18);
        p.Stroke(loop, Color.Rgb(0xD9A05B), 9);
    });

    /// <summary>What the child has packed.</summary>
    private static readonly Picture s_crate = Closed(Vessels.Box(Colors.Orange));

    private static readonly Vector2 s_feet = new(-40, -110);

    public static Backdrop Garden { get; } = Backdrops.Garden.In(Season.Winter);

    /// <summary>Milo comes down its path, so that lies where it is drawn.</summary>
    public static Backdrop Valley { get; } = Backdrops.Mountainside.FromOneSide.In(Season.Spring);

    public static Storyboard IsHungry()
    {
        var (story, milo) = OnTheCrag(Daytime.Day);
        milo.Say("Oh dear! My tummy is rumbling.", "wrong");
        story.Sound("hungry");
        milo.Say("I hope the little drone comes back!", "curious");
        return story;
    }

    public static Storyboard IsOnItsWay()
    {
        var story = new Storyboard(Backdrops.AmongPeaks);
        story.Effect(Particles.Snow, default);
        var drone = story.Add(Vehicles.Get("drone"), -1300, 120, 1.1f, order: 2);
        story.Do(() => drone.Figure.Skeleton.SetAttachment("tool", "hook"));
        var box = story.Add(s_crate, new(-1300, -76), CrateHeight * Looped, order: 1);
        story.Sound("drone", 0.5f);
        drone.Slide(new(0, 230), 2.6f);
        box.Slide(new(0, -96), 2.6f);
        story.Wait(3);
        return story;
    }

    /// <summary>Nobody has told it where to go.</summary>
    public static Storyboard IsLost()
    {
        var story = new Storyboard(Garden);
        var vezo = story.Add(Cast.Vezo, x: -420, size: 1.3f, order: 1);
        var dozo = story.Add(Cast.Dozo, x: 430, size: 1.1f, order: 1);
        var drone = story.Add(Vehicles.Get("drone"), 1300, 300, 0.9f, order: 2);
        story.Sound("drone", 0.5f);
        drone.Face(0).Slide(new(0, 160), 2);
        story.Do(() => drone.Figure.Skeleton.SetAttachment("tool", "hook"));
        story.Add(s_crate, new(1300, 126), CrateHeight * 0.85f * Looped, order: 1).Slide(new(0, -120), 2);
        story.Wait(1.6f);
        vezo.Say("Oh! It's back again. It couldn't find the way!", "surprise");
        dozo.Say("And the box is much too heavy. Let's make five small packages.", "talk");
        dozo.Think(Things.Button(Symbol.Up, Colors.Blue)).Say("And before each flight, you tell the drone the way!", "correct");
        return story;
    }

    /// <summary>The sun melts the snow, and there is his path.</summary>
    public static Storyboard ClimbsDown()
    {
        const float Near = 1.2f, LegSeconds = 0.9f;
        var (story, milo) = OnTheCrag(Daytime.Day);
        story.Effect(s_drops, s_feet);
        story.Sound("drip");
        milo.Say("How warm the sun is! The snow is melting.", "correct");
        story.Change(Valley);
        var bimo = story.Add(Cast.Bimo, x: -420, size: 1.1f, order: 1);
        var down = story.Add(MountainRescue.Milo, s_path[0].At.X, s_path[0].At.Y, Near, order: 2);
        story.Do(() => down.Figure.Node.LocalScale = new(s_path[0].Size, s_path[0].Size, 1));
        down.Say("And there's my path! I'm coming down to you.");
        down.Act("walk", then: "walk");
        foreach (var (at, size) in s_path.Skip(1).Append((new(20, story.Ground), Near)))
        {
            down.Face(at.X).Slide(at + down.Middle - down.Place, LegSeconds);
            story.Do(() => down.Figure.Node.ScaleTo(size, LegSeconds));
            story.Wait(LegSeconds);
        }
        down.Face(bimo).Say("Here I am!", "clear");
        bimo.Say("Hooray! Milo is back in the valley.", "clear");
        return story;
    }

    public static Storyboard LooksAtThePhoto()
    {
        var (story, milo) = InTheValley();
        story.Music("BGM001", 0.2f);
        story.Cue(Photo);
        story.Sound("sparkle");
        milo.Say("Is that our photo? How lovely we look!", "surprise");
        milo.Say("I'll hang it up in my cave.", "correct");
        return story;
    }

    public static Storyboard IsGlad()
    {
        var (story, milo) = InTheValley();
        milo.Say("You sent me a drone, and showed it the way. You're my hero!", "clear");
        return story;
    }

    /// <summary>Goes on and on, until the child gives Bimo five.</summary>
    public static Storyboard HoldsUpAHand()
    {
        var story = new Storyboard(Valley);
        story.Add(MountainRescue.Milo, x: 560, size: 1.2f).Act("greeting", then: "sit");
        story.Add(Cast.Bimo, x: -260, y: -450, size: 1.9f, order: 1).Act("greeting");
        story.Wait(4.4f);
        return story;
    }

    public static Storyboard SaysGoodbye()
    {
        var (story, milo) = InTheValley();
        var bimo = story.Add(Cast.Bimo, x: 480, size: 1.1f, order: 2);
        milo.Say("Clip, clop, hooray!", "clear");
        bimo.Say("Thank you for saving Milo. See you soon!", "greeting");
        story.Cue(FarewellStage.NearlyOver);
        story.Effect(Particles.Confetti, new(0, 300));
        milo.Act("dance", then: "dance");
        bimo.Act("dance", then: "dance");
        story.Wait(1.6f);
        return story;
    }

    /// <summary>Water that runs out of melting snow.</summary>
    private static readonly ParticleSettings s_drops = Particles.Shower(380, 420) with { Rate = 9 };

    /// <summary>The bends of the path that one sees in the valley, and how large somebody is there.</summary>
    private static readonly (Vector2 At, float Size)[] s_path = [(new(130, 165), 0.22f), (new(470, 60), 0.34f), (new(40, -65), 0.5f), (new(530, -215), 0.8f)];

    private static Picture Closed(Vessel box) => Picture.Draw("packed crate", box.Front.Size.X, box.Front.Size.Y * Looped, p =>
    {
        var (height, size) = (box.Front.Size.Y, box.Front.Size.Y / 250);
        p.Draw(Loop, Rect.Around(new(0, (height / 2) + (22 * size)), Loop.Size * size));
        box.Front.Draw(p);
        box.Lid!.Draw(p);
    });

    private static (Storyboard Story, Actor Milo) OnTheCrag(Daytime time)
    {
        var story = new Storyboard(Backdrops.AmongPeaks.At(time));
        story.Add(MountainRescue.Crag, MountainRescue.CragBelow(s_feet), MountainRescue.CragHeight);
        return (story, story.Add(MountainRescue.Milo, s_feet.X, s_feet.Y, 1.25f, order: 1));
    }

    private static (Storyboard Story, Actor Milo) InTheValley()
    {
        var story = new Storyboard(Valley);
        return (story, story.Add(MountainRescue.Milo, x: 160, size: 1.5f, order: 1));
    }
}
