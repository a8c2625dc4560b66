namespace Tovana.Contents.Exp.E1362;

/// <summary>Why the ice melts.</summary>
internal static class WarmAir
{
    private const float CupHeight = 220;

    public static Backdrop Land => Backdrops.IceFloes;

    /// <summary>Where the cup stands. There the child touches it.</summary>
    public static Vector2 CupAt { get; } = new(185, -235);

    public static Picture Cup => Pictures.Get("hot-beverage");

    public static Storyboard IceIsThin()
    {
        var (story, penguin, bimo) = Begin();
        penguin.Say("The ice is getting so thin! Where can I put my egg?", "wrong");
        bimo.Say("Why does it melt? Let's find out!", "curious");
        return story;
    }

    /// <summary>Goes on and on, until the child touches the cup.</summary>
    public static Storyboard CupStandsOnIce()
    {
        var (story, _, bimo) = Begin();
        bimo.Act("curious");
        story.Wait(3);
        story.NoMusic();
        return story;
    }

    public static Storyboard CupSinks()
    {
        var (story, penguin, bimo) = Begin();
        story.Add(s_hole, CupAt - new Vector2(0, 76), 70, order: 2).Appear();
        var cup = story.Add(Cup, CupAt, CupHeight, order: 3);
        story.Sound("sizzle");
        cup.Slide(CupAt - new Vector2(0, 60), 1.6f);
        bimo.Say("Look, it's sinking in! Warm things melt the ice.", "surprise");
        penguin.Say("And the air is getting warmer, too. But why?", "curious");
        return story;
    }

    /// <summary>Smoke and gases lie around the earth like a blanket.</summary>
    public static Storyboard BlanketAroundTheEarth()
    {
        var story = new Storyboard(Backdrops.OpenSpace);
        story.Music("BGM007", 0.25f);
        var earth = story.Add(Earth.Look(0), new(0, -20), 480, order: 2);
        story.Say("The sun warms our earth, and the warmth flies out into space again.");
        var blanket = story.Add(EarthPictures.Blanket, new(0, -20), 760, order: 1).Appear();
        var hot = story.Add(Earth.Look(1), new(0, -20), 480, order: 3).Appear();
        earth.Vanish();
        story.Say("But smoke brings gases along. They lie around it like a blanket, and keep the warmth in.");
        story.Add(Rigs.Prop(EarthPictures.Gas, 210), x: 430, y: 40, order: 5).Appear().Say("Hello, I'm a gas! You can't see me, but I keep the earth warm.", "dance");
        story.Add(Earth.Look(2), new(0, -20), 480, order: 4).Appear();
        hot.Vanish();
        story.Sound("wrong", 0.4f);
        story.Say("The earth gets hotter and hotter, and the ice melts.");
        blanket.Act("dance");
        story.Say("Less smoke, and the blanket gets thinner! How can we do that?");
        return story;
    }

    private static (Storyboard Story, Actor Penguin, Actor Bimo) Begin()
    {
        var story = new Storyboard(Land);
        story.Music("BGM012", 0.25f);
        story.Add(Pictures.Get("egg"), new(-40, story.Ground + 46), 96, order: 3);
        return (story, story.Add(Animals.Get("penguin"), x: -40, size: 1.3f, order: 2), story.Add(Cast.Bimo, x: -400, size: 1.25f, order: 2));
    }

    private static readonly Picture s_hole = Picture.Draw("hole in the ice", 300, 70, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(294, 64))), Color.Rgb(0x8FD0EE));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -5), new(250, 44))), Color.Rgb(0x4FA6CF));
    });
}
