/*
 * Answers the base checker's Ask with the host's observable, so the permission logic itself stays
 * in PermissionChecker.
 */
using Tovana.Common.Script.Manager.API;

namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Whether the app may listen.</summary>
public sealed class AudioRecordPermissionChecker : PermissionChecker
{
    protected override Observable<bool> Ask(APIManager host) => host.CheckForAudioRecordPermission();
}
