namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Loads the loaders of a lecture one after the other, and later gives back just those that it loaded.</summary>
public sealed class LectureResourceLoader(IReadOnlyList<MonoLoader> monoLoaders) : IResourceLoader
{
    private readonly List<MonoLoader> _loadedLoaders = [];

    public ResourceLoadState LoadState { get; private set; }

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        if (LoadState == ResourceLoadState.Loaded || monoLoaders.Count == 0)
            onProgressChange?.Invoke(1);
        if (LoadState == ResourceLoadState.Loaded)
            return;
        LoadState = ResourceLoadState.Loading;
        for (var i = 0; i < monoLoaders.Count; i++)
        {
            var done = i;
            if (monoLoaders[i].LoadState != ResourceLoadState.Loaded)
            {
                // Listed before it loads: what fails half-way is given back, too.
                _loadedLoaders.Add(monoLoaders[i]);
                await monoLoaders[i].Load(resourceCode, part => onProgressChange?.Invoke((done + part) / monoLoaders.Count));
            }
            onProgressChange?.Invoke((i + 1f) / monoLoaders.Count);
        }
        LoadState = ResourceLoadState.Loaded;
    }

    public void Unload()
    {
        foreach (var loader in _loadedLoaders)
            if (loader.Alive())
                loader.Unload();
        _loadedLoaders.Clear();
        LoadState = ResourceLoadState.Unloaded;
    }
}
