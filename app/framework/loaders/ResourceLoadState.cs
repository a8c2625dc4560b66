namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>How far a loader is.</summary>
public enum ResourceLoadState
{
    None,
    Loading,
    Loaded,
    Unloaded,
}
