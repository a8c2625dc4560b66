namespace Tovana.Contents.Logic.LS611;

/// <summary>What one sees on the ground from above.</summary>
internal enum GroundMarks
{
    Dots,
    Flowers,
    Furrows,
    Tiles,
}
