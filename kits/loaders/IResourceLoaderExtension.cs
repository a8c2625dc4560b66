namespace Tovana.Common.Extensions;

/// <summary>Lets loaders end with whatever they were loaded for.</summary>
public static class IResourceLoaderExtension
{
    /// <summary>Disposing it unloads the loader.</summary>
    public static IDisposable ToDisposable(this IResourceLoader loader) => Disposable.Create(loader.Unload);
}
