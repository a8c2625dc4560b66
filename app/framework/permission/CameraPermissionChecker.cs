/*
 * Supplies just the camera question; the base class awaits the answer and keeps it.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Whether the app may see.</summary>
public sealed class CameraPermissionChecker : PermissionChecker
{
    protected override Observable<bool> Ask(APIManager host) => host.CheckForCameraAccessPermission();
}
