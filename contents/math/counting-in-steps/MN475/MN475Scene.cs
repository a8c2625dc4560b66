using static Tovana.Contents.Math.MN475.Scripts.MN475_SoundKey;

namespace Tovana.Contents.Math.MN475;

/// <summary>A rabbit jumps in twos to fifty, through spring, summer and winter.</summary>
public sealed class MN475Scene : Lecture
{
    private const int Step = 2;
    private const float Apart = 275, HeroHeight = 310;

    private static readonly (Backdrop Where, int First, int Last, uint Landing, uint Others, string Prize, JumpLines Lines)[] s_rounds =
    [
        (Backdrops.Pasture.In(Season.Spring), 0, 20, 0xF08A3C, 0x9A8F86, "top-hat", new([kr_mn475_na3_01, kr_mn475_na3_02], kr_mn475_na3_03, kr_mn475_na3_04, kr_mn475_na3_05, Hat)),
        (Backdrops.HillTop, 20, 40, 0xA9794F, 0xA9794F, "umbrella", new([Summer], kr_mn475_na3_03, null, kr_mn475_na3_06, Umbrella)),
        (Backdrops.SnowField, 40, 50, 0x5F8FD0, 0x8FA6C4, "crown", new([Winter], kr_mn475_na3_07, null, kr_mn475_na3_08, kr_mn475_na3_09)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 25).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7A8C4));
        foreach (var round in s_rounds)
            scene.Stage<MN475_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node).Follow();
                var rabbit = stage.Node.Figure(Cast.Vovev, default, height: HeroHeight, order: 50);
                new JumpWay(round.First, round.Last, Step, Apart, (Color.Rgb(round.Landing), Color.Rgb(round.Others))).AddTo(stage, stage.Node, 0, rabbit, JumpWay.Present(Colors.Pink));
                rabbit.Node.Position = stage.allButton[0].Landing;
                // It has got a hat in spring, and keeps it.
                if (round.First > 0)
                    rabbit.Skeleton.SetAttachment("hat", s_rounds[0].Prize);
                stage.lines = round.Lines;
                stage.clearObject = stage.Node.Picture(Pictures.Get(round.Prize), default, 150, order: 90);
                stage.isHeld = round.Prize == "umbrella";
                if (round.Last == 50)
                    stage.cards = NumberChoice.Add(stage.Node);
            });
    }
}
