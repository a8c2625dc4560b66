namespace Tovana.Contents.Logic.LD404;

internal enum BagPattern
{
    Plain,
    Stripes,
    Dots,
    Waves,
}
