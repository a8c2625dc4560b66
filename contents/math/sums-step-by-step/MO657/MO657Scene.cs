using Tovana.Contents.Math.MO657.Scripts;

namespace Tovana.Contents.Math.MO657;

/// <summary>A hungry bin rolls through the town, and eats rods and small blocks.</summary>
public sealed class MO657Scene : HandWritingScene
{
    private const float BlockSize = 80, ShelfX = -235, ShelfTop = 278, ShelfEdge = 26;
    private const int Ten = 10;

    private static readonly Vector2 s_sum = new(ShelfX, 372), s_bin = new(485, -470), s_pad = new(330, -60);

    private IReadOnlyList<MO657_Round> Rounds => field ??=
    [
        new(50, 20, Backdrops.PlayStreet, MO657_SoundKey.kr_mo657_na3_01, MO657_SoundKey.kr_mo657_na3_02),
        new(26, 4, Backdrops.Playground, MO657_SoundKey.kr_mo657_na3_04, MO657_SoundKey.kr_mo657_na3_05),
        new(68, 20, Backdrops.Park.In(Season.Autumn), MO657_SoundKey.kr_mo657_na3_09, MO657_SoundKey.kr_mo657_na3_10),
        new(57, 13, Backdrops.CarPark, MO657_SoundKey.kr_mo657_na3_13, MO657_SoundKey.kr_mo657_na3_14, IsWritten: true),
        new(64, 34, Backdrops.RailwayStation.At(Daytime.Evening), MO657_SoundKey.kr_mo657_na3_18, MO657_SoundKey.kr_mo657_na3_19, IsWritten: true),
    ];

    public override IEnumerable<int> Numbers => Rounds.SelectMany(static round => round.Counts);

    public override IEnumerable<string> Sums => Rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDE7D0));
        foreach (var round in Rounds)
            scene.Stage<MO657_Stage>(stage =>
            {
                stage.round = round;
                round.Where.AddTo(stage.Node);
                var board = Things.Board(620, 124);
                stage.targetNumber = stage.Node.SumOn(board, round.Sum, s_sum, 92, order: 10);
                var rows = (round.Whole + Ten - 1) / Ten;
                stage.stackBlockParent = new Node("shelf", stage.Node) { LocalPosition = new(ShelfX, ShelfTop - ShelfEdge - (rows * BlockSize * Blocks.LongRowStep / 2), 0) };
                stage.blocks = stage.stackBlockParent.Shelf(round.Whole, Vector2.Zero, BlockSize, Colors.Wood, rows);
                stage.TrashBox = MO657_Bin.Add(stage.Node, s_bin);
                if (round.IsWritten)
                    stage.handWrite = stage.Node.HandWrite(s_pad);
                stage.fx_correct = stage.Node.Effect(Particles.Stars, order: 60);
                stage.stageClear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }
}
