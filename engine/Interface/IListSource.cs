namespace Tovana.Engine;

/// <summary>What a <see cref="RecyclingList"/> shows.</summary>
public interface IListSource
{
    int Count { get; }

    /// <summary>The length of a cell along the list.</summary>
    float SizeOf(int index);

    /// <summary>The template from which the cell is made.</summary>
    Node TemplateOf(int index);

    /// <summary>Fills a cell, new or used before, with what belongs to the index.</summary>
    void Show(int index, Node cell);
}
