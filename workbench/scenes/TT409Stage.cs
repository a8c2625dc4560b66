/*
 * Scores the body in the mirror against a wanted pose and marks the joints by how well they fit.
 * Follow creates the recognizer, the drawing of the joints and a model figure, and from then on
 * Draw runs with the recognizer's results. _pose picks Wanted out of _poses, which begins with
 * nine poses and grows when Take adds the one just seen. Show changes the wanted pose and the
 * model together.
 */
using System.Globalization;

namespace Tovana.SchoolDebug.Scenes;

public sealed class TT409Stage : MirrorStage<HumanPoseImageAnalysisData, HumanPoseModel>
{
    /// <summary>From here on a joint counts as right.</summary>
    private const float Right = 0.7f;

    /// <summary>So many degrees beside the pose that was taken here nothing is right any more.</summary>
    private const float Range = 60;

    private const float ModelHeight = 420;

    private static readonly Vector2 s_model = new(-800, -260);

    private readonly List<HumanPoseAngleMatchData> _poses =
    [
        .. new[]
        {
            StandingPose.ArmsUp, StandingPose.ArmsOut, StandingPose.ArmUpAndHip, StandingPose.HandsOnHips, StandingPose.HandsOnHead,
            StandingPose.Reindeer, StandingPose.Narwhal, StandingPose.Owl, StandingPose.Seal,
        }.Select(static pose => pose.Rules),
    ];

    private PoseAnalysisDataRenderer _joints = null!;
    private SkeletonRenderer _model = null!;
    private int _pose;
    private bool _isNamed;

    private PlavoPoseRecognizer Poses { get; set; } = null!;

    private HumanPoseAngleMatchData Wanted => _poses[_pose];

    protected override string Seen => Poses.ReactiveRecentImageAnalysisData.CurrentValue is not null
        ? $"a body; wanted is {Wanted.PoseName}"
        : "no body; drawn people have none";

    protected override ImageRecognizer<HumanPoseImageAnalysisData, HumanPoseModel> Follow()
    {
        Poses = new(Mirror);
        _joints = PoseAnalysisDataRenderer.Add(Mirror);
        _model = Node.Figure(Cast.Bimo, s_model, height: ModelHeight);
        // Needs both _joints and _model, so it follows them.
        Show(0);
        // Adding the count less one steps back without going below zero: from 0 of 9 poses, (0 +
        // 8) % 9 is 8, the last.
        Button("pose before", () => Show((_pose + _poses.Count - 1) % _poses.Count));
        Button("next pose", () => Show((_pose + 1) % _poses.Count));
        Button("take this pose", Take);
        Button("names", () => _joints.ShowPartNames(_isNamed = !_isNamed));
        Slide("size of the joints", 0.2f, 3, 1, _joints.SetPointScale);
        Poses.ReactiveRecentImageAnalysisData.Subscribe(Draw).AddTo(this);
        return Poses;
    }

    protected override string? TextOf(HumanPoseImageAnalysisData answer) => answer.jsonResponseString;

    protected override void See(HostScript host, Func<string?>? next) => host.NextPose = next;

    /// <summary>Shows a pose to take.</summary>
    private void Show(int pose)
    {
        // Wanted is still the old pose here. Its notes have to be emptied before _pose changes, or
        // joints that the new pose doesn't use would keep their old numbers.
        foreach (var rule in Wanted.MatchInfos)
            _joints.Note(rule.To, "");
        _pose = pose;
        // The model stands in "idle" when it has no animation with the pose's name.
        _model.State.Set(0, _model.State.HasAnimation(Wanted.PoseName) ? Wanted.PoseName : "idle", loop: true);
    }

    /// <summary>Whoever is seen shows one more pose.</summary>
    private void Take()
    {
        if (Poses.ReactiveRecentImageAnalysisData.CurrentValue is not { } body)
            return;
        // With nine poses the new one is called "pose 10"; it is then shown by its index, 9.
        _poses.Add(HumanPoseAngleMatchData.Create($"pose {_poses.Count + 1}", body, Range));
        Show(_poses.Count - 1);
    }

    /// <summary>Joints that are not where they should be are red, and each tells how well it fits.</summary>
    private void Draw(HumanPoseModel? body)
    {
        // Gets the null as well, so the renderer is told when nobody is seen.
        _joints.Render(body);
        if (body is null)
            return;
        foreach (var rule in Wanted.MatchInfos)
        {
            // Only the rate is used here, not whether the rule is met.
            rule.CheckForMatch(body, out var rate);
            // 0.69 is red, and 0.7 itself is right. If two rules name the same joint, the later
            // one decides its colour and note.
            _joints.GetPoint(rule.To).Get<SpriteRenderer>()!.Color = rate < Right ? Colors.Red : Color.White;
            _joints.Note(rule.To, string.Create(CultureInfo.InvariantCulture, $"{rate:0.000}"));
        }
    }
}
