namespace Tovana.Contents.Math.MN604.Scripts;

/// <summary>The room, and the box that is filled anew for each question.</summary>
public sealed class MN604_ShareData : ShareData
{
    public MN604_Box box = null!;
}
