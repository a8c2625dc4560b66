namespace Tovana.Common.Script.Global;

/// <summary>How the content of a build reaches its users.</summary>
public enum EAddressableProfile
{
    None,

    [Profile(EBundleLocation.Remote)]
    CDN,

    [Profile(EBundleLocation.Remote)]
    CDN_DEV,

    [Profile(EBundleLocation.Local)]
    Develop,

    WebGL_CDN_DEV,
    WebGL_CDN,
}
