namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>A hook on its rope.</summary>
public sealed class MN407Hook : MN407Catch;
