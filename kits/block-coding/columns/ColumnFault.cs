namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Columns;

/// <summary>Why a script didn't fill all columns.</summary>
public enum ColumnFault
{
    None,
    /// <summary>It led on where there is no column any more.</summary>
    OverTheEdge,
    /// <summary>It let a piece fall into a column that was full.</summary>
    ColumnFull,
    /// <summary>It led on when all was full.</summary>
    TooFar,
    /// <summary>It ended before all was full.</summary>
    GapsLeft,
}
