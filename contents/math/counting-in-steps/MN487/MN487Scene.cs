using Tovana.Contents.Math.MN481;
using static Tovana.Contents.Math.MN487.Scripts.MN487_SoundKey;

namespace Tovana.Contents.Math.MN487;

/// <summary>Two long ways to a treasure: through the land of the dinosaurs, and along the beach.</summary>
public sealed class MN487Scene : Lecture
{
    private const int Step = 8, Last = 48;
    private const float First = -800, Apart = 168, Hills = 95, WalkerHeight = 230;

    private static readonly (Backdrop Where, SkeletonData Hero, float Middle, uint Color, MN481_Lines Lines)[] s_rounds =
    [
        (Backdrops.DinosaurLand, Cast.Vezez, -265, 0xC2457E, new([kr_mn487_na7_01, kr_mn487_na7_02], kr_mn487_na7_03, kr_mn487_na7_04, kr_mn487_na7_05, kr_mn487_na7_06, Goals, kr_mn490_na7_13)),
        (Backdrops.Beach, Cast.Zoder, -335, 0x2F7FD6, new([kr_mn487_na7_08], kr_mn487_na7_09, null, kr_mn487_na7_05, kr_mn487_na7_06, Goals, Pearls)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Last / Step).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7C873));
        foreach (var round in s_rounds)
            scene.Stage<MN487_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node).Follow();
                stage.lines = round.Lines;
                Vector2[] way = [.. Enumerable.Range(0, (Last * DotWay.StepsBetween) + 1).Select(place => Place((float)place / DotWay.StepsBetween, round.Middle))];
                stage.dotController = DotPath.Add(stage.Node, way, 0, Step, 92, Color.Rgb(round.Color));
                stage.character = stage.Node.Figure(round.Hero, way[0] + new Vector2(0, 52), height: WalkerHeight, order: 60);
                stage.walker = Walker.Add(stage.character, hasFlag: true);
                stage.dotController.BeginsAt(stage.walker.Node);
                stage.walker.beside = new(0, 52, 0);
                stage.box = TreasureBox.Add(stage.Node, way[^1] + new Vector2(330, -60));
                stage.stageClear = stage.Node.Effect(Particles.Confetti);
            });
    }

    /// <summary>Up and down, but never steeply: whoever walks there must not hide the next dot.</summary>
    private static Vector2 Place(float dot, float middle) => new(First + (dot * Apart), middle + (Hills * MathF.Sin(dot * 0.42f)));
}
