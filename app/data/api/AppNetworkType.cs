namespace Tovana.Common.Script.Manager.API;

/// <summary>Whether content may come over a mobile network.</summary>
public static class AppNetworkType
{
    public const string On = "on", Off = "off";
}
