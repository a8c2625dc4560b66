namespace Tovana.Common.Script.Common;

/// <summary>The singleton survives changes of scene.</summary>
public sealed class DontDestroyable : DestroyType;
