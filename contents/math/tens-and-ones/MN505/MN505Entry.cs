namespace Tovana.Contents.Math.MN505;

/// <summary>A village. The drum of its parade is heard without music, which begins with the first visit.</summary>
public sealed class MN505Entry : EntryBase<StageBase>
{
    protected override void PlayBGM() { }
}
