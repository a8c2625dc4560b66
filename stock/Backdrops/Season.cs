namespace Tovana.Stock;

public enum Season
{
    Spring,
    Summer,
    Autumn,
    Winter,
}
