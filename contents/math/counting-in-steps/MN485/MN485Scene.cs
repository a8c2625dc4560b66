using Tovana.Contents.Math.MN481;
using static Tovana.Contents.Math.MN485.Scripts.MN485_SoundKey;

namespace Tovana.Contents.Math.MN485;

/// <summary>Animals that are drawn from star to star in the night sky: up to 28, from there to 49, and all the way.</summary>
public sealed class MN485Scene : Lecture
{
    private const int Step = 7;

    private static readonly Picture s_star = Picture.Draw("star dot", 100, 100, static p => p.Fill(Shape.Star(5, 52, 32), Color.White));

    private static readonly MN481_Round[] s_rounds =
    [
        new(Backdrops.Meadow.At(Daytime.Night), Animals.Get("wolf"), new(0, -400), 790, 0, 28, 0x3F6FE0, Cast.Zerodavi, new(-40, -130),
            new([kr_mn485_na7_01, kr_mn485_na7_02], kr_mn485_na7_04, kr_mn485_na7_05, kr_mn485_na7_06, kr_mn485_na7_07, kr_mn485_na7_08, Wolf)),
        new(Backdrops.SnowField.At(Daytime.Night), Animals.Get("owl"), new(0, -400), 790, 28, 49, 0x2C9C8F, Cast.Vuda, new(0, -150),
            new([kr_mn485_na7_09], kr_mn485_na7_03, null, kr_mn485_na7_06, kr_mn485_na7_07, kr_mn485_na7_10, Owl)),
        new(Backdrops.Mountainside.At(Daytime.Night), Animals.Get("polar bear"), new(0, -400), 790, 0, 49, 0xB14FD0, Cast.Komi, new(-40, -130),
            new([BigBear], kr_mn485_na7_04, null, kr_mn485_na7_06, kr_mn485_na7_07, kr_mn485_na7_11, PolarBear)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 7).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x1F2A5C));
        foreach (var round in s_rounds)
            scene.Stage<MN485_Stage>(stage => round.AddTo(stage, Step, s_star));
    }
}
