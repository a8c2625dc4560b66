namespace Tovana.Contents.Math.MN451;

/// <summary>Keeps the best picture when the lecture is over.</summary>
public sealed class MN451_Main : EntryBase<StageBase>
{
    protected override Task HandOver() => ((MN451_ShareData)shareData).Hand();
}
