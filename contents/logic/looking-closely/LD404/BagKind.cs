namespace Tovana.Contents.Logic.LD404;

internal enum BagKind
{
    Backpack,
    Suitcase,
    Tote,
    Purse,
}
