using Tovana.Modules.LiveCameraManager;

namespace Tovana.Contents.Coding.C0764;

/// <summary>On a roof above the town models have their photos taken. The child learns a lion's poses, and teaches them to a robot.</summary>
public sealed class C0764Scene : PosesScene
{
    private const float PhotoSize = 180, PhotosAt = 305;

    private static readonly SkeletonData s_robot = Guests.Get("robot"), s_lion = Guests.Get("lion"), s_girl = Guests.Get("girl");
    private static readonly Backdrop s_roof = Backdrops.Rooftops.At(Daytime.Evening);

    protected override void Build()
    {
        var scene = new LectureScene<C0764_Entry, ShareData, StageBase>(Code);
        var group = scene.CoversChanges<C0764_StageGroup>(Color.Rgb(0xF3B37E));
        scene.Stage<C0764_IntroStage>(static stage =>
        {
            s_roof.AddTo(stage.Node);
            stage.zerodavi = stage.Node.Figure(Cast.Zerodavi, new(-480, -430), 1.2f, order: 20);
            stage.david = stage.Node.Figure(s_robot, new(40, -400), order: 10, height: 480);
            stage.lion = Lion(stage.Node.Figure(s_lion, new(500, -410), order: 10, height: 500));
        });
        scene.Stage<PoseStage>(static stage =>
        {
            s_roof.AddTo(stage.Node);
            AddPoses(stage, s_lion, s_girl, Paper, [.. Poses.All.Select(static pose => pose.Question)]);
            Lion(stage.mirror.Model);
            (stage.model, stage.self) = (C0764_SoundKey.kr_c0764_pong_07, C0764_SoundKey.self);
            (stage.camera, stage.look, stage.done) = (C0764_SoundKey.kr_c0764_pong_06, C0764_SoundKey.kr_c0764_pong_13, C0764_SoundKey.kr_c0764_pong_23);
            stage.help = [C0764_SoundKey.kr_c0764_pong_16, C0764_SoundKey.kr_c0764_pong_17, C0764_SoundKey.kr_c0764_pong_18];
        });
        group.lesson = scene.Stage<PoseLesson>(static stage =>
        {
            s_roof.AddTo(stage.Node);
            stage.robot = LearningRobot.Add(stage.Node, s_robot, new(0, -235), height: 520, order: 10);
            AddLesson(stage, s_girl, [.. Poses.All.Select(static pose => (pose.Question.Pose, pose.Known, (IReadOnlyList<string>)[pose.Question.Pose.Name]))]);
            (stage.opening, stage.remark, stage.happy, stage.praise) = (C0764_SoundKey.lesson, C0764_SoundKey.kr_com_pp_05_01, C0764_SoundKey.kr_c0764_robot_happy, C0764_SoundKey.kr_c0764_pong_24);
        });
        group.outroStage1 = scene.Stage<C0764_PhotoStage>(static stage =>
        {
            s_roof.AddTo(stage.Node);
            stage.zerodavi = stage.Node.Figure(Cast.Zerodavi, new(-570, -440), 1.2f, order: 20);
            stage.Node.Picture(Things.Podium(), new(0, -330), order: 8);
            stage.david = stage.Node.Figure(s_robot, new(0, -290), order: 10, height: 450);
            stage.audience = Audience.Add(stage.Node, [new(-310, -480), new(300, -500), new(460, -470), new(620, -500)], 330, order: 30);
            stage.flash = stage.Node.Flash(order: 200);
            stage.Node.Picture(Things.Board((PhotoSize + 25) * Poses.All.Count, PhotoSize + 40), new(0, PhotosAt), order: 3).OnPosts();
            stage.photos = [.. Poses.All.Zip(Arrange.Row(Poses.All.Count, PhotoSize + 20), static (pose, at) => (pose, at)).Select(photo =>
                (photo.pose.Question.Pose.Name, stage.Node.Picture(photo.pose.Question.Pose.ToCard(s_robot, PhotoSize, PhotoSize), new(photo.at.X, PhotosAt), order: 5).Node))];
        });
    }

    /// <summary>A roll of paper that hangs behind whoever has a photo taken.</summary>
    private static Picture Paper { get; } = Picture.Draw("paper behind a model", 530, 540, static p =>
    {
        p.Fill(Craft.Box(0, 0, 530, 540), Color.Rgb(0xFFD9B8));
        p.Fill(Craft.Box(0, 20, 420, 540), Color.Rgb(0xF7A98B));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -225), new(470, 110))), Color.Rgb(0xE9927A));
        p.Fill(Shape.Circle(new(0, 30), 200), Color.White.WithAlpha(0.22f));
    });

    private static SkeletonRenderer Lion(SkeletonRenderer lion)
    {
        lion.Put(Fit.Eyes, Pictures.Get("sunglasses"), 100);
        return lion;
    }
}
