namespace Tovana.Contents.Logic.LD411;

/// <summary>What can be between the halves of a bun.</summary>
internal enum Layer
{
    Meat,
    Cheese,
    Tomato,
    Salad,
}
