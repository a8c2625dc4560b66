namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>The list of all that a lecture needs loaded.</summary>
public sealed class MonoLectureResourceLoader : MonoLoader
{
    /// <summary>The loaders in the order of loading.</summary>
    public List<MonoLoader> monoLoaders = [];

    protected override IResourceLoader CreateLoader() => new LectureResourceLoader(monoLoaders);
}
