namespace Tovana.Contents.Logic.LM406;

internal enum Topping
{
    Stripes,
    Nut,
    Cherry,
    Dots,
}
