namespace Tovana.Engine;

/// <summary>How an operation stands.</summary>
public enum AssetStatus
{
    Running,
    Succeeded,
    Failed,
}
