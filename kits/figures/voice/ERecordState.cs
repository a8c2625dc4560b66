namespace Tovana.Modules.Common.Wendo;

/// <summary>What the recorder does.</summary>
public enum ERecordState
{
    None,
    Ready,
    Recording,
    Complete,
    Cancel,
    Error,
}
