namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>What all hungry friends share.</summary>
public sealed class MN408_ShareData : ShareData;
