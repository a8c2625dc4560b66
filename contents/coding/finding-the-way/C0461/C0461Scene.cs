/*
 * Builds a lecture of path stages, one for each record in Rounds. Build reads the rounds once and
 * takes ground, road, watchers, decoration, goal and sounds from each. A SproutTrail goes along
 * with the pawn and plants seedlings, and the last stage also gets a garden mixed from the flowers
 * of all rounds. Pawn and Goal have to be called before the lines that use stage.pawn and
 * stage.goal.
 */
namespace Tovana.Contents.Coding.C0461;

/// <summary>Vovev waters thirsty sprouts. The child builds the path, and wherever he has gone it grows.</summary>
public sealed class C0461Scene : PathScene
{
    /// <summary>
    /// Lower than the order 22 of the sprouts, so that the flowers lie under them.
    /// </summary>
    private const int GardenOrder = -20;

    private static Round[] Rounds =>
    [
        new(Grounds.Sand, ["turtle", "mouse"], "cactus", new("→→→"), "tulip", C0461_SoundKey.NarLectureIntroduce1St, C0461_SoundKey.GuideStage1Clear),
        new(Grounds.Sand, ["giraffe", "zebra"], "deciduous tree", new("→↓→→"), "sunflower", C0461_SoundKey.Second, C0461_SoundKey.GuideStage2Clear),
        new(Grounds.Sand, ["elephant", "bird"], "palm tree", new("↓→→→↑", Sides.Up | Sides.Down), "hibiscus", C0461_SoundKey.Third, C0461_SoundKey.GuideStage3Clear),
        new(Grounds.Sand.At(Daytime.Evening), ["mountain goat", "mouse"], "evergreen tree", new("→↑↑→→→", Sides.Left | Sides.Down), "rose", C0461_SoundKey.Fourth, C0461_SoundKey.GuideStage4Clear),
        new(Grounds.Sand, ["lion", "turtle"], "cactus", new("↑→→↓→→", Sides.Up | Sides.Down, Sides.Left | Sides.Up), "cherry blossom", C0461_SoundKey.Fifth, C0461_SoundKey.GuideStage5Clear),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE6D2B2));
        // Rounds makes new records and arrays at each read. The comparison with rounds[^1] below
        // needs this one copy: record equality compares the Watchers arrays by reference, so a
        // round from a second read would not match.
        var rounds = Rounds;
        foreach (var round in rounds)
            scene.Stage<C0461PlayStage>(stage =>
            {
                round.Ground.AddTo(stage.Node);
                stage.Road(round.Way, Paving.Unpaved);
                stage.Watchers([.. round.Watchers.Select(Animals.Get)]);
                stage.Around((Pictures.Get(round.Tree), 220));
                stage.Around((Pictures.Get("rock"), 70), (Pictures.Get("herb"), 90));
                if (round == rounds[^1])
                    stage.garden = [.. Garden(stage.Node, [.. rounds.Select(static one => Pictures.Get(one.Flower))])];
                stage.Pawn(Cast.Vovev);
                stage.pawn.figure!.Hold(Things.WateringCan());
                (stage.pawn.moving, stage.pawn.leaves) = (C0461_SoundKey.PawnWalk1St, true);
                stage.trail = SproutTrail.Add(stage.Node);
                stage.pawn.Take(stage.trail.Node, SproutTrail.Behind);
                stage.Goal(Pictures.Get("seedling"));
                stage.goal.stays = true;
                stage.flower = Pictures.Get(round.Flower);
                stage.Guide(Cast.Zerodavi);
                (stage.task, stage.clear) = (round.Task, round.Clear);
            });
    }

    /// <summary>Flowers everywhere, under all that stands there.</summary>
    private static IEnumerable<Node> Garden(Node stage, Picture[] flowers)
    {
        const int Columns = 12, Rows = 7;
        const float Apart = 150, Size = 100;
        var random = Game.Current.Random;
        // The query is lazy: pictures are added while it is enumerated, and enumerating it twice
        // would add 84 more. Shuffling changes the order of the nodes, not which places are
        // filled.
        return random.Shuffle(Enumerable.Range(0, Columns * Rows)).Select(i =>
        {
            // Centres the grid on the origin: i = 0 gives (-5.5, -3) * 150 = (-825, -450), and i =
            // 83 gives (825, 450). The random shift leaves neighbours in a row at least 150 - 90 =
            // 60 apart.
            var at = new Vector2((i % Columns) - ((Columns - 1) / 2f), (i / Columns) - ((Rows - 1) / 2f)) * Apart;
            return stage.Picture(random.Pick(flowers), at + new Vector2(random.Range(-45f, 45), random.Range(-45f, 45)), Size, order: GardenOrder).Node;
        });
    }

    private sealed record Round(Backdrop Ground, string[] Watchers, string Tree, Way Way, string Flower, string Task, string Clear);
}
