namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The first-run intro.</summary>
public sealed class IntroDataInfo : SceneDataInfo
{
    public IntroDataInfo()
    {
        (courseCode, resourceCode, backgroundColor) = ("Intro", "Intro", "#FAFFF3");
        title = "퀘사 친구들과 인사하기";
    }

    public string subject { get; set; } = "통합";

    public override void SetIsCompletedByClient(bool isComplete) { }
}
