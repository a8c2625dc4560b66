namespace Tovana.Stock;

/// <summary>How the faces of a prism or a pyramid hang together when it is laid flat.</summary>
public enum Net
{
    /// <summary>The sides next to each other, and what they stand on below one of them.</summary>
    Row,

    /// <summary>The sides around what they stand on. Round solids can't do that: their ends hang farther out.</summary>
    Star,
}
