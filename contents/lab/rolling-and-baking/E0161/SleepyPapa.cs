namespace Tovana.Contents.Exp.E0161;

/// <summary>The story before the game: papa bear falls asleep, and Tobi calls for help.</summary>
internal static class SleepyPapa
{
    private static readonly Picture s_apple = Pictures.Get("red apple");

    /// <summary>Papa only wants to rest a little.</summary>
    public static Storyboard FallsAsleep()
    {
        var story = new Storyboard(BearFamily.Woods);
        story.Music("BGM001", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: 60, size: 1.25f);
        papa.Hold(s_apple);
        papa.Say("Ooh, I'm so tired!", "wrong");
        papa.Hold(null).Act("sleep", then: "sleep");
        story.Sound("snore");
        var tobi = story.Add(BearFamily.Tobi, x: -330);
        tobi.Enter().Say("Papa! Wake up!", "surprise");
        tobi.Think(Pictures.Get("telephone receiver")).Say("I'll call my friends!");
        return story;
    }

    /// <summary>Tobi on the telephone, near and alone.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(BearFamily.Woods);
        var tobi = story.Add(BearFamily.Tobi, x: -60, y: -470, size: 2.3f, order: 2);
        var papa = story.Add(BearFamily.Papa, x: -620, size: 0.8f);
        papa.Act("sleep", then: "sleep");
        tobi.Say("Hello! I'm Tobi, the little bear.", "greeting");
        story.At(3);
        story.SeeYourself();
        tobi.Say("Can you see me? Wave to me!", "greeting");
        story.Wait(1.5f);
        tobi.Say("Look, back there is my papa. He's asleep, and it's getting cold.", "wrong");
        story.Sound("snore");
        story.Wait(1.5f);
        tobi.Say("Bears sleep so deeply! Can you help me?", "curious");
        tobi.Say("Oh, thank you! Please bring Bimo, too. See you soon!", "correct");
        return story;
    }

    /// <summary>Bimo waits beside his bubble machine; this one goes on and on.</summary>
    public static Storyboard WaitsForTheButton()
    {
        var (story, bimo, _) = BubbleMachine();
        bimo.Act("jump");
        story.Wait(2);
        bimo.Act("curious");
        story.Wait(2);
        return story;
    }

    /// <summary>The bubble carries him away.</summary>
    public static Storyboard FliesInABubble()
    {
        var (story, bimo, machine) = BubbleMachine();
        machine.Act("touch");
        story.Sound("bubble");
        story.Effect(Particles.Bubbles, machine.Middle + s_horn);
        story.Wait(1);
        var bubble = story.Add(s_bubble, bimo.Middle, 560, order: 4).Appear();
        story.Wait(0.8f);
        bimo.Say("Hooray, I'm in a bubble!", "correct");
        story.Sound("slide up");
        foreach (var flier in new[] { bimo, bubble })
            flier.Slide(new(flier.Middle.X + 260, 800), 3.5f);
        bimo.Say("Up, up, and off to Tobi!");
        return story;
    }

    private static readonly Picture s_bubble = Picture.Draw("soap bubble", 470, 470, static p =>
    {
        p.Fill(Shape.Circle(230), Color.Rgb(0xBFE9FF).WithAlpha(0.35f));
        p.Stroke(Shape.Circle(228), Color.White.WithAlpha(0.85f), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-90, 120), new(120, 70))), Color.White.WithAlpha(0.7f));
    });

    private static (Storyboard Story, Actor Bimo, Actor Machine) BubbleMachine()
    {
        var story = new Storyboard(Backdrops.Garden.At(Daytime.Evening));
        var machine = story.Add(Rigs.Prop(s_machine, 400), x: -420, order: 1);
        return (story, story.Add(Cast.Bimo, x: 160, size: 1.2f, order: 3), machine);
    }

    /// <summary>Where the bubbles come out, seen from the middle of the machine.</summary>
    private static readonly Vector2 s_horn = new(190, 80);

    /// <summary>A box on feet with a horn that blows bubbles.</summary>
    private static readonly Picture s_machine = Picture.Draw("bubble machine", 420, 400, static p =>
    {
        p.Solid(Craft.Box(-120, -180, 40, 40, 12), Colors.Ink);
        p.Solid(Craft.Box(40, -180, 40, 40, 12), Colors.Ink);
        p.Solid(Shape.Polygon(new(60, 40), new(60, 110), new(200, 190), new(200, -30)), Color.Rgb(0xFFC94A));
        p.Solid(Craft.Box(-40, -40, 300, 270, 50), Color.Rgb(0x4FB3D9), 16);
        p.Fill(Shape.Circle(new(-40, -30), 80), Color.White.WithAlpha(0.85f));
        p.Fill(Shape.Circle(new(-62, -44), 26), Color.Rgb(0x9ADCF5));
        p.Fill(Shape.Circle(new(-16, -16), 34), Color.Rgb(0x9ADCF5));
        p.Solid(Craft.Box(-90, 130, 60, 80, 18), Color.Rgb(0xF0736A));
    });
}
