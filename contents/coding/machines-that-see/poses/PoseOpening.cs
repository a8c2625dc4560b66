using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Contents.Coding.Poses;

/// <summary>A friend has a robot that would like to know some poses. The child hears it, too, when they can't see it: then the tick leads on.</summary>
public abstract class PoseOpening : StageBase
{
    public SkeletonRenderer david = null!;

    /// <summary>Finds out whether the child can be seen. False when that isn't allowed, and the child has heard it.</summary>
    /// <param name="friend">Who tells it.</param>
    /// <param name="refused">The key of the line that tells it, and what the tick does.</param>
    protected async Task<bool> FindCamera(SkeletonRenderer friend, string refused)
    {
        var group = Node.FindAbove<C0764_StageGroup>()!;
        if (await new CameraPermissionChecker().CheckPermission())
        {
            if (Webcam.Devices.Count == 0)
                group.SkipTo(group.lesson);
            return true;
        }
        group.SkipTo(group.outroStage1);
        await Refusal.Tell(this, refused, Visit, friend, david);
        return false;
    }
}
