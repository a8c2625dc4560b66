namespace Tovana.Contents.Exp.E0162;

/// <summary>From the fallen tree to papa bear's bed.</summary>
internal static class HomeStory
{
    /// <summary>Where papa bear's bed stands.</summary>
    public const float BedX = 120;

    /// <summary>Nobody can lift the wagon over the tree.</summary>
    public static Storyboard TreeInTheWay()
    {
        var story = new Storyboard(BearFamily.Woods);
        story.Add(FallenTree.Trunk, new(520, story.Ground + (FallenTree.Height / 2)), FallenTree.Height, order: 2);
        var wagon = new StoryWagon(story, -330);
        wagon.Bimo.Say("Phew! The wagon is much too heavy to lift over it.", "wrong");
        wagon.Tobi.Say("Then we need a way up, and a way down again!", "curious");
        return story;
    }

    /// <summary>A toy truck slides down where the way up is steep.</summary>
    public static Storyboard SteepIsHard()
    {
        var story = new Storyboard(BearFamily.Woods);
        var vezez = story.Add(Cast.Vezez, x: -560, size: 1.1f);
        var foot = new Vector2(-150, story.Ground);
        story.Add(s_slope, foot + new Vector2(180, 170), 340);
        var truck = story.Add(Pictures.Get("delivery truck"), foot + new Vector2(-60, 60), 120, order: 2);
        vezez.Say("This way up is short, but very steep.", "curious");
        story.Do(() => truck.Figure.Node.TurnLocalTo(43, 0.4f));
        truck.Slide(foot + new Vector2(130, 220), 1.4f);
        story.Wait(1.5f);
        story.Sound("slide down");
        truck.Slide(foot + new Vector2(-60, 60), 0.6f);
        story.Wait(0.7f);
        story.Do(() => truck.Figure.Node.TurnLocalTo(0, 0.2f));
        vezez.Say("Whatever is heavy rolls back down.", "wrong");
        return story;
    }

    /// <summary>At home papa gets up, with his eyes closed.</summary>
    public static Storyboard PapaWalks()
    {
        var story = new Storyboard(Backdrops.Garden.In(Season.Autumn).At(Daytime.Evening));
        story.Music("BGM010", 0.2f);
        var dozo = story.Add(Cast.Dozo, x: 640);
        var tobi = story.Add(BearFamily.Tobi, x: 250, order: 2);
        var papa = story.Add(BearFamily.Papa, x: -200, size: 1.15f, order: 1);
        papa.Act("sleep", then: "sleep");
        tobi.Say("We're home! But who will carry papa to his bed?", "curious");
        story.Do(() => SleepWalk.CloseEyes(papa.Figure));
        papa.Act("walk", then: "walk").Slide(papa.Middle + new Vector2(170, 0), 2.5f);
        story.Wait(1);
        dozo.Say("Shh! He's walking in his sleep.", "surprise");
        return story;
    }

    /// <summary>A steep way up.</summary>
    private static readonly Picture s_slope = Picture.Draw("steep slope", 360, 340, static p =>
    {
        var wood = Color.Rgb(0xD9A05B);
        p.Solid(Shape.Polygon(new(-176, -166), new(176, 162), new(176, -166)), wood, 12);
        p.Stroke(Shape.Draw(static o => o.Move(-172, -160).Line(172, 160)), wood.Lighter(0.35f), 8);
        foreach (var x in new[] { -40, 40, 120 })
            p.Fill(Craft.Box(x, (x / 2) - 90, 8, 130 + x, 3), wood.Darker(0.2f));
    });

    /// <summary>He has found his bed.</summary>
    public static Storyboard PapaInBed()
    {
        var story = new Storyboard(Backdrops.Bedroom.At(Daytime.Night));
        story.Music("BGM010", 0.2f);
        const float Lying = 92;
        foreach (var (depth, order) in new[] { (Depth.Back, 0), (Depth.Front, 2) })
        {
            var bed = Things.Bed(Colors.Blue, depth);
            story.Add(bed, new(BedX, story.Ground + (bed.Size.Y / 2)), bed.Size.Y, order);
        }
        var papa = story.Add(BearFamily.Papa, BedX, story.Ground + Lying, order: 1);
        papa.Act("sleep", then: "sleep");
        var tobi = story.Add(BearFamily.Tobi, x: -330, order: 3);
        var bimo = story.Add(Cast.Bimo, x: 600, order: 3);
        story.Sound("snore");
        story.Wait(1.5f);
        bimo.Say("Papa bear is in his own bed!", "correct");
        tobi.Say("And he hasn't woken up once. Good night, papa!", "greeting");
        story.Look(papa);
        story.Sound("snore");
        story.Wait(1.6f);
        return story;
    }
}
