/*
 * Reads a profile's location from the ProfileAttribute on its enum value; without one it is None
 * and so not remote.
 */
using Tovana.Common.Extensions;

namespace Tovana.Common.Script.Global;

/// <summary>Asks a profile where its content lies.</summary>
public static class AddressableProfileUtils
{
    public static EBundleLocation GetBundleLocation(EAddressableProfile profile) =>
        profile.GetEnumAttribute<ProfileAttribute>()?.Location ?? EBundleLocation.None;

    public static bool IsRemoteProfile(EAddressableProfile profile) => GetBundleLocation(profile) == EBundleLocation.Remote;

    /// <summary>
    /// Lazy: the filter runs again at each enumeration.
    /// </summary>
    public static IEnumerable<EAddressableProfile> GetRemoteProfiles() => Enum.GetValues<EAddressableProfile>().Where(IsRemoteProfile);
}
