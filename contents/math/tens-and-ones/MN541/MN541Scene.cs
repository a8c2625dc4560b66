namespace Tovana.Contents.Math.MN541;

/// <summary>A number line of islands: first some have lost their numbers, and fog comes up; then it hides ten in a row.</summary>
public sealed class MN541Scene : Lecture
{
    private const int LookStep = 5;
    private const float RopeWidth = 12, RopeY = -34;

    private static readonly (Backdrop Place, SkeletonData Hero, int First, int Last, int[][] Sets, int FoggyFrom)[] s_rounds =
    [
        (Backdrops.Sea, Cast.Bimo, 0, 15, [[3, 5], [7, 9]], 7),
        (Backdrops.Sea.At(Daytime.Evening), Cast.Komi, 6, 20, [[12, 14], [16, 19]], 16),
        (Backdrops.IceFloes, Cast.Dodu, 0, 15, [[1, 2, 3, 4], [5, 6, 7, 8], [9, 10]], 0),
        (Backdrops.Sea.At(Daytime.Night), Cast.Ziri, 6, 20, [[11, 12], [13, 14, 15, 16], [17, 18, 19, 20]], 0),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(0, 21);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F2));
        // What stands on them is different in each play.
        var looks = Game.Current.Random.Range(0, Things.IslandLooks);
        foreach (var round in s_rounds)
            scene.Stage<MN541_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                (stage.sets, stage.asked, stage.foggyFrom) = (round.Sets, [.. round.Sets.SelectMany(static set => set)], round.FoggyFrom);
                stage.islands = IslandRow.Add(stage.Node, round.First, round.Last, new RowLook(number => Things.Island(looks + (number * LookStep))), new(0, -60));
                Join(stage.islands);
                stage.tray = NumberTray.Add(stage.Node, MN541_Stage.CardsInSet);
                stage.hero = IslandHero.Add(stage.Node, round.Hero, height: 190);
            });
    }

    /// <summary>A rope from the first island to the last: their numbers lie on one line.</summary>
    private static void Join(IslandRow islands) => new Node("number line", islands.Node).Add<LineRenderer>(line =>
    {
        (line.FollowsNode, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (true, RopeWidth, RopeWidth, Color.Rgb(0xF2793A), SortingLayers.Object, 9);
        line.SetPoints([new(0, RopeY, 0), new((islands.Islands.Count - 1) * IslandRow.Apart, RopeY, 0)]);
    });
}
