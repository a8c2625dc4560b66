using Tovana.Contents.Math.MN621.Scripts;

namespace Tovana.Contents.Math.MN621;

/// <summary>Fifty islands in the sky, and fifty more among the stars. Rockets wait on some, and winds that blow back on others.</summary>
public sealed class MN621Scene : Lecture
{
    private const int Length = 50;
    private const float RowX = -560, RowY = 60, DieSize = 230;

    private static readonly (Backdrop Place, Color Gift, string Prize)[] s_rounds = [(Backdrops.Sky, Colors.Red, "kite"), (Backdrops.Space, Colors.Purple, "carrot")];

    /// <summary>Where one is taken from an island; back where the second number is smaller.</summary>
    private static readonly Dictionary<int, int> s_boosterZone = new()
    {
        [9] = 17,
        [10] = 23,
        [14] = 27,
        [17] = 33,
        [21] = 32,
        [26] = 39,
        [32] = 41,
        [38] = 44,
        [43] = 49,
        [24] = 12,
        [42] = 31,
        [55] = 62,
        [59] = 68,
        [62] = 70,
        [67] = 78,
        [73] = 81,
        [76] = 95,
        [82] = 91,
        [87] = 96,
        [92] = 99,
        [74] = 63,
        [93] = 81,
    };

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Length * 2);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FA8F0));
        foreach (var (index, round) in s_rounds.Index())
            scene.Stage<MN621_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                stage.islands = IslandRow.Add(stage.Node, index * Length, (index + 1) * Length, new(RowX, RowY), bare: s_boosterZone.Keys, isInSky: true);
                foreach (var (from, to) in s_boosterZone)
                    if (from > stage.islands.First && from < stage.islands.Last)
                        stage.boosterZone[from] = (to, stage.islands.Put(Pictures.Get(to > from ? "rocket" : "tornado"), from, height: 120));
                stage.hero = IslandHero.Add(stage.Node, Cast.Vovev, height: 210);
                stage.dice = stage.Node.Die(6, default, DieSize, order: 60);
                stage.dice.Node.Area(new(260), new(0, DieSize / 2));
                stage.dice.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 170)));
                var goal = new Vector2(RowX + (Length * IslandRow.Apart) + 520, RowY - 40);
                stage.Node.Island(0, goal, Things.BareIsland, size: 1.3f, order: 9, isInSky: true).Number.Show("");
                stage.giftBox = stage.Node.Figure(Rigs.Opener(Things.Gift(round.Gift), Things.Gift(round.Gift, isOpen: true)), goal + new Vector2(90, 6), 0.7f, order: 20);
                stage.prize = stage.Node.Picture(Pictures.Get(round.Prize), goal + new Vector2(90, 300), 190, order: 30).Node;
                stage.fireWork = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }
}
