namespace Tovana.Contents.Math.MM642.Scripts;

/// <summary>Something, or somebody, that the child brings to be measured.</summary>
public sealed class MM642_DragObject : LoosePiece
{
    public int cm;

    /// <summary>The keys of the question, and of how long it is.</summary>
    public string question = "", answer = "";
}
