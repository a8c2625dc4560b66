namespace Tovana.Modules.Pabbo.Starts;

/// <summary>A moment in the beginning of a node: when it is made, before its first frame, and in that.</summary>
public enum Pabbo_ENABLE
{
    AWAKE,
    START,
    UPDATE,
}
