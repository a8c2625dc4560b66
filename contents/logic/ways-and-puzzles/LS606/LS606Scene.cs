namespace Tovana.Contents.Logic.LS606;

/// <summary>A way over ice. The blocks that fell out lie turned.</summary>
[SoundsOf(typeof(RoadTrip))]
public sealed class LS606Scene : Lecture
{
    private const float Half = RoadPieces.Thickness / 2, RelativeAt = 540;

    private static readonly (Shape[] Blocks, Shape[] Strays, int[] Loose, float[] Turns, RoadTalk Talk)[] s_rounds =
    [
        ([Cut(-110, Half, -110, -Half, 110, -Half), Cut(-110, Half, 110, Half, 110, -Half)], [], [0, 1], [90, 90],
            new(LS606_SoundKey.hole1, LS606_SoundKey.task1, LS606_SoundKey.wrong1, LS606_SoundKey.whole1, LS606_SoundKey.found1)),
        ([Cut(-110, Half, -110, -Half, 110, -Half, 110, 0, 0, 0, 0, Half), Cut(0, Half, 0, 0, 110, 0, 110, Half)], [Shape.Circle(60)], [1, 2, 0], [90, 0, 180],
            new(LS606_SoundKey.hole2, LS606_SoundKey.task2, "", LS606_SoundKey.whole2, LS606_SoundKey.found2)
            { Why = static (block, _) => block switch { 0 => LS606_SoundKey.big2, 1 => LS606_SoundKey.small2, _ => LS606_SoundKey.round2 } }),
        ([Arch, Dome], [Cut(-100, -60, 0, 90, 100, -60)], [1, 2, 0], [90, 0, 180],
            new(LS606_SoundKey.hole3, LS606_SoundKey.task3, LS606_SoundKey.wrong3, LS606_SoundKey.whole3, LS606_SoundKey.found3)
            { Why = static (block, _) => block < 2 ? LS606_SoundKey.other3 : LS606_SoundKey.wrong3 }),
        ([Cut(-165, Half, -165, -Half, 55, -Half, 55, 0, -55, 0, -55, Half), Cut(165, -Half, 165, Half, -55, Half, -55, 0, 55, 0, 55, -Half)], [Cut(-100, -50, -100, 50, 100, 50, 100, -50)],
            [1, 2, 0], [90, 0, 180],
            new(LS606_SoundKey.hole4, LS606_SoundKey.task4, LS606_SoundKey.wrong4, LS606_SoundKey.whole4, LS606_SoundKey.found4)
            { Why = static (block, _) => block < 2 ? LS606_SoundKey.other3 : LS606_SoundKey.wrong4 }),
        ([Cut(-145, Half, -145, -Half, -35, -Half), Cut(-145, Half, 35, Half, 145, -Half, -35, -Half), Cut(35, Half, 145, Half, 145, -Half)], [Cut(-60, -90, -60, 90, 60, 90, 60, -90)],
            [2, 3, 0, 1], [90, 0, 180, 0],
            new(LS606_SoundKey.hole5, LS606_SoundKey.task5, LS606_SoundKey.wrong5, LS606_SoundKey.whole5, LS606_SoundKey.found5)
            { Why = static (block, _) => block < 3 ? LS606_SoundKey.other5 : LS606_SoundKey.wrong5 }),
    ];

    private static Shape Dome => Shape.Circle(new(0, -Half), 100).Common(Cut(-145, Half, -145, -Half, 145, -Half, 145, Half));

    private static Shape Arch => Cut(-145, Half, -145, -Half, 145, -Half, 145, Half).Cut(Dome);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS606Canvas, StageBase>(Code);
        var share = scene.Share;
        share.land = Backdrops.PolarLand.AddTo(share.Node).FadesInto(Daytime.Evening).Follow();
        share.mainCharacter = share.Node.Figure(Animals.Get("penguin"), new(-620, RoadPieces.Top), 1.2f, order: 27);
        share.heroMomBear = share.Node.Figure(Animals.Get("polar bear"), new(3 * UlviShapeFillToRoadCanvasBase.StageWidth, RoadPieces.Top), order: 27);
        foreach (var mother in (SkeletonRenderer[])[share.mainCharacter, share.heroMomBear])
            mother.Node.Add<Voice>(static voice => voice.speaker = Speaker.Woman);
        (share.helloKey, share.stepKey) = (LS606_SoundKey.hello, LS606_SoundKey.lm403_01_walking);
        foreach (var (i, round) in s_rounds.Index())
            scene.Road(round.Talk, stage =>
            {
                stage.BrokenRoad(RoadLook.Snow, round.Blocks, round.Loose, round.Strays, round.Turns);
                if (i == 1)
                    stage.Reward(Pictures.Get("fish"), LS606Canvas.FishSize);
                else
                    AddRelative(stage, share, i);
            });
    }

    /// <summary>Looks towards the one who comes.</summary>
    private static void AddRelative(FillTheBrokenRoadWithBlocksStage stage, LS606Canvas share, int i)
    {
        var (animal, size) = i switch { 0 => ("penguin", 1.3f), 2 => ("penguin", 0.7f), 3 => ("polar bear", 0.6f), _ => ("polar bear", 0.5f) };
        var relative = stage.Node.Figure(Animals.Get(animal), new(RelativeAt, RoadPieces.Top), size, order: 26, looksLeft: true);
        stage.rewardObject = relative.Node;
        if (i > 0)
            share.children[i] = relative;
    }

    private static Shape Cut(params float[] corners) => Shape.Polygon([.. corners.Chunk(2).Select(static corner => new Vector2(corner[0], corner[1]))]);
}
