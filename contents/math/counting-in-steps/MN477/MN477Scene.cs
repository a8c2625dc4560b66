using static Tovana.Contents.Math.MN477.Scripts.MN477_SoundKey;

namespace Tovana.Contents.Math.MN477;

/// <summary>Far out in space Bimo jumps in fives to fifty, and flies home from there. All stages are one long way.</summary>
public sealed class MN477Scene : Lecture
{
    private const int Step = 5;
    private const float Apart = 210, HeroHeight = 330, BetweenWays = 1300;

    private static readonly (int First, int Last, uint Landing, uint Others, SkeletonData Goal, float Height, string? Prize, JumpLines Lines)[] s_rounds =
    [
        (0, 20, 0xE8853A, 0x7C74B8, JumpWay.Present(Colors.Pink), 300, "rocket", new([kr_mn477_na3_01, kr_mn477_na3_02], kr_mn477_na3_03, kr_mn477_na3_05, kr_mn477_na3_06, Rocket)),
        (20, 30, 0x4D8FC9, 0x4D8FC9, JumpWay.Present(Colors.Green), 300, "crown", new([Again], kr_mn477_na3_03, null, kr_mn477_na3_07, Crown)),
        (30, 50, 0xB75FA8, 0x7C74B8, Vehicles.Get("rocket"), 620, null, new([Hidden], kr_mn477_na3_08, null, kr_mn477_na3_09_01, kr_mn477_na3_10)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var world = new Node("space", scene.Share.Node);
        Backdrops.Space.AddTo(world).Follow();
        var bimo = world.Figure(Cast.Bimo, default, height: HeroHeight, order: 50);
        var start = 0f;
        foreach (var round in s_rounds)
            scene.Stage<MN477_Stage>(stage =>
            {
                var way = new JumpWay(round.First, round.Last, Step, Apart, (Color.Rgb(round.Landing), Color.Rgb(round.Others)));
                way.AddTo(stage, world, start, bimo, round.Goal, round.Height);
                stage.lines = round.Lines;
                if (start == 0)
                    bimo.Node.Position = stage.allButton[0].Landing;
                stage.clearObject = round.Prize is { } prize ? stage.Node.Picture(Pictures.Get(prize), default, 150, order: 90) : null;
                stage.isHeld = round.Prize == "rocket";
                stage.cards = round.Last == 50 ? NumberChoice.Add(stage.Node) : null;
                start += way.Width + BetweenWays;
            });
    }
}
