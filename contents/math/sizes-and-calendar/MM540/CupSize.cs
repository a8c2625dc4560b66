namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>How wide a cup is; all are equally high.</summary>
public enum CupSize
{
    Small,
    Big,
}
