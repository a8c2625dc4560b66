namespace Tovana.Contents.Coding.C0762;

/// <summary>What the printer can be told to do.</summary>
public enum EPrinterAction
{
    Dye,
    Print,
    Move,
}
