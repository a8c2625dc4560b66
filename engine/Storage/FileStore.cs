namespace Tovana.Engine;

/// <summary>The folder that keeps what the app saves, and the one with what comes with it.</summary>
public sealed class FileStore
{
    // Every write replaces the old file only when the new one is whole.
}
