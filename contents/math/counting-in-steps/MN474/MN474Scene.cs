using static Tovana.Contents.Math.MN474.Scripts.MN474_SoundKey;

namespace Tovana.Contents.Math.MN474;

/// <summary>Fifty islands in the sea, and a frog that jumps over every other one: a row in each stage.</summary>
public sealed class MN474Scene : Lecture
{
    private const int Islands = 50;
    private const float IslandSize = 0.29f, HeroHeight = 112, Horizon = 285;

    private static readonly SkeletonData s_frog = Guests.Get("frog");

    private static readonly (int Start, string[] Opening, string Closing)[] s_rows =
    [
        (2, [kr_mn474_na3_01, kr_mn474_na3_02, kr_mn474_na3_03, kr_mn474_na3_05], kr_mn474_na3_07),
        (12, [kr_mn474_na3_08, kr_mn474_na3_09], kr_mn474_na3_10),
        (21, [kr_mn474_na3_11, kr_mn474_na3_12], kr_mn474_na3_13),
        (31, [kr_mn474_na3_14, kr_mn474_na3_15], kr_mn474_na3_16),
        (42, [kr_mn474_na3_17, kr_mn474_na3_18], kr_mn474_na3_19_02),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Islands);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN474_ShareData, StageBase>(Code);
        var sea = new Node("sea", scene.Share.Node);
        // No island lies above the horizon.
        var water = Backdrops.Sea.AddTo(sea);
        water.Node.LocalPosition = new(0, Horizon, 0);
        water.Follow();
        var share = scene.Share;
        share.numberBlockList = [.. Enumerable.Range(0, Islands).Select(i => Block(sea, i))];
        share.hero = sea.Figure(s_frog, default, height: HeroHeight, order: 70);
        share.hero.Node.Position = share.Block(s_rows[0].Start).Landing.Position;
        share.piece = share.hero.Node.Add<LoosePiece>();
        share.stageClear = sea.Effect(Particles.Stars);
        share.ShowRow(0);
        foreach (var row in s_rows)
            scene.Stage<MN474_Stage>(stage =>
            {
                (stage.start, stage.opening, stage.closing) = row;
                if (row.Start > 30)
                    stage.quizs = NumberChoice.Add(stage.Node);
            });
    }

    private static Island Block(Node sea, int i)
    {
        var (row, column) = (i / MN474_ShareData.RowLength, i % MN474_ShareData.RowLength);
        var island = sea.Island(i + 1, new((column * 125) - 473, 198 - (row * 132)), look: (i * 5) + row, IslandSize, order: 10 + (row * 2));
        island.Node.Area(new(120, 118));
        island.Node.Add<DropPlace>(place => (place.Takes, place.Spot) = (static _ => false, _ => new(island.Landing.LocalPosition.X, island.Landing.LocalPosition.Y)));
        return island;
    }
}
