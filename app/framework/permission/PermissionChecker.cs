/*
 * CheckPermission puts the question that a subclass supplies in Ask, waits for the first answer
 * and stores it before returning it. Until then Permission is None, which counts as not granted.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Asks the host each time: people change their minds.</summary>
public abstract class PermissionChecker : ICheckPermission
{
    public ICheckPermission.PermissionState Permission { get; protected set; }

    public bool IsPermissionGranted => Permission == ICheckPermission.PermissionState.Granted;

    public virtual async Task<bool> CheckPermission()
    {
        var isGranted = await Ask(APIManager.Instance).FirstAsync();
        // Not reached when Ask fails, so the earlier state stays.
        Permission = isGranted ? ICheckPermission.PermissionState.Granted : ICheckPermission.PermissionState.Denied;
        return isGranted;
    }

    protected abstract Observable<bool> Ask(APIManager host);
}
