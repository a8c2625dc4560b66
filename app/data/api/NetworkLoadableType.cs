namespace Tovana.Common.Script.Manager.API;

/// <summary>Whether content may be downloaded now.</summary>
public enum NetworkLoadableType
{
    Disabled,
    Wifi,
    NetworkLoadable,
}
