namespace Tovana.Contents.Exp.E0162;

/// <summary>From the fallen tree to the rock on which papa bear lives.</summary>
internal static class HomeStory
{
    /// <summary>Where the rock begins.</summary>
    public const float RockEdge = 270;

    /// <summary>The upper edge of the track.</summary>
    public const float TrackEdge = -298;

    private const int AboveTheRoad = 10;

    /// <summary>The country through which the wagon rolls, until a tree lies in the way.</summary>
    public static Backdrop Land { get; } = Backdrops.Pasture.In(Season.Autumn);

    /// <summary>The same with a track of earth, which covers the road for cars.</summary>
    public static Backdrop Track { get; } = Land.With(static land =>
    {
        const float Middle = 2500, Length = 14_000;
        var earth = land.Picture(Earth, new(Middle, TrackEdge - (Earth.Size.Y / 2)));
        earth.Node.LocalScale = new(Length / Earth.Size.X, 1, 1);
        (earth.SortingLayer, earth.SortingOrder) = (SortingLayers.Background, AboveTheRoad);
    });

    /// <summary>Nobody can lift the wagon over the tree.</summary>
    public static Storyboard TreeInTheWay()
    {
        var story = new Storyboard(Track.WithRoad);
        story.Add(FallenTree.Trunk, new(520, story.Ground + (FallenTree.Height / 2)), FallenTree.Height, order: 2);
        var wagon = new StoryWagon(story, -330);
        wagon.Bimo.Say("Phew! The wagon is much too heavy to lift over it.", "wrong");
        wagon.Tobi.Say("Then we need a way up, and a way down again!", "curious");
        return story;
    }

    /// <summary>A toy truck slides down where the way up is steep.</summary>
    public static Storyboard SteepIsHard()
    {
        var story = new Storyboard(Track.WithRoad);
        var vezez = story.Add(Cast.Vezez, x: -560, size: 1.1f);
        var foot = new Vector2(-150, story.Ground);
        story.Add(s_slope, foot + new Vector2(180, 170), 340);
        var truck = story.Add(Rigs.Vehicle(Pictures.Get("delivery truck"), 120), foot.X - 60, order: 2);
        vezez.Say("This way up is short, but very steep.", "curious");
        story.Do(() => truck.Figure.Node.TurnLocalTo(43, 0.4f));
        truck.Slide(foot + new Vector2(130, 180), 1.4f);
        story.Wait(1.5f);
        story.Sound("slide down");
        truck.Slide(foot + new Vector2(-60, 60), 0.6f);
        story.Wait(0.7f);
        story.Do(() => truck.Figure.Node.TurnLocalTo(0, 0.2f));
        vezez.Say("Heavy things roll back down.", "wrong");
        return story;
    }

    /// <summary>The same truck comes up where the way is gentle.</summary>
    public static Storyboard GentleIsEasy()
    {
        const float Top = 330, Slope = 21;
        var story = new Storyboard(Track.WithRoad);
        var vezez = story.Add(Cast.Vezez, x: -560, size: 1.1f);
        var (ramp, half) = (FallenTree.Gentle.Boards, FallenTree.Gentle.Half);
        story.Add(ramp, new(Top, story.Ground + (ramp.Size.Y / 2)), ramp.Size.Y);
        var truck = story.Add(Rigs.Vehicle(Pictures.Get("delivery truck"), 120), Top - half - 60, order: 2);
        vezez.Say("This way up is long, but gentle.", "curious");
        story.Sound("roll");
        story.Do(() => truck.Figure.Node.TurnLocalTo(Slope, 0.4f));
        truck.Slide(new(Top - 70, story.Ground + 230), 1.8f);
        story.Wait(1.8f);
        vezez.Say("Heavy things come up easily.", "correct");
        return story;
    }

    /// <summary>The wagon can't go on, but papa gets up, with his eyes closed.</summary>
    public static Storyboard PapaWalks()
    {
        var story = new Storyboard(Land.At(Daytime.Evening));
        story.Music("BGM010", 0.2f);
        var dozo = story.Add(Cast.Dozo, x: 790);
        story.Add(Cast.Bimo, x: -300, order: 2);
        var tobi = story.Add(BearFamily.Tobi, x: 400, order: 2);
        story.Add(PapasWagon.Look.Front, x: -520, size: 0.8f);
        var papa = story.Add(BearFamily.Papa, x: -10, size: 1.1f, order: 1);
        papa.Act("sleep", then: "sleep");
        tobi.Say("From here on the path is too narrow for the wagon!", "surprise");
        story.Do(() => SleepWalk.CloseEyes(papa.Figure));
        papa.Act("walk", then: "walk").Slide(papa.Middle + new Vector2(190, 0), 2.5f);
        story.Wait(1);
        dozo.Say("Shh! Papa is walking in his sleep.", "surprise");
        return story;
    }

    /// <summary>He is almost there. But his house stands high up.</summary>
    public static Storyboard HouseOnARock()
    {
        var story = new Storyboard(BearRock.From(RockEdge));
        story.Music("BGM010", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: 40, size: 1.1f, order: 2);
        papa.Act("sleep", then: "sleep");
        var tobi = story.Add(BearFamily.Tobi, x: -230, order: 3);
        var bimo = story.Add(Cast.Bimo, x: -560, order: 3);
        tobi.Say("There's our house, up there on the rock!", "correct");
        story.Sound("snore");
        bimo.Think(Pictures.Get("house")).Say("So high! How will your papa get up there?", "curious");
        return story;
    }

    /// <summary>Equal all along, so that it can be as long as the way.</summary>
    private static Picture Earth => field ??= TrackOfEarth.Draw(100);

    /// <summary>A steep way up.</summary>
    private static readonly Picture s_slope = Picture.Draw("steep slope", 360, 340, static p =>
    {
        var wood = Color.Rgb(0xD9A05B);
        p.Solid(Shape.Polygon(new(-176, -166), new(176, 162), new(176, -166)), wood, 12);
        p.Stroke(Shape.Draw(static o => o.Move(-172, -160).Line(172, 160)), wood.Lighter(0.35f), 8);
        foreach (var x in new[] { -40, 40, 120 })
            p.Fill(Craft.Box(x, (x / 2) - 90, 8, 130 + x, 3), wood.Darker(0.2f));
    });
}
