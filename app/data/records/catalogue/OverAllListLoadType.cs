namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Where the catalogue came from.</summary>
public enum OverAllListLoadType
{
    None,
    Local,
    Server,
}
