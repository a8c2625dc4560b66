namespace Tovana.SchoolDebug.Scenes;

public sealed class TT409Stage : MirrorStage<HumanPoseImageAnalysisData, HumanPoseModel>
{
    private PlavoPoseRecognizer Poses { get; set; } = null!;

    protected override string Seen => Poses.ReactiveRecentImageAnalysisData.CurrentValue is null ? "no body; drawn people have none" : $"a body, arms {Poses.ArmPose}";

    protected override ImageRecognizer<HumanPoseImageAnalysisData, HumanPoseModel> Follow()
    {
        Poses = new(Mirror);
        var joints = PoseAnalysisDataRenderer.Add(Mirror);
        Poses.ReactiveRecentImageAnalysisData.Subscribe(joints.Render).AddTo(this);
        return Poses;
    }

    protected override string? TextOf(HumanPoseImageAnalysisData answer) => answer.jsonResponseString;

    protected override void See(HostScript host, Func<string?>? next) => host.NextPose = next;
}
