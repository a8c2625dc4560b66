namespace Tovana.Stock;

public enum Daytime
{
    Day,
    Evening,
    Night,
}
