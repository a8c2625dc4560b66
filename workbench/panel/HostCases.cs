/*
 * Lists the troubles that the host's double can be put into. Each case pairs an action that flips
 * one setting of HostScript with a test that reads the same setting back, so what is shown as on
 * follows the double itself.
 */
namespace Tovana.SchoolDebug.Panel;

/// <summary>What the host's double can be told to do.</summary>
internal static class HostCases
{
    /// <summary>
    /// Taken from a new HostScript as the normal value: "no room" compares with it, and puts it
    /// back when switched off.
    /// </summary>
    private static readonly DiskSpace s_room = new HostScript().DiskSpace;

    private static HostScript Host => Game.Current.Services.Get<HostScript>();

    public static Case[] All =>
    [
        new("server refuses", static () => Host.IsRefusing = !Host.IsRefusing, static () => Host.IsRefusing),
        new("server is silent", static () => Host.IsSilent = !Host.IsSilent, static () => Host.IsSilent),
        new("no network", static () =>
        {
            // Switching back gives Wifi, whatever the network was before.
            Host.NetworkType = Host.NetworkType == NetworkType.Disabled ? NetworkType.Wifi : NetworkType.Disabled;
            // The data manager is handed the new state as well, after the host has it.
            GameDataManager.Instance.SetNetworkState(Host.NetworkType);
        }, static () => Host.NetworkType == NetworkType.Disabled),
        new("no room", static () => Host.DiskSpace = Host.DiskSpace == s_room ? s_room with { freeSpaceBytes = 0 } : s_room, static () => Host.DiskSpace != s_room),
        new("no camera", static () => Host.MaySee = !Host.MaySee, static () => !Host.MaySee),
        new("no microphone", static () => Host.MayListen = !Host.MayListen, static () => !Host.MayListen),
        new("lists of schools", static () => Host.Mode = Host.Mode == DummyNativeAPI.DevelopSchoolCourse ? DummyNativeAPI.DevelopItem : DummyNativeAPI.DevelopSchoolCourse,
            static () => Host.Mode == DummyNativeAPI.DevelopSchoolCourse),
    ];
}
