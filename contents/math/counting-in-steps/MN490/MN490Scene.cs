using Tovana.Contents.Math.MN481;
using Tovana.Contents.Math.MN487;
using static Tovana.Contents.Math.MN490.Scripts.MN490_SoundKey;

namespace Tovana.Contents.Math.MN490;

/// <summary>
/// At the bottom of the sea: who has been drawn in a stage looks on in the next one, and the last of them swims to a treasure over dots that
/// are hidden.
/// </summary>
public sealed class MN490Scene : Lecture
{
    private const int Step = 9, Last = 45;
    private const float First = -800, Apart = 137, Middle = -190, Hills = 130, SwimmerHeight = 150;

    private static readonly SkeletonData s_fish = Animals.Get("fish"), s_turtle = Animals.Get("turtle");

    private static readonly MN481_Round[] s_rounds =
    [
        new(Backdrops.UnderWater, s_fish, new(0, -370), 730, 0, 27, 0x7A4FC9, Animals.Get("squid"), new(-80, -60),
            new([kr_mn490_na7_01, kr_mn490_na7_02], kr_mn490_na7_04, kr_mn490_na7_05, kr_mn490_na7_06, kr_mn490_na7_07, kr_mn490_na7_08, Fish)),
        new(Backdrops.UnderWater.At(Daytime.Evening), s_turtle, new(0, -360), 700, 27, Last, 0xD9487A, s_fish, new(-80, -60),
            new([Somebody], kr_mn490_na7_03, null, kr_mn490_na7_06, kr_mn490_na7_07, kr_mn490_na7_09, Turtle)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Last / Step).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2B7FB8));
        foreach (var round in s_rounds)
            scene.Stage<MN490_Stage>(stage => round.AddTo(stage, Step));
        scene.Stage<MN490_HiddenStage>(static stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node).Follow();
            stage.lines = new([kr_mn490_na7_10, Back], kr_mn490_na7_12, Count, Hint, Next, Goals, kr_mn490_na7_13);
            Vector2[] way = [.. Enumerable.Range(0, (Last * DotWay.StepsBetween) + 1).Select(static place => Place((float)place / DotWay.StepsBetween))];
            stage.dotController = DotPath.Add(stage.Node, way, 0, Step, 92, Color.Rgb(0x7A4FC9));
            stage.character = stage.Node.Figure(s_turtle, way[0] + new Vector2(0, 45), height: SwimmerHeight, order: 60);
            stage.walker = Walker.Add(stage.character, hasFlag: false);
            stage.dotController.BeginsAt(stage.walker.Node);
            (stage.walker.beside, stage.walker.moveDuration) = (new(0, 45, 0), 1);
            stage.box = TreasureBox.Add(stage.Node, way[^1] with { Y = -380 } + new Vector2(360, 0), isInBubble: true);
            stage.stageClear = stage.Node.Effect(Particles.Bubbles);
        });
    }

    private static Vector2 Place(float dot) => new(First + (dot * Apart), Middle + (Hills * MathF.Sin(dot * 0.5f)));
}
