namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Asks whether the app may use something of the device, and keeps the answer.</summary>
public interface ICheckPermission
{
    /// <summary>What is known about a permission.</summary>
    public enum PermissionState
    {
        None,
        Granted,
        Denied,
    }

    PermissionState Permission { get; }

    bool IsPermissionGranted => Permission == PermissionState.Granted;

    Task<bool> CheckPermission();
}
