namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Something that is loaded before it is used, and given back afterwards.</summary>
public interface IResourceLoader
{
    ResourceLoadState LoadState { get; }

    /// <summary>Loads everything; tells the progress from 0 to 1.</summary>
    Task Load(string resourceCode, Action<float>? onProgressChange = null);

    void Unload();
}
