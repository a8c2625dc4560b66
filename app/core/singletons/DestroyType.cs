namespace Tovana.Common.Script.Common;

/// <summary>Says what becomes of a singleton's node when the scene changes.</summary>
public abstract class DestroyType;
