/*
 * Sets up the party's stages one after the other: an intro, the poses, the lesson for the robot,
 * the writing of a dance, and an outro. DanceLesson.All ties the middle three together, since the
 * questions, the robot's lessons and the coding blocks are all made from it in the same order.
 * Each callback fills the public fields that its stage reads when it runs. Beach and Party give
 * the stages the same surroundings, and the robot's skeleton is shared, so it looks the same in
 * each stage and on the blocks.
 */
namespace Tovana.Contents.Coding.C1164;

/// <summary>A party on the beach. The child learns dance poses from a monkey, teaches them to Vovev's robot, and writes a dance for everybody.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class C1164Scene : PosesScene
{
    /// <summary>
    /// The ground for the coding stage only, higher than the -400 or so at which figures stand
    /// elsewhere.
    /// </summary>
    private const float Sand = -170;

    private static readonly SkeletonData s_robot = Cast.Of(Guests.LookOf("robot") with { Shirt = Colors.Purple }), s_monkey = Guests.Get("monkey"), s_boy = Guests.Get("boy");
    private static readonly Backdrop s_beach = Backdrops.Beach.At(Daytime.Evening);

    protected override void Build()
    {
        var scene = new LectureScene<C1164_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        var group = scene.CoversChanges<C0764_StageGroup>(Color.Rgb(0x7A5AA8));
        scene.Stage<C1164_IntroStage>(static stage =>
        {
            Beach(stage.Node);
            Party.AddMusic(stage.Node, -300);
            stage.vovev = stage.Node.Figure(Cast.Vovev, new(-420, -400), 1.3f, order: 10);
            stage.david = stage.Node.Figure(s_robot, new(20, -410), order: 10, height: 500);
            stage.Node.Figure(s_monkey, new(430, -400), order: 10, height: 480).State.Set(0, "dance", loop: true);
        });
        scene.Stage<PoseStage>(static stage =>
        {
            Beach(stage.Node);
            // A new entry in DanceLesson.All becomes a question here, a lesson below and a block
            // in the coding stage without further changes.
            AddPoses(stage, s_monkey, s_boy, Lights, [.. DanceLesson.All.Select(static lesson => lesson.Question)]);
            (stage.model, stage.self) = (C1164_SoundKey.model, C1164_SoundKey.self);
            (stage.camera, stage.look, stage.done, stage.help) = (C1164_SoundKey.kr_c1164_pk_04, C1164_SoundKey.kr_c1164_pk_08, C1164_SoundKey.kr_c1164_pk2_09, [C1164_SoundKey.kr_c1164_pk2_08]);
        });
        group.lesson = scene.Stage<PoseLesson>(static stage =>
        {
            Beach(stage.Node);
            stage.robot = LearningRobot.Add(stage.Node, s_robot, new(0, -235), height: 520, order: 10);
            AddLesson(stage, s_boy, [.. DanceLesson.All.Select(static lesson => (lesson.Question.Pose, lesson.Known, (IReadOnlyList<string>)[lesson.Question.Pose.Name, lesson.Animation]))]);
            (stage.opening, stage.happy, stage.praise) = (C1164_SoundKey.lesson, C1164_SoundKey.kr_c0764_robot_happy, C1164_SoundKey.kr_c1164_pk2_10);
        });
        // The dance needs no camera.
        group.outroStage1 = scene.Stage<C1164_CodingStage>(static stage =>
        {
            Beach(stage.Node);
            Party.AddMusic(stage.Node, Sand - 15);
            // The four stand at x = -435, -145, 145 and 435, the middle two 20 lower and so a
            // little nearer. The monkey must be meant as the first: the stage takes the length of
            // a move from dancers[0].
            stage.dancers = [.. new[] { s_monkey, s_robot, Cast.Vovev, s_boy }.Select((friend, i) => stage.Node.Figure(friend, new((i - 1.5f) * 290, Sand + (i is 1 or 2 ? -20 : 0)), order: 10, height: 430))];
            // The stage casts a block's command back to DanceMove and looks up its lesson, so each
            // kind has to carry the move of its own lesson.
            stage.AddCoding([.. DanceLesson.All.Select(static lesson => new BlockKind(lesson.Move, BlockPictures.Pose(s_robot, lesson.Animation, lesson.Moment, Pictures.Get(lesson.Sign)), lesson.Question.Pose.Color))]);
            stage.answer = [DanceMove.Jump, DanceMove.Disco, DanceMove.Wave];
        });
        scene.Stage<C1164_OutroStage>(static stage =>
        {
            Beach(stage.Node);
            stage.vovev = stage.Node.Figure(Cast.Vovev, new(-230, -470), 1.2f, order: 20);
            stage.david = stage.Node.Figure(s_robot, new(240, -470), order: 20, height: 460);
        });
    }

    private static void Beach(Node stage)
    {
        s_beach.AddTo(stage);
        Party.AddLamps(stage);
    }

    /// <summary>Coloured lights in the dark.</summary>
    private static Picture Lights { get; } = Picture.Draw("lights of a disco", 530, 540, static p =>
    {
        p.Fill(Craft.Box(0, 0, 530, 540), Color.Rgb(0x5B4B9A));
        // Beams that widen downwards: the left one is 20 wide around x = -104 at the top and runs
        // from -320 to -60 at the bottom. Neighbours overlap there, and being translucent they mix
        // their colours.
        foreach (var (x, color) in new[] { (-190f, Colors.Pink), (0, Colors.Yellow), (190, Colors.Blue) })
            p.Fill(Shape.Polygon(new(x * 0.6f, 290), new((x * 0.6f) + 20, 290), new(x + 130, -270), new(x - 130, -270)), color.WithAlpha(0.28f));
        // Opaque and drawn after the beams, so the dance floor covers them where they land.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -225), new(490, 110))), Color.Rgb(0x8C74D0));
    });
}
