namespace Tovana.Contents.Exp.E1362;

/// <summary>Why the ice melts.</summary>
internal static class WarmAir
{
    private const float CupHeight = 220;

    public static Backdrop Land => Backdrops.IceFloes;

    /// <summary>Where the cup stands. There the child touches it.</summary>
    public static Vector2 CupAt { get; } = new(185, -165);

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
        // The ice before the hole hides what has sunk in.
        story.Add(s_iceBeforeHole, CupAt - new Vector2(0, 76 + 75), 150, order: 4);
        story.Sound("sizzle");
        cup.Slide(CupAt - new Vector2(0, 80), 2.4f);
        bimo.Say("Look, it's sinking in! Warm things melt the ice.", "surprise");
        penguin.Say("And the air is getting warmer, too. But why?", "curious");
        return story;
    }

    /// <summary>Smoke and gases lie around the earth like a blanket.</summary>
    public static Storyboard BlanketAroundTheEarth()
    {
        var story = new Storyboard(Backdrops.OpenSpace);
        // What it will be lies below what it is.
        var earths = new Stack<Actor>(new[] { 2, 1, 0 }.Select((heat, i) => story.Add(Earth.Look(heat), new(0, -20), 480, order: 3 + i)));
        var layer = story.Add(EarthPictures.Air(smiles: false), new(0, -20), 640, order: 2);
        story.Add(Pictures.Get("sun"), new(-780, 330), 300);
        Send(story, s_light, new(-620, 250), new(-40, 0), 3);
        story.Wait(0.8f);
        (Vector2 From, Vector2 To)[] ways = [(new(170, 60), new(1300, 480)), (new(190, -60), new(1300, -290))];
        story.Say("The sun warms our earth, and the warmth flies out into space again.");
        story.Wait(-1.8f);
        story.Sound("sun", 0.5f);
        for (var i = 0; i < 3; i++)
        {
            foreach (var (from, to) in ways)
                story.Add(s_warmth, from, 90, order: 1).Appear().Slide(to, 3);
            story.Wait(1.2f);
        }
        story.Wait(1.2f);
        story.Add(EarthPictures.Blanket, new(0, -20), 760, order: 1).Appear();
        ChangeHeat();
        story.Say("But smoke brings gases along. They lie around the earth like a blanket, and keep the warmth in.");
        story.Wait(1);
        ChangeHeat();
        story.Sound("wrong", 0.4f);
        // Now the warmth can't get out.
        Actor[] caught = [.. new Vector2[] { new(290, 180), new(290, -220), new(-290, 180), new(-290, -220) }.Select(to => story.Add(s_warmth, to * 0.8f, 90, order: 6).Appear())];
        foreach (var wave in caught)
            wave.Slide(wave.Middle * 1.3f, 2.5f);
        story.Say("The earth gets hotter and hotter, and the ice melts.");
        foreach (var wave in caught)
        {
            wave.Slide(wave.Middle / 1.3f, 2.5f);
            story.Do(() => wave.Figure.Node.ScaleTo(1.5f, 2.5f));
        }
        story.Wait(2.5f);
        story.Add(Rigs.Prop(EarthPictures.Gas, 210), x: 430, y: 40, order: 6).Appear().Say("Hello, I'm a gas! You can't see me, but I keep the earth warm.", "dance");
        story.Add(EarthPictures.Air(smiles: true), new(0, -20), 640, order: 2).Appear();
        layer.Vanish();
        story.Say("With less smoke, the earth can cool down again! How can we do that?");
        story.Wait(2.5f);
        return story;

        void ChangeHeat()
        {
            var before = earths.Pop();
            story.Do(() => before.Figure.Node.ExFadeActive(false, 1.5f));
        }
    }

    /// <summary>Waves that fly from one place to another, one after the other.</summary>
    private static void Send(Storyboard story, Picture wave, Vector2 from, Vector2 to, int count)
    {
        for (var i = 0; i < count; i++)
            story.Add(wave, from + ((to - from) * i / count), 90, order: 1).Slide(to, 4.5f * (count - i) / count);
    }

    private static Picture Waves(string name, Color color) => Picture.Draw(name, 130, 90, p =>
    {
        for (var i = -1; i < 2; i++)
            p.Stroke(Shape.Draw(o => o.Move(-56, i * 28).Curve(-28, (i * 28) + 22, 0, i * 28).Curve(28, (i * 28) - 22, 56, i * 28)), color, 10);
    });

    private static readonly Picture s_light = Waves("warm light", Color.Rgb(0xFFD84A)), s_warmth = Waves("warmth", Color.Rgb(0xFF8A5C));

    private static (Storyboard Story, Actor Penguin, Actor Bimo) Begin()
    {
        var story = new Storyboard(Land);
        story.Music("BGM012", 0.25f);
        story.Add(Egg, new(-40, story.Ground + 52), 112, order: 3);
        return (story, story.Add(Animals.Get("penguin"), x: -40, size: 1.3f, order: 2), story.Add(Cast.Bimo, x: -400, size: 1.25f, order: 2));
    }

    /// <summary>White, with an edge, so that it is seen between the feet of a penguin.</summary>
    public static Picture Egg { get; } = Picture.Draw("egg of a penguin", 90, 116, static p =>
    {
        var egg = Shape.Draw(static o => o.Move(0, 54).Curve(40, 40, 40, -54, 0, -54).Curve(-40, -54, -40, 40, 0, 54).Close());
        p.Fill(egg, Color.White);
        p.Stroke(egg, Color.Rgb(0x7FA9C4), 5);
    });

    private static readonly Picture s_iceBeforeHole = Picture.Draw("ice before a hole", 300, 150, static p =>
    {
        var ice = Shape.Draw(static o => o.Move(-147, 75).Curve(-130, 40, 0, 42).Curve(130, 40, 147, 75).Line(120, -35).Line(-120, -35).Close());
        p.Fill(ice, Color.Rgb(0xEFF7FD));
    });

    private static readonly Picture s_hole = Picture.Draw("hole in the ice", 300, 70, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(294, 64))), Color.Rgb(0x8FD0EE));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -5), new(250, 44))), Color.Rgb(0x4FA6CF));
    });
}
