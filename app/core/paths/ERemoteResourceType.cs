namespace Tovana.Common.Script.Global;

/// <summary>The kinds of content on the servers.</summary>
public enum ERemoteResourceType
{
    AssetBundle,
    Video,
}
