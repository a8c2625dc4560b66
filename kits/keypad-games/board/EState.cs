namespace Tovana.Contents.Math.Fennik;

/// <summary>What a mark tells of its question.</summary>
public enum EState
{
    None,

    /// <summary>This one is being asked.</summary>
    Active,
    Success,
    Fail,
}
