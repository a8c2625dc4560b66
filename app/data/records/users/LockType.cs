namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What parents limit.</summary>
public enum LockType
{
    Count,
    Time,
}
