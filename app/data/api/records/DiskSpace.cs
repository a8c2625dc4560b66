namespace Tovana.Common.Script.Manager.API;

/// <summary>The bytes of the app's storage, all and free.</summary>
public sealed record DiskSpace(long totalSpaceBytes, long freeSpaceBytes);
