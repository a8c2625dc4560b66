namespace Tovana.Common.Script.Manager.API;

/// <summary>What is done with a favourite lecture.</summary>
public enum EBookmarkAction
{
    None,
    Add,
    Remove,
}
