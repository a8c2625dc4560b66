namespace Tovana.Engine;

/// <summary>Something was asked of an object that was destroyed.</summary>
public sealed class DestroyedException(string name) : InvalidOperationException($"\"{name}\" was destroyed.");
