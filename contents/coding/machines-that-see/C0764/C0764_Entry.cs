namespace Tovana.Contents.Coding.C0764;

/// <summary>The poses are one game from the first stage to the last, with one record and without marks.</summary>
public sealed class C0764_Entry : TickEntry
{
    protected override void SettingStageStateView() { }

    protected override void SetUpStageProgressIndexer()
    {
        base.SetUpStageProgressIndexer();
        stageProgressIndexer = new((0, shareData.TotalStageCount - 1));
    }
}
