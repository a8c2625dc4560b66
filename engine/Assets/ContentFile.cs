namespace Tovana.Engine;

/// <summary>A file in a folder on the web: its path there, its size in bytes, and its SHA-256 digest.</summary>
public sealed record ContentFile(string Path, long Size, string Digest);
