namespace Tovana.Contents.Exp.E1963;

/// <summary>What Lina does after work depends on what was packed for her base.</summary>
internal static class AfterWork
{
    /// <param name="packed">The modules that she has.</param>
    public static Func<Storyboard> For(IEnumerable<MoonModule> packed) => packed.FirstOrDefault(static module => module.Number >= MoonModule.FirstForFun)?.Number switch
    {
        MoonModule.FirstForFun => Select1,
        MoonModule.FirstForFun + 1 => Select2,
        _ => Select3,
    };

    /// <summary>On the moon one jumps six times as high.</summary>
    public static Storyboard Select1()
    {
        var story = new Storyboard(Backdrops.Moon);
        story.Add(Things.Trampoline(), new(-60, story.Ground + 60), 190, order: 1);
        var lina = story.Add(Guests.Get("spacewoman"), x: -60, y: story.Ground + 110, order: 2).WearSpaceHelmet();
        var dodu = Friend(story, 420);
        var bottom = lina.Middle;
        lina.Hop(lina.Place);
        story.Sound("boing");
        story.Wait(0.5f);
        lina.Stay("float").Slide(new(-60, 210), 2.6f);
        story.Sound("boing");
        dodu.Say("Whee! On the moon you can jump six times as high!", "dance");
        lina.Slide(bottom, 3.4f);
        lina.Say("I can almost touch the stars!", "cheer");
        story.Wait(1);
        return story;
    }

    public static Storyboard Select2()
    {
        var story = new Storyboard(Backdrops.Moon);
        story.Add(Things.PaddlingPool(Colors.Blue, 620, Depth.Back), new(-120, story.Ground + 70), 190, order: 1);
        var lina = story.Add(Guests.Get("spacewoman"), x: -120, y: story.Ground - 10, order: 2);
        story.Add(Things.PaddlingPool(Colors.Blue, 620, Depth.Front), new(-120, story.Ground + 70), 190, order: 3);
        var dodu = story.Add(Cast.Dodu, x: 400, order: 2);
        story.Add(s_dome, new(80, story.Ground + (s_dome.Size.Y / 2) - 60), s_dome.Size.Y, order: 6);
        lina.Say("Splash! My very own pool on the moon.", "cheer");
        // Whatever flies up falls six times as slowly here.
        story.Effect(Particles.Splash with { Loops = true, Duration = 1.6f, Spread = 16, Speed = (440, 590), Gravity = 320, Life = (2.3f, 2.7f) }, new(-120, story.Ground + 130));
        story.Sound("splash");
        dodu.Say("Look how high the drops fly up here!", "surprise");
        return story;
    }

    public static Storyboard Select3()
    {
        var story = new Storyboard(Backdrops.Moon);
        story.Add(Pictures.Get("telescope"), new(-110, story.Ground + 130), 300, order: 1);
        var lina = story.Add(Guests.Get("spacewoman"), x: 120, order: 2).WearSpaceHelmet();
        var dodu = Friend(story, 470);
        lina.Say("Look through my telescope! There's the earth.", "curious");
        lina.Walk(330);
        dodu.Walk(70);
        story.Wait(1.2f);
        dodu.Face(-110).Say("I can see our house! It's tiny.", "surprise");
        return story;
    }

    /// <summary>Below its glass there is air, so nobody needs a helmet, and the water stays.</summary>
    private static readonly Picture s_dome = Picture.Draw("glass dome over a pool", 1300, 800, static p =>
    {
        var glass = Shape.Draw(static o => o.Move(-630, -370).Curve(-630, 390, 0, 390).Curve(630, 390, 630, -370).Close());
        p.Fill(glass, Color.Rgb(0xCFE9FF, 0.16f));
        p.Stroke(glass, Color.Rgb(0x9AA4BF), 14);
        p.Stroke(Shape.Draw(static o => o.Move(-520, 40).Curve(-450, 250, -270, 300)), Color.White.WithAlpha(0.55f), 18);
        p.Fill(Craft.Box(0, -378, 1296, 36, 12), Colors.Blue);
    });

    private static Actor Friend(Storyboard story, float x)
    {
        var dodu = story.Add(Cast.Dodu, x, order: 2);
        return dodu.WearSpaceHelmet();
    }
}
