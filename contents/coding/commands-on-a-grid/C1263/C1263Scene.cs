/*
 * Builds an intro, one C1263_Stage for each round, and an outro in which all riders of the rounds
 * stand together. Everything that differs between rounds is in the Rounds table, and Lay turns one
 * entry into a stage with road, car, rider, surroundings and arrow slots. Intro and outro show the
 * street from the side, with Kerry and Vezez; the rounds show the car from above.
 */
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C1263;

/// <summary>A robot car fetches all who wait. The child tells it the way beforehand, an arrow for each box.</summary>
public sealed class C1263Scene : CodingScene
{
    /// <summary>
    /// The pavement is higher in the picture than the road, and so farther off. Those who stand on
    /// it get a lower order than the car's 30, and it passes in front of them.
    /// </summary>
    private const float RoadY = -400, Pavement = -210, CarHeight = 330;

    /// <summary>
    /// Kept after the first use, as the stages and the outro both read it. The ways grow from three
    /// steps to seven, and the place in the list decides who still gets the hand (the first) and
    /// the arrows (the first three).
    /// </summary>
    private static Round[] Rounds => field ??=
    [
        new(Grounds.Lawn, Color.Rgb(0xB5DB8E), [Right, Right, Right], new("father", "luggage", C1263_SoundKey.kr_c1263_ch_ma_01_2),
            C1263_SoundKey.kr_c1263_na2_01, C1263_SoundKey.ManPraise, ["cat", "bird"], [("station", 190), ("deciduous tree", 190), ("house", 180)], ["tulip", "herb"]),
        new(Grounds.Tiles, Color.Rgb(0xC9E6DA), [Right, Right, Up, Up], new("mother", "shopping bags", C1263_SoundKey.kr_c1263_na2_02),
            C1263_SoundKey.Woman, C1263_SoundKey.WomanPraise, ["dog", "mouse"], [("department store", 200), ("convenience store", 180), ("potted plant", 130)], ["tulip", "hibiscus"]),
        new(Grounds.Lawn.In(Season.Autumn), Color.Rgb(0xE0D489), [Down, Right, Right, Right, Down], new("boy", "backpack", C1263_SoundKey.kr_c1263_ch_ma_02_3),
            C1263_SoundKey.Boy, C1263_SoundKey.BoyPraise, ["rabbit", "owl"], [("school", 200), ("deciduous tree", 190), ("children crossing", 130)], ["mushroom", "maple leaf"]),
        new(Grounds.Snow, Color.Rgb(0xF4FAFE), [Right, Right, Up, Up, Left, Left], new("girl", "wrapped gift", C1263_SoundKey.kr_c1263_na2_03),
            C1263_SoundKey.Girl, C1263_SoundKey.GirlPraise, ["arctic fox", "reindeer"], [("house with garden", 190), ("evergreen tree", 190), ("snowman", 160)], ["rock", "wood"]),
        new(Grounds.Meadow, Color.Rgb(0xB9E08D), [Up, Right, Right, Down, Down, Right, Right], new("grandfather", null, C1263_SoundKey.kr_c1263_na2_04_2, Sits: true),
            C1263_SoundKey.Grandfather, C1263_SoundKey.GrandfatherPraise, ["duck", "frog"], [("fountain", 180), ("deciduous tree", 190), ("playground slide", 160)], ["sunflower", "tulip"]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x7FD6CF));
        scene.Stage<C1263_LectureIntroStage>(static stage =>
        {
            Backdrops.Road.AddTo(stage.Node).Follow();
            (stage.kerry, stage.stop) = (Kerry.Add(stage.Node, new(-1250, RoadY), CarHeight, order: 30), 120);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-430, Pavement), order: 20, height: 430);
            stage.passenger = stage.Node.Figure(Guests.Get("grandmother"), new(560, Pavement), 0.75f, order: 10);
        });
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C1263_Stage>(stage => Lay(stage, round, i));
        scene.Stage<C1263_LectureOutroStage>(static stage =>
        {
            stage.road = Backdrops.Road.AddTo(stage.Node).FadesInto(Daytime.Evening);
            (stage.kerry, stage.stop) = (Kerry.Add(stage.Node, new(-1250, RoadY), CarHeight, order: 30), 260);
            // He stands nearer than the car here, lower than the road and with a higher order,
            // unlike in the intro.
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-560, RoadY - 90), order: 40, height: 430);
            // The car hides nobody who is small.
            stage.passengers = [.. Rounds.OrderBy(static round => round.Rider.Data.Bounds.Height).Select((round, i) =>
            {
                // The index counts the riders by height, not by round: the smallest stands at
                // -330, the next at -100, and the tallest of the five at 590, while the car stops
                // at 260.
                var figure = stage.Node.Figure(round.Rider.Data, new(-330 + (i * 230), Pavement), 0.75f, order: 10);
                round.Rider.Equip(figure);
                return figure;
            })];
        });
    }

    private static void Lay(C1263_Stage stage, Round round, int number)
    {
        round.Ground.AddTo(stage.Node);
        // Each direction becomes a step of its own, without frames. The asphalt is copied with the
        // round's land colour, and the shared one stays as it is.
        stage.AddRoad(Paving.Asphalt with { Land = round.Land }, [.. round.Steps.Select(static step => (ScriptStep)step)]);
        stage.AddPawn(Kerry.FromAbove, 0.6f);
        stage.AddGoal(round.Rider.Data);
        stage.rider = round.Rider;
        // Reads stage.goal, so it has to come after AddGoal. The outro equips its riders again,
        // because those are new figures made from the same data.
        round.Rider.Equip(stage.goal.Get<SkeletonRenderer>()!);
        // True for the grandfather. Place and height of the bench are parts of a cell, so it keeps
        // its proportion to the road: a cell of 100 would give a bench 50 high, set 20 lower than
        // the spot beside the goal.
        if (round.Rider.Sits)
            stage.Node.Picture(Bench, stage.Beside - new Vector2(0, stage.Cell * 0.2f), stage.Cell * 0.5f, order: 12);
        stage.Watchers([.. round.Watchers.Select(Animals.Get)]);
        stage.Around([.. round.Around.Select(static one => (Pictures.Get(one.Thing), one.Height))]);
        stage.Strew([.. round.Strewn.Select(static thing => (Pictures.Get(thing), 76f))]);
        // There are exactly as many slots as steps, three in the first round and seven in the
        // last, and no repeat frame among the blocks.
        stage.AddSlots(round.Steps.Length, [.. TileWalkStage.Arrows(Left, Right, Up, Down)]);
        stage.AddHint();
        // Drawn with order 60, in front of the bench and whatever else has a lower one. The guide
        // sits on his own node and moves this figure.
        var vezez = stage.Node.Figure(Cast.Vezez, new(-480, -520), 1.2f, order: 60);
        stage.guideCharacter = vezez.Node.Add<ProgrammingGuide>(guide => guide.figure = vezez);
        (stage.task, stage.praise, stage.showsHand, stage.showsArrows, stage.hidesHintButton) = (round.Task, round.Praise, number == 0, number < 3, true);
    }

    /// <summary>
    /// Drawn from back to front, since later shapes cover earlier ones: first the legs, then the
    /// two boards of the back, and last the seat, which hides the middle of the legs.
    /// </summary>
    private static Picture Bench { get; } = Picture.Draw("park bench", 260, 150, static p =>
    {
        foreach (var x in new[] { -92, 92 })
            p.Fill(Craft.Box(x, -30, 18, 88, 6), Colors.Steel.Darker(0.2f));
        foreach (var y in new[] { 52, 20 })
            p.Solid(Craft.Box(0, y, 250, 24, 8), Colors.Wood, 5);
        p.Solid(Craft.Box(0, -22, 256, 26, 8), Colors.Wood.Lighter(0.15f), 5);
    });

    /// <summary>
    /// Ground is the backdrop and Land the colour that goes into the paving. Neither follows from
    /// the other, so a new round must choose two that match.
    /// </summary>
    private sealed record Round(Backdrop Ground, Color Land, Direction[] Steps, Rider Rider, string Task, string Praise, string[] Watchers, (string Thing, float Height)[] Around, string[] Strewn);
}
