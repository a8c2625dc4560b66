using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Contents.Coding.C1265;

/// <summary>What all parts of the day share: the job, and whether the mirror may see.</summary>
public sealed class C1265_ShareData : VideoShareData
{
    public CameraPermissionChecker cameraPermissionChecker = new();

    public JobData SelectedJobData { get; } = new();

    /// <summary>Keeps the photo that was taken last, for the record of the child's works.</summary>
    public ImageSaveWorker PhotoSaveWorker { get; } = new();
}
