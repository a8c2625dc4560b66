namespace Tovana.Contents.Math.MS605;

/// <summary>The two ways in which a prism or a cylinder goes through a hole.</summary>
public enum Fit
{
    /// <summary>With one of its ends first.</summary>
    End,

    /// <summary>Lying on its side.</summary>
    Side,
}
