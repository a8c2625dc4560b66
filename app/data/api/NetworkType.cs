namespace Tovana.Common.Script.Manager.API;

/// <summary>The kinds of network.</summary>
public static class NetworkType
{
    public const string Wifi = "wifi", Cellular = "cellular", Disabled = "disabled";
}
