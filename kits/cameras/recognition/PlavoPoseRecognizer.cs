/*
 * Has each picture from the base class's loop analysed for a pose, and scales the joints of a
 * usable answer back to the camera's size.
 */
using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.PoseRecognition;

/// <summary>Follows how the child stands: its joints, in pixels of the camera.</summary>
public sealed class PlavoPoseRecognizer(LiveCameraManager.LiveCameraManager camera, float apiSendInterval = 1 / 30f)
    : ImageRecognizer<HumanPoseImageAnalysisData, HumanPoseModel>(camera, apiSendInterval)
{
    private const int Joints = 16;

    protected override Observable<HumanPoseImageAnalysisData> Ask(Texture picture) => APIManager.Instance.AnalysisHumanPoseImage(picture);

    protected override HumanPoseModel? Read(HumanPoseImageAnalysisData answer, float scale)
    {
        // Empty or unreadable text, an abnormal pose or any count but 16 gives null, which clears
        // the recent pose.
        var pose = answer.jsonResponseString is { Length: > 0 } json && LooseJson.Read<HumanPoseModel>(json) is { isAbnormalPose: false, bodyPoints.Count: Joints } body ? body : null;
        // At scale 0.5 an x of 100 becomes 200. Missing joints stay null.
        foreach (var joint in pose?.bodyPoints ?? [])
            if (joint is not null)
                (joint.x, joint.y) = (joint.x / scale, joint.y / scale);
        return pose;
    }
}
