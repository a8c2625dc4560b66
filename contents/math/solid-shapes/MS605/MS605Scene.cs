namespace Tovana.Contents.Math.MS605;

/// <summary>Blocks that only fall into their box when they are turned the right way.</summary>
[SoundsOf(typeof(TurningSolid))]
public sealed class MS605Scene : Lecture
{
    /// <summary>So flat that what stands never falls through the hole for what lies, nor the other way round.</summary>
    private static readonly Solid
        s_cylinder = Solids.Cylinder(Colors.Red, radius: 85, height: 110), s_three = Solids.Prism(3, Colors.Blue, radius: 95, height: 100), s_four = Solids.Prism(4, Colors.Green, radius: 85),
        s_five = Solids.Prism(5, Colors.Purple, radius: 88, height: 105), s_six = Solids.Prism(6, Colors.Orange, radius: 88, height: 105);

    /// <summary>Holes that are there to be refused.</summary>
    private static readonly Hole
        s_triangle = new(s_three, Fit.End, MS605_SoundKey.NoTriangle), s_square = new(s_four, Fit.End, MS605_SoundKey.TooWide);

    private static Round[] Rounds =>
    [
        new(Backdrops.ToyRoom, Color.Rgb(0xF0C48C), Cast.Dozo, s_cylinder, MS605_SoundKey.narr_9,
        [
            new(new(s_cylinder, Fit.End), s_triangle, MS605_SoundKey.narr_1, MS605_SoundKey.narr_3, LiesRight: true),
            new(new(s_cylinder, Fit.Side), s_square, MS605_SoundKey.narr_2, MS605_SoundKey.narr_5),
        ]),
        new(Backdrops.Beach, Color.Rgb(0xBFE3EE), Guests.Get("girl"), s_three, MS605_SoundKey.narr_10,
        [
            new(new(s_three, Fit.Side), s_square, MS605_SoundKey.TaskThree, MS605_SoundKey.narr_5),
            new(new(s_three, Fit.End), s_square, MS605_SoundKey.Again, MS605_SoundKey.narr_6),
        ]),
        new(Backdrops.Garden.In(Season.Autumn), Color.Rgb(0xE8D3B4), Guests.Get("grandfather"), s_four, MS605_SoundKey.narr_9,
        [
            new(new(s_four, Fit.Side), s_triangle, MS605_SoundKey.TaskFour, MS605_SoundKey.Gap),
            new(new(s_four, Fit.End), s_triangle, MS605_SoundKey.Again, MS605_SoundKey.narr_4),
        ]),
        new(Backdrops.Castle, Color.Rgb(0xC9C2DA), Cast.Vezo, s_five, MS605_SoundKey.narr_10,
        [
            new(new(s_five, Fit.Side), s_square, MS605_SoundKey.TaskFive, MS605_SoundKey.narr_5),
            new(new(s_five, Fit.End), s_triangle, MS605_SoundKey.Again, MS605_SoundKey.narr_7),
        ]),
        new(Backdrops.SnowField, Color.Rgb(0xDDEBF5), Guests.Get("polar bear"), s_six, MS605_SoundKey.narr_11,
        [
            new(new(s_six, Fit.End), s_square, MS605_SoundKey.TaskSix, MS605_SoundKey.narr_8),
            new(new(s_six, Fit.Side), s_triangle, MS605_SoundKey.Again, MS605_SoundKey.narr_5),
        ]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD0A6));
        scene.Stage<TurnLesson>(static stage =>
        {
            Backdrops.Classroom.AddTo(stage.Node);
            stage.Node.AddTabletop(Colors.Wood.Lighter(0.35f), order: 5);
            stage.solid = TurningSolid.Add(stage.Node, Solids.Prism(5, Colors.Purple), new(0, 50), order: 10);
            stage.solid.Node.LocalScale = new(1.35f);
            stage.success = stage.Node.Effect(Particles.Clear, order: 60);
            (stage.succeeds, stage.endKey) = (MS605_SoundKey.tutorialSuccess, MS605_SoundKey.tutorialClear);
            Sound(stage.solid);
            stage.steps =
            [
                new(TurnWays.Up, MS605_SoundKey.narr_12, MS605_SoundKey.narr_13),
                new(TurnWays.Across, MS605_SoundKey.narr_14, MS605_SoundKey.narr_15),
                new(TurnWays.Round, MS605_SoundKey.narr_16, MS605_SoundKey.narr_17),
            ];
        });
        foreach (var round in Rounds)
            scene.Stage<MS605_Stage>(stage =>
            {
                stage.friend = FriendAtTable.Add(stage.Node, round.Where, round.Table, round.Friend);
                stage.box = HoleBox.Add(stage.Node, new(0, -365), order: 10);
                stage.solid = TurningSolid.Add(stage.Node, round.Solid, new(0, 145), order: 20);
                stage.solid.Node.LocalScale = new(HoleBox.Scale);
                stage.solid.facesAhead = true;
                Sound(stage.solid);
                stage.success = stage.Node.Effect(Particles.Clear, order: 60);
                (stage.puzzles, stage.closing) = (round.Puzzles, round.Closing);
            });
    }

    private static void Sound(TurningSolid solid) => (solid.turnKeys, solid.dropKey) = ((MS605_SoundKey.rotate_0, MS605_SoundKey.rotate_1), "");

    private sealed record Round(Backdrop Where, Color Table, SkeletonData Friend, Solid Solid, string Closing, Puzzle[] Puzzles);
}
