using static Tovana.Contents.Math.MN479.Scripts.MN479_SoundKey;

namespace Tovana.Contents.Math.MN479;

/// <summary>A polar bear jumps in threes over blocks of ice, up to 48. All stages are one long way.</summary>
public sealed class MN479Scene : Lecture
{
    private const int Step = 3;
    private const float Apart = 283, HeroHeight = 300, BetweenWays = 1300, FloeWidth = 820;

    private static readonly SkeletonData s_bear = Guests.Get("polar bear");

    private static readonly (int First, int Last, uint Landing, uint Others, SkeletonData Goal, float Height, string? Prize, JumpLines Lines)[] s_rounds =
    [
        (0, 15, 0x3E9BD6, 0x9CC3DD, JumpWay.Present(Colors.Red), 300, "top-hat", new([kr_mn479_na3_01_01, kr_mn479_na3_02], kr_mn479_na3_03, kr_mn479_na3_05, kr_mn479_na3_06, Hat)),
        (15, 30, 0x7FA9D8, 0x7FA9D8, JumpWay.Present(Colors.Purple), 300, "billed-cap", new([Again], kr_mn479_na3_03, null, kr_mn479_na3_07, Cap)),
        (30, 48, 0x3FA99A, 0x9CC3DD, Animals.Get("whale"), 430, null, new([Hidden], kr_mn479_na3_08, null, kr_mn479_na3_09, kr_mn479_na3_10)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 16).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var world = new Node("sea", scene.Share.Node);
        Backdrops.IceFloes.AddTo(world).Follow();
        var bear = world.Figure(s_bear, default, height: HeroHeight, order: 50);
        var start = 0f;
        foreach (var round in s_rounds)
            scene.Stage<MN479_Stage>(stage =>
            {
                var way = new JumpWay(round.First, round.Last, Step, Apart, (Color.Rgb(round.Landing), Color.Rgb(round.Others)));
                way.AddTo(stage, world, start, bear, round.Goal, round.Height);
                stage.lines = round.Lines;
                if (start == 0)
                    bear.Node.Position = stage.allButton[0].Landing;
                stage.clearObject = round.Prize is { } prize ? stage.Node.Picture(Pictures.Get(prize), default, 150, order: 90) : null;
                stage.cards = round.Last == 48 ? NumberChoice.Add(stage.Node) : null;
                if (round.Prize is not null)
                    world.Picture(Things.IceFloe(FloeWidth), new(start + way.Width - 145, -255), 130, order: 2);
                else
                    Swim(world, stage.giftBox.Node);
                start += way.Width + BetweenWays;
            });
    }

    /// <summary>Its belly is under water, wherever it swims.</summary>
    private static void Swim(Node world, Node whale)
    {
        whale.Position -= new Vector3(0, 90, 0);
        world.Picture(s_wave, whale.Position.AsVector2() + new Vector2(0, 60), order: 9).Node.SetParent(whale);
    }

    private static readonly Picture s_wave = Picture.Draw("wave before a whale", 760, 190, static p =>
    {
        var water = Shape.Draw(static o => o.Move(-375, 20).Curve(-250, 80, -120, 20, 0, 50).Curve(120, 80, 250, 20, 375, 40).Curve(330, -60, 160, -90, 0, -90).Curve(-160, -90, -330, -60, -375, 20).Close());
        p.Fill(water, Color.Rgb(0x6DB9E8).WithAlpha(0.92f));
        p.Stroke(Shape.Draw(static o => o.Move(-375, 20).Curve(-250, 80, -120, 20, 0, 50).Curve(120, 80, 250, 20, 375, 40)), Color.White.WithAlpha(0.7f), 8);
    });
}
