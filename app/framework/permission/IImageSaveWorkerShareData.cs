namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Shared data of a lecture in which the child makes a picture.</summary>
public interface IImageSaveWorkerShareData
{
    ImageSaveWorker ImageSaveWorker { get; set; }
}
