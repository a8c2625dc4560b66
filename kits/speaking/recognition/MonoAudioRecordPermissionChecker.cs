namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Gives a node of a scene its own question whether the app may listen.</summary>
public sealed class MonoAudioRecordPermissionChecker : Component, ICheckPermission
{
    private AudioRecordPermissionChecker PermissionChecker { get; } = new();

    public ICheckPermission.PermissionState Permission => PermissionChecker.Permission;

    public bool IsPermissionGranted => PermissionChecker.IsPermissionGranted;

    public Task<bool> CheckPermission() => PermissionChecker.CheckPermission();
}
