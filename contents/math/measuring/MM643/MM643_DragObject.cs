namespace Tovana.Contents.Math.MM643.Scripts;

/// <summary>Something that a friend has brought to be weighed.</summary>
public sealed class MM643_DragObject : LoosePiece
{
    /// <summary>In grams.</summary>
    public int weight;

    /// <summary>The keys of what the friend asks, and of what the scale tells.</summary>
    public string question = "", answer = "";

    /// <summary>The key of what it is called in kilograms, where the scale tells the grams first.</summary>
    public string kilograms = "";
}
