namespace Tovana.Contents.Exp;

/// <summary>The tool for the space cleaner, beside the stages: the child chooses it in one lecture and uses it in the next.</summary>
public sealed class ChosenTool : Component
{
    private const string Lecture = "E1662", File = "E1662_Data.json";

    /// <summary>Whether it begins with what the child has chosen in the last lecture.</summary>
    public bool isFromLastTime;

    public SpaceTool Kind { get; set; }

    /// <summary>The key of what is heard when it catches something.</summary>
    public string Sound => CatchingTool.SoundOf(Kind);

    /// <summary>Keeps it for the next lecture.</summary>
    public void Save() => SaveUtils.SaveInLecture((int)Kind, File);

    /// <summary>Without a choice of last time it is the net.</summary>
    protected override void OnCreate()
    {
        if (isFromLastTime && (SpaceTool)SaveUtils.LoadFromLecture<int>(Lecture, File) is var kept && Enum.IsDefined(kept))
            Kind = kept;
    }
}
