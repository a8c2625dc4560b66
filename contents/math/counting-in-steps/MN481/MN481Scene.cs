using static Tovana.Contents.Math.MN481.Scripts.MN481_SoundKey;

namespace Tovana.Contents.Math.MN481;

/// <summary>Three animals by the water, drawn from dot to dot: up to twenty, from there to forty, and all the way.</summary>
public sealed class MN481Scene : Lecture
{
    private const int Step = 4;

    private static readonly MN481_Round[] s_rounds =
    [
        new(Backdrops.Park, Animals.Get("duck"), new(0, -380), 760, 0, 20, 0x2F7FD6, Cast.Dodu, new(60, -345),
            new([kr_mn481_na7_01, kr_mn481_na7_02], kr_mn481_na7_04, kr_mn481_na7_05, kr_mn481_na7_06, kr_mn481_na7_07, kr_mn481_na7_08, Duck)),
        new(Backdrops.Meadow.In(Season.Autumn), Animals.Get("bear"), new(0, -390), 780, 20, 40, 0x8A55D0, Cast.Vovev, new(-60, -120),
            new([kr_mn481_na7_09], kr_mn481_na7_10, null, kr_mn481_na7_06, kr_mn481_na7_07, kr_mn481_na7_11, Bear)),
        new(Backdrops.DinosaurLand, Animals.Get("dinosaur"), new(0, -390), 790, 0, 40, 0xE0457E, Cast.Vezo, new(-20, -225),
            new([kr_mn481_na7_12], kr_mn481_na7_04, null, kr_mn481_na7_06, kr_mn481_na7_07, kr_mn481_na7_13, Dinosaur)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8ED2F2));
        foreach (var round in s_rounds)
            scene.Stage<MN481_Stage>(stage => round.AddTo(stage, Step));
    }
}
