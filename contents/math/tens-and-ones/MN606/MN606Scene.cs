using Tovana.Contents.Math.MN606.Scripts;
using Tovana.Modules.Maps;

namespace Tovana.Contents.Math.MN606;

/// <summary>Five streets in which one house is missing, or two.</summary>
public sealed class MN606Scene : Lecture
{
    /// <summary>Which houses are missing and which show their numbers, counted from the one in the middle.</summary>
    private static readonly (int[] Missing, int[] Shown, uint Ground, string Tree, string Plant)[] s_rounds =
    [
        ([0], [-1, 1], 0x86CFC0, "palm tree", "hibiscus"),
        ([1], [-1, 0], 0xA6D88A, "deciduous tree", "sunflower"),
        ([-1], [0, 1], 0xEBC98A, "cactus", "potted plant"),
        ([-1, 1], [0], 0xD3E3F2, "evergreen tree", "snowman"),
        ([-1, 1], [0], 0xC9C56B, "deciduous tree", "mushroom"),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN606_Past, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9D58B));
        scene.Stage<WelcomeStage>(static intro =>
        {
            intro.lines = [MN606_SoundKey.kr_mm622_na_02, MN606_SoundKey.kr_mm622_na_03];
            Backdrops.ConstructionSite.AddTo(intro.Node);
            intro.Node.Figure(Cast.Dozo, new(-260, -345), order: 10);
            intro.Node.Figure(Guests.Get("dwarf"), new(200, -345), order: 10);
        });
        foreach (var (index, round) in s_rounds.Index())
            scene.Stage<MN606_Stage>(stage =>
            {
                (stage.round, stage.missing, stage.shown) = (index, round.Missing, round.Shown);
                stage.map = NumberMap.Add(stage.Node, new(First: 1, Rows: 2), new Streets(Color.Rgb(round.Ground), round.Tree, round.Plant));
                stage.trays = [.. round.Missing.Select(_ => NumberTray.Add(stage.Node, 3))];
            });
    }
}
