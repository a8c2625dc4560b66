namespace Tovana.Contents.Exp.E1463;

/// <summary>What the ship can be told.</summary>
public enum ShipMove
{
    /// <summary>On to the next light.</summary>
    On,
}
