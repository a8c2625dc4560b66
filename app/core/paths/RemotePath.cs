namespace Tovana.Common.Script.Global;

/// <summary>Where the content of each profile lies on the web.</summary>
public static class RemotePath
{
    private const string FaskoBucketName = "school/resource", BrowserFolder = "school/webgl/";

    public static string faskoBucketName => FaskoBucketName;
    public static string devCDNRootUrl => Servers.Development + FaskoBucketName;
    public static string realCDNRootUrl => Servers.Production + FaskoBucketName;

    public static IReadOnlyDictionary<EAddressableProfile, string> remoteRootPaths => new Dictionary<EAddressableProfile, string>
    {
        [EAddressableProfile.CDN] = realCDNRootUrl,
        [EAddressableProfile.CDN_DEV] = devCDNRootUrl,
        [EAddressableProfile.WebGL_CDN] = Servers.Production + BrowserFolder,
        [EAddressableProfile.WebGL_CDN_DEV] = Servers.Staging + BrowserFolder,
    };

    private static ContentServers Servers => Game.Current.Services.Get<ContentServers>();

    public static string GetResourceDirName(ERemoteResourceType type) => type switch
    {
        ERemoteResourceType.AssetBundle => "mobile_device",
        ERemoteResourceType.Video => "common",
        _ => "",
    };

    /// <summary>Empty for a profile whose content comes with the app.</summary>
    public static string GetRemoteRootPath(EAddressableProfile profile, ERemoteResourceType type) =>
        remoteRootPaths.TryGetValue(profile, out var root) ? $"{root}/{GetResourceDirName(type)}/" : "";

    public static (bool IsRemote, string Root) GetVideoRemotePath(EAddressableProfile profile) =>
        AddressableProfileUtils.IsRemoteProfile(profile) ? (true, GetRemoteRootPath(profile, ERemoteResourceType.Video)) : (false, "");
}
