namespace Tovana.Stock;

/// <summary>What is seen behind the farthest land of a place.</summary>
internal enum View
{
    Sky,
    Mountains,
    Hills,
    Woods,
}
