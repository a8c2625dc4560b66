using System.Globalization;

namespace Tovana.SchoolDebug.Scenes;

public sealed class TT409Stage : MirrorStage<HumanPoseImageAnalysisData, HumanPoseModel>
{
    /// <summary>From here on a joint counts as right.</summary>
    private const float Right = 0.7f;

    private const float ModelHeight = 420;

    private static readonly Vector2 s_model = new(-800, -260);
    private static readonly StandingPose[] s_poses = [StandingPose.Reindeer, StandingPose.Narwhal, StandingPose.Owl, StandingPose.Penguin];

    private PoseAnalysisDataRenderer _joints = null!;
    private SkeletonRenderer _model = null!;
    private int _pose;

    private PlavoPoseRecognizer Poses { get; set; } = null!;

    private StandingPose Wanted => s_poses[_pose];

    protected override string Seen => Poses.ReactiveRecentImageAnalysisData.CurrentValue is { } body
        ? $"a body, arms {Poses.ArmPose}. {Wanted.Name}: {string.Join(", ", Match(body).Select(static joint => string.Create(CultureInfo.InvariantCulture, $"{$"{joint.Rule.To}"["BodyJoint".Length..]} {joint.Rate:0.00}")))}"
        : "no body; drawn people have none";

    protected override ImageRecognizer<HumanPoseImageAnalysisData, HumanPoseModel> Follow()
    {
        Poses = new(Mirror);
        _joints = PoseAnalysisDataRenderer.Add(Mirror);
        _model = Node.Figure(Cast.Bimo, s_model, height: ModelHeight);
        Show(0);
        Button("next pose", () => Show((_pose + 1) % s_poses.Length));
        Poses.ReactiveRecentImageAnalysisData.Subscribe(Draw).AddTo(this);
        return Poses;
    }

    protected override string? TextOf(HumanPoseImageAnalysisData answer) => answer.jsonResponseString;

    protected override void See(HostScript host, Func<string?>? next) => host.NextPose = next;

    /// <summary>Shows a pose to take.</summary>
    private void Show(int pose)
    {
        _pose = pose;
        _model.State.Set(0, Wanted.Name, loop: true);
    }

    /// <summary>Joints that are not where they should be are red.</summary>
    private void Draw(HumanPoseModel? body)
    {
        _joints.Render(body);
        if (body is null)
            return;
        foreach (var (rule, rate) in Match(body))
            _joints.GetPoint(rule.To).Get<SpriteRenderer>()!.Color = rate < Right ? Colors.Red : Color.White;
    }

    private IEnumerable<(HumanPoseAngleMatchInfo Rule, float Rate)> Match(HumanPoseModel body) => Wanted.Rules!.MatchInfos.Select(rule =>
    {
        rule.CheckForMatch(body, out var rate);
        return (rule, rate);
    });
}
