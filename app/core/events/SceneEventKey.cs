namespace Tovana.Common.Script.Common.SceneEvent;

/// <summary>The events by which the host opens a part of the app.</summary>
public static class SceneEventKey
{
    /// <summary>Comes with a <see cref="LockSettingShowEventParam"/>.</summary>
    public const string ShowLockSetting = "manageLock";

    /// <summary>Comes with a <see cref="PlayLectureEventParam"/>.</summary>
    public const string PlayLecture = "course";
}
