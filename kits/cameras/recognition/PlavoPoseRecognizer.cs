using Tovana.Common.Script.Manager.API;
using Tovana.Modules.HumanPoseAnalysis;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.PoseRecognition;

/// <summary>Follows how the child stands.</summary>
public sealed class PlavoPoseRecognizer(LiveCameraManager.LiveCameraManager camera, float apiSendInterval = 1 / 30f)
    : ImageRecognizer<HumanPoseImageAnalysisData, HumanPoseModel>(camera, apiSendInterval)
{
    private const int Joints = 16;

    protected override Observable<HumanPoseImageAnalysisData> Ask(Texture picture) => APIManager.Instance.AnalysisHumanPoseImage(picture.ToPng());

    protected override HumanPoseModel? Read(HumanPoseImageAnalysisData answer, float scale) =>
        answer.jsonResponseString is { Length: > 0 } json && LooseJson.Read<HumanPoseModel>(json) is { isAbnormalPose: false, bodyPoints.Count: Joints } pose ? pose : null;
}
