namespace Tovana.Contents.Math.MM616.Scripts;

/// <summary>A word, told by a picture; whoever taps it hears it.</summary>
public sealed class MM616_Panel : LoosePiece
{
    /// <summary>Under which thing it belongs: 0, 1, or 2 for none.</summary>
    public int index;

    /// <summary>The key of the word.</summary>
    public string word = "";
}
