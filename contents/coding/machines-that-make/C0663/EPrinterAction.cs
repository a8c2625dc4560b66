namespace Tovana.Contents.Coding.C0663;

/// <summary>What the printer can be told to do.</summary>
public enum EPrinterAction
{
    Cement,
    Paint,
    MoveUp,
}
