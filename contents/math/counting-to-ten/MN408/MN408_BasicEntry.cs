namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>Hungry friends are fed, and the child counts what each one eats.</summary>
public sealed class MN408_BasicEntry : BasicEntry;
