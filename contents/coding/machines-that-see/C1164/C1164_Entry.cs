namespace Tovana.Contents.Coding.C1164;

/// <summary>The party has one record, from the first stage to the last.</summary>
public sealed class C1164_Entry : PlavoCodingPrograming_Entry
{
    protected override void SetUpStageProgressIndexer()
    {
        base.SetUpStageProgressIndexer();
        stageProgressIndexer = new((0, shareData.TotalStageCount - 1));
    }
}
