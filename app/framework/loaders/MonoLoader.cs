namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>A loader that a scene lists among its parts. It gives everything back with the scene, however that ends.</summary>
public abstract class MonoLoader : Component, IResourceLoader
{
    private IResourceLoader? _resourceLoader;

    public virtual ResourceLoadState LoadState => _resourceLoader?.LoadState ?? ResourceLoadState.None;

    public virtual Task Load(string resourceCode, Action<float>? onProgressChange = null) =>
        (_resourceLoader ??= CreateLoader()).Load(resourceCode, onProgressChange);

    public virtual void Unload() => _resourceLoader?.Unload();

    protected abstract IResourceLoader CreateLoader();

    protected override void OnDestroy() => Unload();
}
