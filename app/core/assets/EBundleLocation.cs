namespace Tovana.Common.Script.Global;

/// <summary>Where the content of a build lies.</summary>
public enum EBundleLocation
{
    None,

    /// <summary>All of it comes with the app.</summary>
    Local,

    /// <summary>It is fetched when it is needed.</summary>
    Remote,
}
