namespace Tovana.Contents.Math.MN445;

/// <summary>The film counts without music. That begins with the first car.</summary>
public sealed class MN445_BasicEntry : BasicEntry
{
    protected override void PlayBGM() { }
}
