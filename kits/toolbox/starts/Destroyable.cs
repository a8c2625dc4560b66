namespace Tovana.Common.Script.Common;

/// <summary>The singleton belongs to the scene in which it was made.</summary>
public sealed class Destroyable : DestroyType;
