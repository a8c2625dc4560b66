namespace Tovana.Contents.Logic.LC406;

/// <summary>Somebody's pictures belong in two boxes. The child finds out what goes where.</summary>
public sealed class LC406_Stage : SortStage<ShareData>
{
    protected override bool KeepsMistakes => false;

    protected override void OnBeside() { }

    protected override SortSounds Sounds { get; } = new(
        LC406_SoundKey.mn607_08_pop, LC406_SoundKey.mo523_03_dragtouch, LC406_SoundKey.mn607_07_marimba, LC406_SoundKey.ld401_03_fail, LC406_SoundKey.mn509_01_clear_repair);
}
